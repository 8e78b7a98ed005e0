using TamselFramework;

/// <summary>The player's cash, with the short way to the cheapest payout.</summary>
public sealed partial class VZ_UIDollarShow : StorePopup
{
    /// <summary>In a level. It lacks the way to the cash page.</summary>
    public const string LevelPanel = "XQ_DollarView";
    public const string MapPanel = "XQ_DollarView2";

    private bool switchesToPay;

    public required Text currentDollar { get; init; }
    public required SceneObject lastLevelDes { get; init; }
    public required TextLocalization lastLevelGotDollar { get; init; }
    public required TextLocalization Des { get; init; }
    public required SceneObject Dollar_EN { get; init; }
    public required SceneObject Dollar_ID { get; init; }
    public required SceneObject DollarFx { get; init; }

    /// <summary>The most cash that a player can collect, as it is shown.</summary>
    public static string Limit => VZ_GameUtility.TransformDollar(
        VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.DollarTotalLimit).Value * VZ_UserDollarManager.Dollar_Rate, 40);

    public override void Show()
    {
        base.Show();
        ShowBalance();
        var prize = (int)VZ_UserStatusManager.Instance.GetStatus(VZ_UserStatus.StatusType.LastLevelPassDollarPrize);
        lastLevelDes.Active = prize > 0;
        lastLevelGotDollar.SetParam("0", VZ_GameUtility.TransformDollar(prize, 40), refresh: true);
        Des.SetParam("0", Limit, refresh: true);
        Dollar_ID.Active = VZ_UserDollarManager.Instance.IsInIDA;
        Dollar_EN.Active = !Dollar_ID.Active;
    }

    /// <summary>Lets notes rain.</summary>
    public void SetDollar() => DollarFx.Active = true;

    public void OpenRuleView() => VZ_UIManager.Instance.ShowPanel(VZ_UIDollarRuleView.Panel);

    /// <summary>Offers the last row of the catalogue, which is the cheapest.</summary>
    public void OpenCash()
    {
        if (QZ_OrvikCouponManager.Instance?.CashMoneyList is not [.., var row])
        {
            VZ_UIVerifyFailView.OpenNoConnection();
            return;
        }
        var (product, inRupiah) = (new CashProduct(row), VZ_UserDollarManager.Instance.IsInIDA);
        if (!RedeemChecks.IsInStock(product.Stock) || !RedeemChecks.HasCash(product.Price, inRupiah))
            return;
        if (inRupiah)
            VZ_UIManager.Instance.ShowPanel<VZ_UIIDARedeemView>(VZ_UIIDARedeemView.Panel)?.SetUp(row);
        else
            VZ_UIManager.Instance.ShowPanel<VZ_UIRedeemPaypalView>(VZ_UIRedeemPaypalView.Panel)?.SetUp(row);
    }

    /// <summary>On the map: leaves for the cash page.</summary>
    public void SwitchToPay()
    {
        if (VZ_SceneBase.CurrentScene is not { SceneType: ESceneType.GameLoading })
            return;
        switchesToPay = true;
        Close();
    }

    public override void PostClose()
    {
        if (switchesToPay)
            VZ_UIGameMainScene.Instance?.OnClick(VZ_UIGameMainScene.CashPage);
        base.PostClose();
    }

    // The popup is still there when a cash-out that began on it has been paid.
    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<ResourceUpdateEvent>(OnResourceUpdate);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<ResourceUpdateEvent>(OnResourceUpdate);

    private void OnResourceUpdate(ResourceUpdateEvent e) => ShowBalance();

    private void ShowBalance() => currentDollar.Value = VZ_GameUtility.TransformDollar(VZ_UserItemManager.Instance.GetCount(VZ_UserItem.dollarId), 56);
}
