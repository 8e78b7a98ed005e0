/*
 * Varies the coin card for an e-wallet: the price is in cash, and CanPay checks the cash balance
 * in rupiah, while the tap handler is inherited.
 */
using System.Text.Json.Nodes;

/// <summary>Rupiah to an e-wallet, for cash.</summary>
public sealed class VZ_IDACashCell : VZ_IDACell
{
    public static new SceneObject Template()
    {
        var cell = new VZ_IDACashCell();
        return cell.Build(Kit.Picture("payout-purse"), Kit.Words(new TextId("UI_Redeem_Wallet"), NameSize, NameWidth), forCoins: false, cell.OnRedeem);
    }

    public override void SetUp(JsonObject row)
    {
        base.SetUp(row);
        // The base has just written the price afresh, so the symbol does not pile up.
        Price.Value += $"<size=40>{VZ_UserDollarManager.Instance.DollarSymbol}</size>";
    }

    protected override bool CanPay() => RedeemChecks.HasCash(_price, inRupiah: true);
}
