/*
 * Lists, completes, empties and prunes the status entries of the filter. Refresh fills the gaps so
 * that each back end below Count has an entry in every list, and CleanInvalidSource drops those at
 * Count or above. Both work on the lists in place and keep the other entries as they are.
 */
using System.Text.Json.Serialization;

namespace Quarvel.Air.Analytics;

/// <summary>For tools that edit the filter. These change the lists and leave the lookups as they are.</summary>
public sealed partial class QZ_Configuration
{
    /// <summary>The back end whose events and properties the four listings show.</summary>
    public EAnalyticsSource FilterSource = EAnalyticsSource.Count;

    /// <summary>
    /// Each read builds a new list, so changing the result does not change the filter. FilterSource
    /// starts at Count, which is no back end, so a tool sets it before reading.
    /// </summary>
    [JsonIgnore] public List<EEvent> InServiceEvents => FilterEvents(FilterSource, EStatus.InService);
    [JsonIgnore] public List<EEvent> DeprecatedEvents => FilterEvents(FilterSource, EStatus.Deprecated);
    [JsonIgnore] public List<EProperty> InServiceProperties => FilterProperties(FilterSource, EStatus.InService);
    [JsonIgnore] public List<EProperty> DeprecatedProperties => FilterProperties(FilterSource, EStatus.Deprecated);

    /// <summary>
    /// Looks for an entry equal to a newly made pair, so it depends on SourceStatus comparing by
    /// value. An event without an entry for the source appears under no status.
    /// </summary>
    public List<EEvent> FilterEvents(EAnalyticsSource source, EStatus status) =>
        [.. EventStatusList.Where(entry => entry.Status.Contains(new(source, status))).Select(entry => entry.Event)];

    public List<EProperty> FilterProperties(EAnalyticsSource source, EStatus status) =>
        [.. PropertyStatusList.Where(entry => entry.Status.Contains(new(source, status))).Select(entry => entry.Property)];

    /// <summary>Gives every combination that has no entry one that blocks it.</summary>
    public void Refresh()
    {
        RefreshSourceStatusList(SourceStatusList);
        RefreshSourceStatusList(UserIdStatusList);
        RefreshEventStatusList();
        RefreshPropertyStatusList();
    }

    public static void RefreshSourceStatusList(List<SourceStatus> list)
    {
        // Count marks the end and gets no entry. With a Count of 4 and a list that holds only
        // source 0, sources 1 to 3 are added as Never and source 0 keeps its status.
        for (EAnalyticsSource source = 0; source < EAnalyticsSource.Count; source++)
            if (!list.Exists(entry => entry.Source == source))
                list.Add(new SourceStatus(source, EStatus.Never));
    }

    public void RefreshEventStatusList()
    {
        for (EEvent eventKey = 0; eventKey < EEvent.Count; eventKey++)
            if (!EventStatusList.Exists(entry => entry.Event == eventKey))
                EventStatusList.Add(new EventStatus(eventKey, []));
        // Comes after the loop because new events start with an empty status list, which this step
        // fills along with gaps in the older ones.
        EventStatusList.ForEach(static entry => RefreshSourceStatusList(entry.Status));
    }

    public void RefreshPropertyStatusList()
    {
        for (EProperty property = 0; property < EProperty.Count; property++)
            if (!PropertyStatusList.Exists(entry => entry.Property == property))
                PropertyStatusList.Add(new PropertyStatus(property, []));
        PropertyStatusList.ForEach(static entry => RefreshSourceStatusList(entry.Status));
    }

    public void Clear()
    {
        // A Refresh after this rebuilds every entry as Never, which blocks everything once the
        // lookups follow the lists.
        SourceStatusList.Clear();
        UserIdStatusList.Clear();
        EventStatusList.Clear();
        PropertyStatusList.Clear();
    }

    /// <summary>Removes the entries of back ends that no longer exist.</summary>
    public void CleanInvalidSource()
    {
        // The array holds references to the lists themselves, so RemoveAll below changes the
        // filter and not a copy.
        List<SourceStatus>[] lists =
            [SourceStatusList, UserIdStatusList, .. EventStatusList.Select(entry => entry.Status), .. PropertyStatusList.Select(entry => entry.Status)];
        foreach (var list in lists)
            list.RemoveAll(static entry => entry.Source >= EAnalyticsSource.Count);
    }
}
