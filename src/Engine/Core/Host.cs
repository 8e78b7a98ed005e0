using System.Globalization;

namespace Engine;

/// <summary>What a host is given. Whatever is left out is the plain form that needs no window and no device.</summary>
public sealed class HostOptions
{
    public DeviceClock DeviceClock { get; init; } = new();
    public RandomSource Random { get; init; } = new();

    /// <summary>Without one, the host writes to a folder that ends with it.</summary>
    public Storage? Storage { get; init; }
    public Device Device { get; init; } = new();
    public WebClient Web { get; init; } = new();
    public AudioOutput Audio { get; init; } = new();
    public AssetSource Assets { get; init; } = new();
    public PictureFiles Pictures { get; init; } = new();
    public IReadOnlyList<IOutside> Outside { get; init; } = [];
    public Vector2? ScreenSize { get; init; }
}

/// <summary>
/// Runs the scenes, with or without a window: each <see cref="Step"/> is one frame. One host runs at a time;
/// a new one starts with fresh statics (<see cref="PerHost{T}"/>), like a new process.
/// </summary>
public sealed class Host : IDisposable
{
    private static Host? current;

    private readonly IOutside[] outside;
    private bool stopped;

    public Host(HostOptions? options = null)
    {
        options ??= new HostOptions();
        current?.Dispose();
        Generation++;
        current = this;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        DeviceClock = options.DeviceClock;
        Random = options.Random;
        Storage = options.Storage ?? Storage.Temporary();
        Storage.Refused += why => Log.Error(why);
        Preferences = new Preferences(Storage);
        Device = options.Device;
        Web = options.Web;
        Audio = options.Audio;
        Assets = options.Assets;
        Pictures = options.Pictures;
        outside = [.. options.Outside];
        if (options.ScreenSize is { } size)
            Screen.Size = size;
        Scenes = new Scenes(this);
        Routines = new Routines(this);
        Tweens = new Tweens(this);
        DrawOrder = new DrawOrder(this);
        Input = new Input(this);
    }

    public static Host Current => current ?? throw new InvalidOperationException("No host is running.");
    public static bool IsRunning => current != null;

    /// <summary>Counts the hosts of this process.</summary>
    internal static int Generation { get; private set; }

    public Clock Clock { get; } = new();
    public Log Log { get; } = new();
    public Screen Screen { get; } = new();
    public Templates Templates { get; } = new();
    public DeviceClock DeviceClock { get; }
    public RandomSource Random { get; }
    public Storage Storage { get; }
    public Preferences Preferences { get; }
    public Device Device { get; }
    public WebClient Web { get; }
    public AudioOutput Audio { get; }
    public AssetSource Assets { get; }
    public PictureFiles Pictures { get; }
    public Scenes Scenes { get; }
    public Routines Routines { get; }
    public Tweens Tweens { get; }
    public DrawOrder DrawOrder { get; }
    public Input Input { get; }

    /// <summary>The last thing that happens: all objects are gone and everything is saved.</summary>
    public event Action<Host>? Ended;

    /// <summary>Set by <see cref="Quit"/>; whoever drives the host stops then.</summary>
    public bool QuitRequested { get; private set; }

    /// <summary>The first service that is a <typeparamref name="T"/>; none when the host was handed no such thing.</summary>
    public T? Outside<T>() where T : class
    {
        foreach (var service in outside)
            if (service is T found)
                return found;
        return null;
    }

    /// <summary>Advances one frame. The order of its steps is what the game's rules count on.</summary>
    public void Step(float seconds)
    {
        Clock.Advance(seconds);
        Log.Deliver();
        Scenes.ApplyLoads();
        Device.Step(this);
        Web.StepInside();
        Web.StepLimits(Clock.Exact);
        Web.Step();
        foreach (var service in outside)
            Guard(service, static service => service.Step());
        Input.Step();
        Scenes.Start();
        Scenes.Frame();
        Routines.Step();
        Tweens.Step();
        Scenes.Animate();
        Audio.Step(Clock.Delta);
        Scenes.LateFrame();
        Routines.EndOfFrame();
        Scenes.DestroyQueued();
        Layout.Step();
    }

    /// <summary>Asks whoever drives the host to end.</summary>
    public void Quit() => QuitRequested = true;

    /// <summary>The window was minimised, or is back.</summary>
    public void Pause(bool paused) => Scenes.Tell(paused ? static c => c.HandleAppPaused(true) : static c => c.HandleAppPaused(false));

    /// <summary>Ends the game: all components hear of it before the first of them is torn down.</summary>
    public void Dispose()
    {
        if (stopped)
            return;
        stopped = true;
        Scenes.Tell(static c => c.HandleAppQuit());
        Scenes.DestroyAll();
        Preferences.Save();
        Ended?.Invoke(this);
        Storage.Dispose();
        Log.Deliver();
        if (current == this)
        {
            Generation++;
            current = null;
        }
    }

    /// <summary>Runs a handler; what it throws is logged with its owner, and the frame goes on.</summary>
    internal void Guard<T>(T owner, Action<T> handler) where T : class
    {
        try
        {
            handler(owner);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, owner);
        }
    }

    /// <summary>The same for a call that somebody has bound to its owner.</summary>
    internal void Guard(object? owner, Action call)
    {
        try
        {
            call();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, owner);
        }
    }
}

/// <summary>A component that moves by itself each frame, after the tweens: clips, animators, particles.</summary>
public interface IAnimated
{
    void Animate(float delta);
}
