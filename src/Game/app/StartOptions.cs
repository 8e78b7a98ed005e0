/// <summary>What the command line asks of the game itself; scenes read it when they start.</summary>
public sealed record StartOptions
{
    private static readonly PerHost<StartOptions> current = new(() => new StartOptions());

    public static StartOptions Current
    {
        get => current.Value;
        set => current.Value = value;
    }

    /// <summary>The level to open, in place of the player's own.</summary>
    public int? Level { get; init; }

    /// <summary>A level outside the sequence, by its name.</summary>
    public string? NamedLevel { get; init; }

    /// <summary>Makes chance repeat itself.</summary>
    public int? Seed { get; init; }
}
