/*
 * Shows a gift card and starts its purchase with coins. Template fixes what a tap does, while
 * SetUp takes currency sign and picture from the row's type and kind. Both ways to redeem pass the
 * same checks first.
 */
using System.Text.Json.Nodes;

/// <summary>A gift card, for coins.</summary>
public sealed class VZ_AmazonCell : RedeemCard
{
    /// <summary>The Brazilian cards by kind, which counts from 1.</summary>
    public Sprite?[] _kindList { get; } = [Kit.Art("payout-card-heart"), Kit.Art("payout-card-car"), Kit.Art("payout-card-note")];

    /// <param name="isBrazilian">The service redeems such a card on screens of its own.</param>
    public static SceneObject Template(bool isBrazilian)
    {
        var cell = new VZ_AmazonCell();
        var name = Kit.Words(LanguageEnum.UI_Common_GiftCard, NameSize, NameWidth);
        return cell.Build(Kit.Picture("payout-card"), name, forCoins: true, isBrazilian ? cell.OnBaxiRedeem : cell.OnRedeem);
    }

    public override void SetUp(JsonObject row)
    {
        base.SetUp(row);
        var isBrazilian = _type == CashProduct.REDEEM_BAXI_TYPE;
        Worth.Value = $"{(isBrazilian ? "R$" : "$")}{_worth}";
        Price.Value = VZ_GameUtility.TransformToShorterForm(_price);
        // Kind 1 is index 0. A kind outside the list, such as 0 or 4, gives null and leaves the
        // picture as it is.
        if (isBrazilian && _kindList.ElementAtOrDefault(_kind - 1) is { } card)
            _Icon.Sprite = card;
    }

    public void OnRedeem()
    {
        if (CanRedeem())
            VZ_UIManager.Instance.ShowPanel<VZ_UIRedeemAmazonView>(VZ_UIRedeemAmazonView.Panel)?.SetUp(_data);
    }

    /// <summary>
    /// Sends the prize's id straight to the manager, with no e-mail step.
    /// </summary>
    public void OnBaxiRedeem()
    {
        if (CanRedeem())
            QZ_OrvikCouponManager.Instance?.CallRedeem(_id);
    }

    /// <summary>
    /// Stock is checked first and stops the rest, so a player sees one reason at most.
    /// </summary>
    private bool CanRedeem() => RedeemChecks.IsInStock(_stock) && RedeemChecks.HasCoins(_price);
}
