/// <summary>The race through levels without a loss. It is closed.</summary>
public sealed class QZ_LevelRushManager : SimpleSingleton<QZ_LevelRushManager>
{
    public static bool IsOpen => false;

    /// <summary>A period runs, so a won level moves the marker.</summary>
    public static bool NeedShowRushChange => false;

    /// <summary>True once after the first unlock.</summary>
    public static bool IsFirstUnlocked => false;

    public static int RushLevel => 0;

    /// <summary>Seconds left in the running period.</summary>
    public static double GetLeftTime() => 0;

    public static void Refresh() { }

    public static void SetRushLevel(int level) { }

    public static void IncreaseLevel() { }

    public static void DecreaseLevel() { }
}
