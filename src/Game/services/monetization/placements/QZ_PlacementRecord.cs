/*
 * Keeps four arrays, a time and a count for each ad unit and the same for each placement, with the
 * numeric value of the enum as the index. Callers get a pair through GetTimePointAndCount and
 * change its two halves separately through SetTimePoint and SetCount. Write stores the arrays
 * under four tags, and Read fills the same arrays from those tags, with times checked for range on
 * the way.
 */
namespace Quarvel.Air.Monetization;

/// <summary>When each unit and placement last asked for an ad, in Unix seconds, and how often on that day. The setters do not save.</summary>
public sealed class QZ_PlacementRecord(int userId) : VZ_UserData(userId)
{
    private const string UnitPointsTag = "AdUnitTriggerPoints", UnitCountsTag = "AdUnitTriggerCounts";
    private const string PlacementPointsTag = "PlacementTriggerPoints", PlacementCountsTag = "PlacementTriggerCounts";

    /// <summary>
    /// This is 253402300799, the last second of the year 9999 in UTC;
    /// DateTimeOffset.FromUnixTimeSeconds throws for a greater number.
    /// </summary>
    private static readonly long latestTime = DateTimeOffset.MaxValue.ToUnixTimeSeconds();

    /// <summary>
    /// Count stands last in its enum and so equals the number of real members: 2 slots here and 20
    /// for placements. Count itself is no valid index.
    /// </summary>
    public long[] AdUnitTriggerPointList { get; } = new long[(int)EAdUnit.Count];
    public int[] AdUnitTriggerCountList { get; } = new int[(int)EAdUnit.Count];
    public long[] PlacementTriggerPointList { get; } = new long[(int)EPlacement.Count];
    public int[] PlacementTriggerCountList { get; } = new int[(int)EPlacement.Count];

    public void GetTimePointAndCount(EAdUnit unit, out long time, out int count) =>
        (time, count) = (AdUnitTriggerPointList[(int)unit], AdUnitTriggerCountList[(int)unit]);

    public void GetTimePointAndCount(EPlacement placement, out long time, out int count) =>
        (time, count) = (PlacementTriggerPointList[(int)placement], PlacementTriggerCountList[(int)placement]);

    public void SetTimePoint(EAdUnit unit, long time) => AdUnitTriggerPointList[(int)unit] = time;

    public void SetTimePoint(EPlacement placement, long time) => PlacementTriggerPointList[(int)placement] = time;

    public void SetCount(EAdUnit unit, int count) => AdUnitTriggerCountList[(int)unit] = count;

    public void SetCount(EPlacement placement, int count) => PlacementTriggerCountList[(int)placement] = count;

    /// <summary>
    /// The file name follows the class name, so renaming the class also changes the name under
    /// which a save is looked for.
    /// </summary>
    public override string GetFileName() => nameof(QZ_PlacementRecord);

    public override void Write(VZ_SaveWriter writer)
    {
        writer.WriteArray(TagWithId(UnitPointsTag), AdUnitTriggerPointList);
        writer.WriteArray(TagWithId(UnitCountsTag), AdUnitTriggerCountList);
        writer.WriteArray(TagWithId(PlacementPointsTag), PlacementTriggerPointList);
        writer.WriteArray(TagWithId(PlacementCountsTag), PlacementTriggerCountList);
    }

    public override void Read(VZ_SaveReader reader)
    {
        ReadTimes(reader, UnitPointsTag, AdUnitTriggerPointList);
        ReadInto(reader, UnitCountsTag, AdUnitTriggerCountList);
        ReadTimes(reader, PlacementPointsTag, PlacementTriggerPointList);
        ReadInto(reader, PlacementCountsTag, PlacementTriggerCountList);
    }

    /// <summary>A number that is no date would fail every later question for that placement.</summary>
    private void ReadTimes(VZ_SaveReader reader, string tag, long[] times)
    {
        ReadInto(reader, tag, times);
        // Taken by ref, so that the 0 below lands in the array and not in a copy.
        foreach (ref var time in times.AsSpan())
            if (time < 0 || time > latestTime)
            {
                time = 0;
                reader.ReportDamage();
            }
    }

    /// <summary>Another version of the game may know more or fewer placements.</summary>
    private void ReadInto<T>(VZ_SaveReader reader, string tag, T[] slots)
    {
        if (reader.ReadArray<T>(TagWithId(tag)) is not { } stored)
            return;
        // The stored array gets exactly the length of the slots: with 20 slots, 18 stored values
        // gain two zeros and 22 lose their last two. Without this, CopyTo would throw for a longer
        // array.
        Array.Resize(ref stored, slots.Length);
        stored.CopyTo(slots, 0);
    }
}
