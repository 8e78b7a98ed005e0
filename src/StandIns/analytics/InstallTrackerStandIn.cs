/*
 * Records each call through Keep and plays the part of an install tracker whose ids last from one
 * start to the next. Init stores the listener, and Start later reports a status and then the
 * conversion data to it, so Init has to come first for the listener to hear anything. The ids and
 * the launch flag share one state file.
 */
using Quarvel.Air.AppsFlyerSDK;

namespace StandIns;

/// <summary>Knows this install under a random id, and says that nobody's campaign brought it.</summary>
public sealed class InstallTrackerStandIn(Storage storage, AnalyticsLog log) : BackEndStandIn(log, "InstallTracker"), IInstallTracker
{
    private readonly StateFile<Install> state = new(storage, "install.json");
    private IConversionListener? listener;

    public event Action<int>? RequestResponded;

    public string InstallId => state.Value.Id;

    public void SetCollectImei(bool collects) => Keep(nameof(SetCollectImei), collects);

    public void SetCollectAndroidId(bool collects) => Keep(nameof(SetCollectAndroidId), collects);

    public void SetDebug(bool isDebug) => Keep(nameof(SetDebug), isDebug);

    public void Init(string devKey, string appId, IConversionListener? listener)
    {
        Keep(nameof(Init));
        this.listener = listener;
    }

    public void Start()
    {
        Keep(nameof(Start));
        // Writes the ids at once: a fresh state has made them up in memory, and unsaved they would
        // differ at the next start.
        state.Save();
        Later(() =>
        {
            RequestResponded?.Invoke(Manner == Manner.Fails ? 500 : 200);
            if (Manner == Manner.Fails)
                listener?.onConversionDataFail("The stand-in fails");
            else
                SendConversionData();
        });
    }

    public void SetCustomerUserId(string userId) => Keep(nameof(SetCustomerUserId), userId);

    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) => Keep(nameof(SendEvent), name, values);

    public void Log(string method, string text) => Keep(nameof(Log), method, text);

    public void RequestAdvertisingId(Action<string, bool, string> answer)
    {
        Keep(nameof(RequestAdvertisingId));
        // A failure is told by an empty id together with an error text; on success the text is
        // empty.
        Later(() => answer(Manner == Manner.Fails ? "" : state.Value.AdvertisingId, false, Manner == Manner.Fails ? "The stand-in fails" : ""));
    }

    private void SendConversionData()
    {
        // The flag is read before it is set, so is_first_launch is true in the first successful
        // answer and false from then on, even after a restart.
        var data = new Dictionary<string, object?> { ["af_status"] = "Organic", ["is_first_launch"] = !state.Value.HasLaunched };
        state.Value.HasLaunched = true;
        state.Save();
        listener?.onConversionDataSuccess(JsonMap.Write(data));
    }

    private sealed class Install
    {
        /// <summary>
        /// The random value serves a fresh state; reading a saved file replaces it with the stored
        /// id.
        /// </summary>
        public string Id { get; set; } = Guid.NewGuid().ToString("N");
        public string AdvertisingId { get; set; } = Guid.NewGuid().ToString();
        public bool HasLaunched { get; set; }
    }
}
