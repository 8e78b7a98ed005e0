/*
 * Decides whether a back end may take an event, a property or the user id, from lists that are
 * loaded as an asset. InitDict turns the lists into dictionaries and the checks read only those,
 * so a change to a list has no effect until InitDict runs again. An event, a property or the user
 * id passes two gates: the switch of the back end itself, then its own entry for that back end.
 */
namespace Quarvel.Air.Analytics;

/// <summary>The filter: which back end takes which event, which property, and the user id. What it does not list is blocked.</summary>
public sealed partial class QZ_Configuration
{
    public const string AnalyticsConfigPath = "Analytics/AnalyticsConfig";

    private static readonly PerHost<QZ_Configuration?> instance = new();
    /// <summary>
    /// Stands in while no asset is loaded. InitDict is not run on it, so its lookups stay empty.
    /// </summary>
    private static readonly QZ_Configuration blocksAll = new();

    public List<SourceStatus> SourceStatusList = [];
    public List<SourceStatus> UserIdStatusList = [];
    public List<EventStatus> EventStatusList = [];
    public List<PropertyStatus> PropertyStatusList = [];

    private Dictionary<EAnalyticsSource, EStatus> SourceStatusDict = [], UserIdStatusDict = [];
    private readonly Dictionary<EEvent, Dictionary<EAnalyticsSource, EStatus>> EventStatusDict = [];
    private readonly Dictionary<EProperty, Dictionary<EAnalyticsSource, EStatus>> PropertyStatusDict = [];

    /// <summary>A host without the asset reports nothing.</summary>
    public static QZ_Configuration Instance
    {
        get
        {
            // InitDict runs only on an asset that was found. A failed load leaves null behind, so
            // the next read tries to load again.
            if (instance.Value == null)
                (instance.Value = ResourcesAsset.Load<QZ_Configuration>(AnalyticsConfigPath))?.InitDict();
            return instance.Value ?? blocksAll;
        }
    }

    public bool IsSupported(EAnalyticsSource analyticsSource) => IsInService(SourceStatusDict, analyticsSource);

    public bool IsUserIdSupported(EAnalyticsSource analyticsSource) => IsSupported(analyticsSource) && IsInService(UserIdStatusDict, analyticsSource);

    /// <summary>
    /// An event without an entry gives a null dictionary, which IsInService takes as blocked.
    /// </summary>
    public bool IsEventSupported(EEvent eventKey, EAnalyticsSource analyticsSource) =>
        IsSupported(analyticsSource) && IsInService(EventStatusDict.GetValueOrDefault(eventKey), analyticsSource);

    public bool IsPropertySupported(EProperty property, EAnalyticsSource analyticsSource) =>
        IsSupported(analyticsSource) && IsInService(PropertyStatusDict.GetValueOrDefault(property), analyticsSource);

    /// <summary>Builds the lookups from the lists. Of two entries for one thing the later holds.</summary>
    public void InitDict()
    {
        SourceStatusDict = BySource(SourceStatusList);
        UserIdStatusDict = BySource(UserIdStatusList);
        EventStatusDict.Clear();
        // A repeated event replaces the whole inner dictionary and merges nothing: one entry for
        // Firebase and a later one for AppsFlyer leave only AppsFlyer.
        foreach (var entry in EventStatusList)
            EventStatusDict[entry.Event] = BySource(entry.Status);
        PropertyStatusDict.Clear();
        foreach (var entry in PropertyStatusList)
            PropertyStatusDict[entry.Property] = BySource(entry.Status);
    }

    /// <summary>
    /// A null dictionary compares as null and gives false. A source that is missing reads as the
    /// zero value of EStatus, so InService must not be that value.
    /// </summary>
    private static bool IsInService(Dictionary<EAnalyticsSource, EStatus>? statuses, EAnalyticsSource source) =>
        statuses?.GetValueOrDefault(source) == EStatus.InService;

    private static Dictionary<EAnalyticsSource, EStatus> BySource(List<SourceStatus> list)
    {
        var statuses = new Dictionary<EAnalyticsSource, EStatus>();
        foreach (var entry in list)
            statuses[entry.Source] = entry.Status;
        return statuses;
    }

    public sealed record SourceStatus(EAnalyticsSource Source, EStatus Status);

    public sealed record EventStatus(EEvent Event, List<SourceStatus> Status);

    public sealed record PropertyStatus(EProperty Property, List<SourceStatus> Status);
}
