using System.Text.Json.Nodes;

/// <summary>Asks where a prize shall go, and leads on to the check by phone.</summary>
public abstract partial class RedeemEmailStep : RedeemStep
{
    public TextField EmailField { get; private set; } = null!;

    public void SetUp(JsonObject row) => Row = row;

    public override void PostShow() => EmailField.Enter();

    public void OnRedeem()
    {
        var email = EmailField.Value;
        if (email == "")
            Refuse(new TextId("UI_Redeem_EmailEmpty"));
        else if (!email.Contains('@'))
            Refuse(new TextId("UI_Redeem_EmailFormat"));
        else
            VZ_UIManager.Instance.ShowPanel<VZ_UIPhoneVerifyView>(VZ_UIPhoneVerifyView.Panel)?.SetUp(email, Row);
    }
}
