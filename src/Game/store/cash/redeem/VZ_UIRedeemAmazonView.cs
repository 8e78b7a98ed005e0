/// <summary>The first step of a gift card.</summary>
public sealed class VZ_UIRedeemAmazonView : RedeemEmailStep
{
    public const string Panel = "XQ_RedeemAmazonView";

    public static SceneObject Template() => new VZ_UIRedeemAmazonView().Build(Kit.Decor("payout-card", 1.5f), LanguageEnum.UI_Redeem_Amazon);
}
