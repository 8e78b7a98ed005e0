/*
 * Plays a cash-out service with the prizes of CouponCatalogue and the orders kept in coupon.json.
 * Calls that bring a listener go through Answer, which defers the work and reports its error or
 * its data. StartCouponToTarget shows a sheet instead and answers the callback object found in the
 * scenes. Both ways of ordering end in Place, which charges through the handler from Init, so Init
 * has to come first. Prizes that need a phone code also need SendPhoneCode before CashCommit.
 */
using System.Globalization;
using System.Text.Json;
using Prize = StandIns.CouponCatalogue.Prize;

namespace StandIns;

/// <summary>Plays the cash-out service: it takes the price, keeps the order in the data folder, and pays and sends nothing.</summary>
public sealed class CouponStandIn(Storage storage) : StandIn, IOrvikCoupon
{
    private const string Unavailable = "1000 The service is not available.";
    private const int CodesInAMinute = 5;
    private const int Waiting = 1, Done = 2;

    private static readonly TimeSpan minute = TimeSpan.FromMinutes(1);
    private static readonly TextId notice = new("StandIn_Money"), prizeNotice = new("StandIn_MoneyShort");

    private readonly StateFile<CouponOrders> state = new(storage, "coupon.json");
    private readonly List<DateTime> codesSent = [];
    private ISdkHandler? handler;
    /// <summary>
    /// The one code that is open and the phone it was made for, or null. A new code replaces it.
    /// </summary>
    private (string Phone, string Code)? expected;
    private SceneObject? strip;
    /// <summary>
    /// The view that was open when the code was made. If none was found this stays null, and Step
    /// leaves the code alone.
    /// </summary>
    private VZ_UIPhoneVerifyView? askedBy;

    public string Notice => notice.Name;
    public string PrizeNotice => prizeNotice.Name;

    /// <summary>A desktop has no number; a test may give it one.</summary>
    public (string CountryCode, string Phone) Device { get; set; } = ("", "");

    private static DateTime Now => Host.Current.DeviceClock.UtcNow;

    private List<CouponOrders.Order> Orders => state.Value.Orders;

    public override void Step()
    {
        base.Step();
        // A code that can no longer be typed anywhere would cover the counters for good.
        if (askedBy != null && !askedBy.IsAlive())
            ForgetCode();
    }

    public void Init(string key, string playerId, ISdkHandler handler)
    {
        Note(nameof(Init), playerId);
        this.handler = handler;
        // Only Manner.Answers counts as success here, while Answer refuses only on Manner.Fails.
        Later(() => handler.onInitialized(Manner == Manner.Answers));
    }

    public void GetCashList(ICouponListener listener)
    {
        Note(nameof(GetCashList));
        Answer(listener, () => (ByWallet(CouponCatalogue.OfThisPlayer.ToLookup(static prize => prize.Wallet, prize => new
        {
            id = prize.Id, amount = Stock(prize), price = prize.Price, worth = $"{prize.Worth}", type = prize.Type, kind = prize.Kind,
        })), null));
    }

    public void GetCashHistory(ICouponListener listener)
    {
        Note(nameof(GetCashHistory));
        // The status is worked out from the order's age at each query and is not stored: after 59
        // seconds it is Waiting, from 60 seconds on Done.
        Answer(listener, () => (ByWallet(Orders.ToLookup(static order => order.Wallet, static order => new
        {
            cash_id = order.PrizeId, address = order.Address == "" ? null : order.Address, price = $"{order.Price}", worth = $"{order.Worth}",
            created_at = order.Placed.ToString(CashJson.TimeFormat, CultureInfo.InvariantCulture), status = Now - order.Placed < minute ? Waiting : Done,
        })), null));
    }

    public void SendPhoneCode(string phone, ICouponListener listener)
    {
        Note(nameof(SendPhoneCode), phone);
        Answer(listener, () => ("", SendCode(phone)));
    }

    public void CashCommit(string phone, string email, string code, string productId, ICouponListener listener)
    {
        // The code is left out of the note.
        Note(nameof(CashCommit), phone, email, productId);
        Answer(listener, () => ("", Commit(phone, email, code, Find(productId))));
    }

    public void StartCouponToTarget(string productId)
    {
        Note(nameof(StartCouponToTarget), productId);
        Later(() =>
        {
            // An id outside this player's list gets the same error as a service that fails.
            if (Manner == Manner.Fails || Find(productId) is not { } prize)
            {
                Tell(Unavailable);
                return;
            }
            // Cancelling reports nothing to the game. Taking places the order only when the button
            // is pressed, so stock and balance are checked then. Its empty address appears as null
            // in the history.
            SheetButton[] answers =
            [
                new(new TextId("StandIn_Cancel"), static () => { }, Kit.ButtonColor.Blue),
                new(new TextId("StandIn_Take"), () => Tell(Place(prize, ""))),
            ];
            StandInScreen.Sheet($"R${prize.Worth}", new TextId("StandIn_Card").Translate(prize.Price), answers, notice, "icon-coins");
        });

        static void Tell(string? error)
        {
            // Looked up at the time of the answer, as the sheet may have stood open for long. If
            // there is no such object, the result is not reported, but a placed order stays.
            var callback = Host.Current.Scenes.Find<QZ_OrvikCouponCallback>();
            if (error == null)
                callback?.OnRedeemSuccess("");
            else
                callback?.OnRedeemFail(error);
        }
    }

    public string GetCountryCode() => Device.CountryCode;

    public string GetPhone() => Device.Phone;

    public void SetDebug(bool isOn) => Note(nameof(SetDebug), isOn);

    /// <summary>
    /// Ids are compared as text, so "07" does not find prize 7.
    /// </summary>
    private static Prize? Find(string id) => CouponCatalogue.OfThisPlayer.FirstOrDefault(prize => $"{prize.Id}" == id);

    /// <summary>
    /// Gives an object with a list of rows for each wallet. A wallet without rows has no entry, and
    /// no rows at all give {}.
    /// </summary>
    private static string ByWallet<T>(ILookup<string, T> rows) => JsonSerializer.Serialize(rows.ToDictionary(static wallet => wallet.Key, Enumerable.ToList));

    /// <summary>
    /// A prize with a stock of 20 and three orders has 17 left. One with a stock of 0 is sold out
    /// from the start.
    /// </summary>
    private int Stock(Prize prize) => prize.Stock - Orders.Count(order => order.PrizeId == prize.Id);

    private void Answer(ICouponListener listener, Func<(string Data, string? Error)> work) => Later(() =>
    {
        // On failure the work is not run at all, so no code is made or used up and no order is
        // placed.
        var (data, error) = Manner == Manner.Fails ? ("", Unavailable) : work();
        listener.onApiResponse(error == null, data, error ?? "");
    });

    private void ForgetCode()
    {
        StandInScreen.Remove(strip);
        (expected, strip, askedBy) = (null, null, null);
    }

    // Each of the following answers its error, or none.

    private string? SendCode(string phone)
    {
        // The minute slides: after codes at 0, 10, 20, 30 and 40 seconds a sixth is refused until
        // second 60, when the first drops out. A refusal returns before ForgetCode, so the code
        // already open stays valid.
        codesSent.RemoveAll(static sent => Now - sent >= minute);
        if (codesSent.Count >= CodesInAMinute)
            return CashError.TooOften;
        codesSent.Add(Now);
        ForgetCode();
        expected = (phone, $"{Host.Current.Random.Range(1000, 10000)}");
        askedBy = Host.Current.Scenes.Find<VZ_UIPhoneVerifyView>();
        strip = StandInScreen.Strip(new TextId("StandIn_Code").Translate(expected.Value.Code));
        return null;
    }

    private string? Commit(string phone, string address, string code, Prize? prize)
    {
        // An id that finds no prize is answered as sold out.
        if (prize == null)
            return CashError.SoldOut;
        // Prizes of this type are ordered without a phone code.
        if (prize.Type == CashProduct.REDEEM_IDA_TYPE)
            return Place(prize, address);
        // Phone and code must both match the open pair; with none open, nothing matches. A wrong
        // code leaves the pair open for another try.
        if (expected != (phone, code))
            return CashError.WrongCode;
        // The code is used up before the order is tried, so if Place refuses, a new one is needed.
        ForgetCode();
        return Place(prize, address);
    }

    private string? Place(Prize prize, string address)
    {
        if (Stock(prize) <= 0)
            return CashError.SoldOut;
        // The order is saved before the lowered balance, so that a process that ends in between has taken no price for nothing.
        using var saves = new HeldSaves();
        // The order number is one more than the orders so far, so the first is "1". A missing
        // handler and a refused payment both end here, before anything is added.
        if (handler?.handlerPay($"{Orders.Count + 1}", prize.Wallet, prize.Price) != true)
            return CashError.CannotPay;
        Orders.Add(new CouponOrders.Order(prize.Id, prize.Wallet, prize.Price, prize.Worth, address, Now));
        state.Save();
        return null;
    }
}
