/// <summary>Lines that go to the error log although nothing is wrong. Tests, tools and the terminal pass over them.</summary>
public static class HarmlessErrors
{
    /// <summary>Each start of the game reports the player's active days.</summary>
    public const string ActiveDays = "ActiveDays : ";

    /// <summary>How each of them begins.</summary>
    private static readonly string[] Beginnings =
    [
        ActiveDays,
        "LoadLevel", // a level that lies in no bundle is reported, and played all the same
        "SpinGame MaxReward", // the pity counter forces a spin
        "TurnTable: SpinMode is", // it draws its next target
    ];

    /// <summary>Whether the line reports something that went wrong.</summary>
    public static bool IsFault(LogLine line) =>
        line.Kind == LogKind.Exception
        || line.Kind == LogKind.Error && !Array.Exists(Beginnings, beginning => line.Text.StartsWith(beginning, StringComparison.Ordinal));
}
