/*
 * Shows a prize paid out in dollars and opens its e-mail step on a tap, once stock and cash
 * suffice.
 */
using System.Text.Json.Nodes;

/// <summary>Dollars by e-mail, for cash.</summary>
public sealed class VZ_PaypalCell : RedeemCard
{
    public static SceneObject Template()
    {
        var cell = new VZ_PaypalCell();
        return cell.Build(Kit.Picture("payout-mail"), Kit.Words(LanguageEnum.UI_PayPal, NameSize, NameWidth), forCoins: false, cell.OnRedeem);
    }

    public override void SetUp(JsonObject row)
    {
        base.SetUp(row);
        Worth.Value = $"${_worth}";
        Price.Value = $"{_price}<size=40>USD</size>";
    }

    public void OnRedeem()
    {
        // The price is in whole dollars, so the held cash is compared without the rupiah rate,
        // whatever the player's region.
        if (RedeemChecks.IsInStock(_stock) && RedeemChecks.HasCash(_price, inRupiah: false))
            VZ_UIManager.Instance.ShowPanel<VZ_UIRedeemPaypalView>(VZ_UIRedeemPaypalView.Panel)?.SetUp(_data);
    }
}
