namespace Engine.Desktop;

/// <summary>What people who work on the game ask of a run.</summary>
public sealed record WindowOptions
{
    public string Title { get; init; } = "";

    /// <summary>Beside the game where the window has another shape and no <see cref="SideStrip"/> shows.</summary>
    public Color Border { get; init; } = Color.Black;

    /// <summary>The sprite that stands for the game in the task bar.</summary>
    public string? Icon { get; init; }

    /// <summary>Screenshots of the window; the game ends after the last one.</summary>
    public IReadOnlyList<(string File, Moment When)> Shots { get; init; } = [];

    /// <summary>Seconds of engine time until the game ends, also when screenshots are still missing.</summary>
    public float? After { get; init; }

    public IReadOnlyList<ScriptedTap> Taps { get; init; } = [];

    /// <summary>Whether the window fills the screen when the game asks for that.</summary>
    public bool AllowsFullScreen { get; init; }

    public float Speed { get; init; } = 1;

    /// <summary>
    /// How far each frame takes the game. Without it that depends on the machine, and no run is like another. With it, a run that
    /// takes screenshots draws only those.
    /// </summary>
    public float? Step { get; init; }

    /// <summary>As many frames a second as the machine makes, for measuring.</summary>
    public bool Unlimited { get; init; }
}
