/// <summary>
/// The cash-out service. It holds the catalogue and the orders, and sends the codes. Each request is answered once, on the main
/// thread: through its listener, or by a message to <see cref="QZ_OrvikCouponCallback"/>.
/// </summary>
public interface IOrvikCoupon
{
    /// <summary>The id of a text that every cash-out screen shows as a line of its own, or none.</summary>
    string? Notice { get; }

    /// <summary>The same for the screens that offer cash as a prize, where there is room for only a few words.</summary>
    string? PrizeNotice { get; }

    void Init(string key, string playerId, ISdkHandler handler);

    void GetCashList(ICouponListener listener);

    void GetCashHistory(ICouponListener listener);

    void SendPhoneCode(string phone, ICouponListener listener);

    /// <summary>Places an order, and takes its price through <see cref="ISdkHandler.handlerPay"/>.</summary>
    void CashCommit(string phone, string email, string code, string productId, ICouponListener listener);

    /// <summary>Redeems a product on screens of the service's own.</summary>
    void StartCouponToTarget(string productId);

    /// <summary>The device's calling code; empty when it is not known.</summary>
    string GetCountryCode();

    /// <summary>The device's number, led by its calling code; empty when it is not known.</summary>
    string GetPhone();

    void SetDebug(bool isOn);
}
