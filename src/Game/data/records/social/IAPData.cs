/// <summary>A purchase on its way from the store's receipt to the goods.</summary>
public sealed class IAPData
{
    public string Receipt = "";
    public string ItemID = "";
    public readonly Dictionary<string, string> tokens = [];

    private IAPState state;

    public IAPData() { }

    /// <param name="t">When it last changed, in ticks; 0 for now.</param>
    public IAPData(string r, string id, IAPState s, long t = 0, Dictionary<string, string>? extra = null)
    {
        Receipt = r;
        ItemID = id;
        State = s;
        if (t > 0)
            UpdateTime = t;
        tokens = extra ?? tokens;
    }

    public IAPState State
    {
        get => state;
        set
        {
            state = value;
            UpdateTime = UnbiasedTime.Instance.Now.Ticks;
        }
    }

    /// <summary>When the state last changed, in ticks.</summary>
    public long UpdateTime { get; private set; }

    public enum IAPState
    {
        BeginPurchase = 0,
        FinishPurchase = 1,
        BeginVerify = 2,
        Verified = 3,
        Failed = 4,
        DelayPurchase = 8,
        CancelPurchase = 9,
        End = 10,
    }
}
