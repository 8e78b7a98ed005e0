namespace Engine.Desktop;

/// <summary>What people who work on the game ask of a run.</summary>
public sealed class WindowOptions
{
    public string Title { get; init; } = "";

    /// <summary>Beside the picture where the window has another shape.</summary>
    public Color Border { get; init; } = Color.Black;

    /// <summary>The sprite that stands for the game in the task bar.</summary>
    public string? Icon { get; init; }

    /// <summary>File for a picture of the window, after which the game ends.</summary>
    public string? Shot { get; init; }

    /// <summary>Seconds of engine time until the picture is taken; without a picture the game ends then.</summary>
    public float? After { get; init; }

    /// <summary>Touches at a time, in points from the upper left corner, as measured in a picture of the window.</summary>
    public IReadOnlyList<(Vector2 Place, float Time)> Taps { get; init; } = [];

    public float Speed { get; init; } = 1;

    /// <summary>As many pictures a second as the machine makes, for measuring.</summary>
    public bool Unlimited { get; init; }
}
