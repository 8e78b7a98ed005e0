/*
 * Shows an e-wallet prize and opens its redeem view on a tap, if stock and balance allow. The
 * balance check is CanPay, which a subclass overrides to take another currency.
 */
using System.Text.Json.Nodes;

/// <summary>Rupiah to an e-wallet, for coins.</summary>
public class VZ_IDACell : RedeemCard
{
    public static SceneObject Template()
    {
        var cell = new VZ_IDACell();
        return cell.Build(Kit.Picture("payout-wallet"), Kit.Words(new TextId("UI_Redeem_Wallet"), NameSize, NameWidth), forCoins: true, cell.OnRedeem);
    }

    public override void SetUp(JsonObject row)
    {
        base.SetUp(row);
        // Renews the name's text each time a row is set.
        Des.RefreshText();
        Worth.Value = $"Rp{_worth}";
        Price.Value = VZ_GameUtility.TransformToShorterForm(_price);
    }

    public void OnRedeem()
    {
        if (RedeemChecks.IsInStock(_stock) && CanPay())
            VZ_UIManager.Instance.ShowPanel<VZ_UIIDARedeemView>(VZ_UIIDARedeemView.Panel)?.SetUp(_data);
    }

    /// <summary>
    /// Runs only after the stock check has passed.
    /// </summary>
    protected virtual bool CanPay() => RedeemChecks.HasCoins(_price);
}
