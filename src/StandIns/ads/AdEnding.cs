namespace StandIns;

/// <summary>How the adverts end by themselves.</summary>
public enum AdEnding
{
    /// <summary>It runs to its end, and a video pays.</summary>
    Reward,

    /// <summary>It closes and pays nothing.</summary>
    Close,

    /// <summary>It never opens.</summary>
    Fail,

    /// <summary>None is ever loaded.</summary>
    None,
}
