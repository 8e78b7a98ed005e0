using System.Globalization;
using System.Text.Json.Nodes;

/// <summary>Has a code sent to the player's phone, and places the order with it.</summary>
public sealed partial class VZ_UIPhoneVerifyView : RedeemStep
{
    public const string Panel = "XQ_PhoneVerifyView";

    private const string DefaultArea = "1";

    private string email = "";

    public required TextField AreaCode { get; init; }
    public required TextField PhoneNumber { get; init; }
    public required TextField ReceivedCode { get; init; }

    /// <summary>Shakes the icon of the phone.</summary>
    public required ClipPlayer Buzz { get; init; }

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    public void SetUp(string email, JsonObject row)
    {
        (this.email, Row) = (email, row);
        if (Status.GetPhoneNumber() != 0)
            (AreaCode.Value, PhoneNumber.Value) = ($"{Status.GetPhoneArea()}", $"{Status.GetPhoneNumber()}");
    }

    public override void PostShow()
    {
        if (PhoneNumber.Value == "")
            PhoneNumber.Enter();
    }

    public void OnSendCode()
    {
        if (!HasNumber() || GetPhoneNo() is not { } phone)
            return;
        Buzz.Play();
        QZ_OrvikCouponManager.Instance?.SendPhoneCode(phone);
        ReceivedCode.Value = "";
        ReceivedCode.Enter();
    }

    public void OnVerify()
    {
        if (!HasNumber())
            return;
        if (ReceivedCode.Value == "")
            Refuse(new TextId("UI_Redeem_CodeEmpty"));
        else if (GetPhoneNo() is { } phone)
            QZ_OrvikCouponManager.Instance?.RedeemProduct(phone, email, ReceivedCode.Value, $"{new CashProduct(Row).Id}");
    }

    /// <summary>Area and number as one text; both are kept for the next time. None when one of them is no whole number.</summary>
    public string? GetPhoneNo()
    {
        var area = AreaCode.Value == "" ? DefaultArea : AreaCode.Value;
        if (!long.TryParse(area, CultureInfo.InvariantCulture, out var areaCode)
            || !long.TryParse(PhoneNumber.Value, CultureInfo.InvariantCulture, out var number))
            return null;
        Status.SetPhoneArea(areaCode);
        Status.SetPhoneNumber(number);
        return area + PhoneNumber.Value;
    }

    private bool HasNumber()
    {
        if (PhoneNumber.Value == "")
            Refuse(new TextId("UI_Redeem_PhoneEmpty"));
        return PhoneNumber.Value != "";
    }
}
