/// <summary>Hears the answer to one request of <see cref="IOrvikCoupon"/>.</summary>
public interface ICouponListener
{
    void onApiResponse(bool success, string data, string error);
}
