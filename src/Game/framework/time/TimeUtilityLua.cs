/// <summary>
/// Formats seconds through QZ_TimeUtility: the plain name gives the V2 format, the V2 name the
/// plain one.
/// </summary>
public static class TimeUtilityLua
{
    public static string SecondsToTimeString(int seconds) => QZ_TimeUtility.FormatActivityRecTimeV2(seconds);

    public static string SecondsToTimeStringV2(int seconds) => QZ_TimeUtility.FormatActivityRecTime(seconds);
}
