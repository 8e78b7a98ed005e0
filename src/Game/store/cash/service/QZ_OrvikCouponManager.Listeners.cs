/// <summary>One listener is made for each request.</summary>
public sealed partial class QZ_OrvikCouponManager
{
    public abstract class Listener(Action<string> succeeded, Action<string> failed) : ICouponListener
    {
        public void onApiResponse(bool success, string data, string error)
        {
            if (success)
                succeeded(data);
            else
                failed(error);
        }
    }

    public sealed class CashListApiResponseListener() : Listener(Instance!.OnGetCouponListSuccess, Instance!.OnGetCouponListFail);

    public sealed class GetHistoryApiResponseListener() : Listener(Instance!.OnGetCouponHistorySuccess, Instance!.OnGetCouponHistoryFail);

    public sealed class SendPhoneApiResponseListener() : Listener(Instance!.OnSendPhoneSuccess, Instance!.OnSendPhoneFail);

    public sealed class CashCommitApiResponseListener() : Listener(Instance!.OnRedeemSuccess, Instance!.OnRedeemFail);
}
