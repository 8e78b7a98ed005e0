/// <summary>How the views of the level rush write their numbers.</summary>
public static class RushTexts
{
    /// <summary>Empty when there is nothing to count.</summary>
    public static string Count(int count) => count > 0 ? $"x{count}" : "";

    /// <summary>Days count as hours: 90061 seconds are "25:01:01".</summary>
    public static string Countdown(long seconds) => UIUtility.GetTimeText((int)Math.Max(seconds, 0));
}
