using System.Text.Json.Nodes;
using TamselFramework;

/// <summary>One step on the way to a prize. All open steps close together when the order has been placed.</summary>
public abstract class RedeemStep : StorePopup
{
    protected JsonObject Row { get; set; } = [];

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<HideRedeemPanel>(OnHide);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<HideRedeemPanel>(OnHide);

    protected static void Refuse(TextId why) => VZ_UIVerifyFailView.Open().SetUp(why.Translate());

    private void OnHide(HideRedeemPanel e) => Close();
}
