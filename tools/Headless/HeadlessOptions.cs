namespace Headless;

/// <summary>How a game without a window starts. Whatever is left out is that of a new player on a quiet machine.</summary>
public sealed record HeadlessOptions
{
    /// <summary>Without them, the content beside the program.</summary>
    public AssetSource? Assets { get; init; }

    /// <summary>The data folder. Without one, the game writes to a folder that ends with it.</summary>
    public string? Folder { get; init; }

    /// <summary>Without one, a clock that starts on 1 May 2024.</summary>
    public SetClock? Clock { get; init; }

    /// <summary>Whether the date and time go on with the frames, or only when they are moved.</summary>
    public bool ClockRuns { get; init; } = true;

    /// <summary>Below 1000: tells games apart.</summary>
    public int Seed { get; init; } = 7;

    /// <summary>The length of a frame in seconds.</summary>
    public float Frame { get; init; } = 1 / 30f;

    /// <summary>Whether the host is handed the stand-ins.</summary>
    public bool HasOutside { get; init; } = true;

    /// <summary>The one service that the host is not handed, by its interface.</summary>
    public Type? Without { get; init; }

    /// <summary>Makes the web client, given the stand-in server. Without it, the game has no network.</summary>
    public Func<HttpMessageHandler?, WebClient>? Web { get; init; }

    /// <summary>Without them, no PNG or JPEG can be read or written.</summary>
    public PictureFiles Pictures { get; init; } = new();

    public string Country { get; init; } = "Unknown";

    public string Language { get; init; } = "Unknown";

    /// <summary>What the command line would ask.</summary>
    public StartOptions Start { get; init; } = new();

    /// <summary>The first scene. Without one, that of the game; with "", no scene at all.</summary>
    public string? Scene { get; init; }
}
