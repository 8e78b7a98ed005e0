using System.Globalization;

/// <summary>Takes the messages that the cash-out service sends without a listener, each with its argument as a text.</summary>
public sealed class QZ_OrvikCouponCallback : Component
{
    private static QZ_OrvikCouponManager? Manager => QZ_OrvikCouponManager.Instance;

    public void OnInitSuccess() => Manager?.OnInitSuccess();
    public void OnInitFail() => Manager?.OnInitFail();
    public void OnGetCouponListSuccess(string data) => Manager?.OnGetCouponListSuccess(data);
    public void OnGetCouponListFail(string error) => Manager?.OnGetCouponListFail(error);
    public void OnGetCouponHistorySuccess(string data) => Manager?.OnGetCouponHistorySuccess(data);
    public void OnGetCouponHistoryFail(string error) => Manager?.OnGetCouponHistoryFail(error);
    public void OnSendPhoneSuccess(string data) => Manager?.OnSendPhoneSuccess(data);
    public void OnSendPhoneFail(string error) => Manager?.OnSendPhoneFail(error);
    public void OnRedeemSuccess(string data) => Manager?.OnRedeemSuccess(data);
    public void OnRedeemFail(string error) => Manager?.OnRedeemFail(error);
    public void OnRefundCoin(string value) => Manager?.OnRefundCoin(Amount(value));
    public void OnRefundSh(string value) => Manager?.OnRefundSh(Amount(value));
    public void OnCostCoin(string value) => Manager?.OnCostCoin(Amount(value));
    public void OnCostSh(string value) => Manager?.OnCostSh(Amount(value));

    protected override void HandleStarted() => Host.Current.Scenes.Keep(Object);

    /// <summary>0, which refunds nothing, for a text that is no number.</summary>
    private static double Amount(string text) => double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var amount) ? amount : 0;
}
