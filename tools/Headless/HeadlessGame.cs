using Gallery;
using StandIns;

namespace Headless;

/// <summary>
/// The whole game without a window, and faster: its content, scenes, panels and frame order. No frame has run when it is made, so the
/// stand-ins can still be set up.
/// </summary>
public class HeadlessGame : IDisposable
{
    /// <summary>Seconds that a wait lasts unless it is told otherwise.</summary>
    public const float Patience = 30;

    private readonly List<string> faults = [];
    private readonly DirectoryInfo? ownFolder;

    public HeadlessGame(HeadlessOptions? options = null)
    {
        options ??= new HeadlessOptions();
        ownFolder = options.Folder == null ? Directory.CreateTempSubdirectory("fairground-") : null;
        Folder = options.Folder ?? ownFolder!.FullName;
        Clock = options.Clock ?? new SetClock(new DateTime(2024, 5, 1).AddMilliseconds(options.Seed));
        Open(options with { Assets = options.Assets ?? ContentSource.BesideProgram() });
    }

    /// <summary>Starts the game and steps until the map takes clicks. What is due comes up a second later.</summary>
    /// <param name="level">The level on the play button.</param>
    /// <param name="prepare">Runs before the first frame: for the stand-ins, and for what the records hold.</param>
    public static HeadlessGame OnMap(int level = 2, HeadlessOptions? options = null, Action<HeadlessGame>? prepare = null)
    {
        options ??= new HeadlessOptions();
        var game = new HeadlessGame(options with { Start = options.Start with { Level = level, OnMap = true } });
        prepare?.Invoke(game);
        game.UntilMap();
        return game;
    }

    public HeadlessOptions Options { get; private set; } = null!;

    public Host Host { get; private set; } = null!;

    /// <summary>The stand-ins of this start.</summary>
    public StandInWorld World { get; private set; } = null!;

    /// <summary>The map is shown and nothing lies above it.</summary>
    public static bool IsOnMap => VZ_GameInitLoading.Instance?.IsMapBare() == true;

    public SetClock Clock { get; }

    public string Folder { get; }

    /// <summary>Whatever was logged as an error, but for the harmless lines; restarts included.</summary>
    public IReadOnlyList<string> Faults => faults;

    /// <summary>Ends the game and starts it again on the same folder and clock.</summary>
    /// <param name="meanwhile">Happens while no game runs.</param>
    /// <param name="options">In place of those of the last start.</param>
    public void Restart(Action? meanwhile = null, HeadlessOptions? options = null)
    {
        Close();
        meanwhile?.Invoke();
        Open(options == null ? Options : options with { Assets = options.Assets ?? Options.Assets });
    }

    public void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
        {
            if (Options.ClockRuns)
                Clock.Advance(TimeSpan.FromSeconds(Options.Frame));
            Host.Step(Options.Frame);
        }
    }

    public void Pass(float seconds) => Step((int)MathF.Round(seconds / Options.Frame));

    /// <summary>Steps until it holds, and returns the frames that it took, or -1 when it never did.</summary>
    public int Wait(Func<bool> holds, float seconds = Patience)
    {
        for (var frame = 0; frame < seconds / Options.Frame; frame++)
        {
            if (holds())
                return frame;
            Step();
        }
        return -1;
    }

    /// <summary>The same for what must come.</summary>
    /// <exception cref="TimeoutException">It never did.</exception>
    public int Until(Func<bool> holds, float seconds = Patience) =>
        Wait(holds, seconds) is var frames and >= 0 ? frames : throw new TimeoutException($"Waited for {seconds} s in vain.\n{Describe()}");

    /// <summary>Steps until there is an active component of that class, such as a view.</summary>
    public T Until<T>(float seconds = Patience) where T : class
    {
        Until(() => Host.Scenes.Find<T>() != null, seconds);
        return Host.Scenes.Find<T>()!;
    }

    /// <summary>Steps until the map takes clicks. A new player gets there only with <see cref="StartOptions.OnMap"/>.</summary>
    public VZ_GameInitLoading UntilMap(float seconds = Patience)
    {
        Until(static () => IsOnMap, seconds);
        return VZ_GameInitLoading.Instance!;
    }

    /// <summary>Goes from the map into its level, past the ladder and the booster reminder if they come, until the level has begun.</summary>
    public void PressPlay()
    {
        Tap("PlayButton");
        Until(() =>
        {
            if (Host.Scenes.Find<VZ_UILevelRushView>() is { } ladder)
                ladder.buttonNode.GetInChildren<Button>()?.Press();
            else if (Host.Scenes.Find<VZ_UIFreeBoosterRemindView>() is { } reminder)
                reminder.Close();
            else if (VZ_UIStartLevelView.Instance is { } start)
                (start.playButton.Active ? start.playButton : start.playButtonNoShake).GetInChildren<Button>()?.Press();
            return QZ_NerraGameMain.IsGamePlaying;
        });
    }

    /// <summary>Taps as a hand does, as soon as one could reach the object and it stands still.</summary>
    /// <param name="name">Of an object, or "Panel/Button". A caption is named like its text id.</param>
    public void Tap(string name) => Tap(() => Host.Input.Reach(name), name);

    public void Tap(SceneObject obj) => Tap(() => Host.Input.Reach(obj), obj.Path);

    /// <param name="point">On the screen, y up.</param>
    public void Tap(Vector2 point)
    {
        Host.Input.Press(point);
        Step();
        Host.Input.Release(point);
        Step(2);
    }

    /// <summary>Where the game stands, for a message.</summary>
    public virtual string Describe() =>
        $"scenes: {string.Join(", ", Host.Scenes.Loaded.Select(scene => scene.Name))}\n"
        + $"views: {string.Join(", ", Host.Scenes.FindAll<VZ_UIMoveAnimationView>().Select(view => view.Name))}\n{string.Join("\n", faults.Take(5))}";

    public void Dispose()
    {
        Close();
        if (ownFolder is { Exists: true })
            ownFolder.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    private void Tap(Func<Vector2?> reach, string name)
    {
        var (hand, point) = (new SteadyHand(), (Vector2?)null);
        if (Wait(() => (point = hand.Follow(reach())) != null) < 0)
            throw new TimeoutException($"No hand can reach {name}.\n{Describe()}");
        Tap(point!.Value);
    }

    private void Open(HeadlessOptions options)
    {
        Options = options;
        var storage = new Storage(Folder, flushes: false);
        World = new StandInWorld(storage);
        var server = options.HasOutside ? World.Server : null;
        Host = new Host(new HostOptions
        {
            Assets = options.Assets!,
            DeviceClock = Clock,
            Random = new RandomSource(options.Seed),
            Storage = storage,
            Pictures = options.Pictures,
            Device = new Device { Country = options.Country, Language = options.Language },
            Outside = options.HasOutside ? [.. World.All.Where(service => options.Without?.IsInstanceOfType(service) != true)] : [],
            Web = options.Web?.Invoke(server) ?? new WebClient { Inside = server },
        });
        Host.Log.Written += line =>
        {
            if (HarmlessErrors.IsFault(line))
                faults.Add(line.Text + "\n" + line.Trace);
        };
        StartOptions.Current = options.Start;
        if (options.Scene == "")
            return;
        GameScenes.Register(Host);
        if (options.Scene == null)
            Host.Scenes.Load(0);
        else
            GalleryScene.Load(Host, options.Scene);
    }

    private void Close()
    {
        Host.Dispose();
        (Host.Web as IDisposable)?.Dispose();
    }
}
