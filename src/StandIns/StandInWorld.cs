namespace StandIns;

/// <summary>The whole world outside, played on this machine: one property for each stand-in.</summary>
public sealed class StandInWorld(Storage storage)
{
    /// <summary>Where the stand-ins keep their state, within the data folder.</summary>
    public const string Folder = "outside/";

    private readonly AnalyticsLog analyticsLog = new(storage);

    public Storage Storage { get; } = storage;

    public ServerStandIn Server { get; } = ServerPaths.Create(storage);

    public AdsStandIn Ads { get; } = new();
    public OrvikAdsStandIn OrvikAds { get; } = new();
    public AttributionStandIn Attribution { get; } = new();
    public PushStandIn Push { get; } = new();

    public EventLogStandIn EventLog => field ??= new(analyticsLog);
    public CrashReportsStandIn CrashReports => field ??= new(analyticsLog);
    public InstallTrackerStandIn InstallTracker => field ??= new(Storage, analyticsLog);
    public ProfileTrackerStandIn ProfileTracker => field ??= new(analyticsLog);
    public SocialStandIn Social => field ??= new(Storage, analyticsLog);
    public StoreStandIn Store { get; } = new();
    public CouponStandIn Coupon { get; } = new(storage);
    public NotificationsStandIn Notifications { get; } = new(storage);

    /// <summary>What a host is handed: every property above that is an <see cref="IOutside"/>.</summary>
    public IReadOnlyList<IOutside> All => field ??=
    [
        .. typeof(StandInWorld).GetProperties()
            .Where(static property => property.PropertyType.IsAssignableTo(typeof(IOutside)))
            .Select(property => (IOutside)property.GetValue(this)!)
            .Distinct(),
    ];
}
