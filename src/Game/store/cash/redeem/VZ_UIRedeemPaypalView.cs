/// <summary>The first step of a payout in dollars.</summary>
public sealed class VZ_UIRedeemPaypalView : RedeemEmailStep
{
    public const string Panel = "XQ_RedeemPaypalView";

    public static SceneObject Template() => new VZ_UIRedeemPaypalView().Build(Kit.Decor("payout-mail", 1.5f), LanguageEnum.UI_Redeem_PayPal);
}
