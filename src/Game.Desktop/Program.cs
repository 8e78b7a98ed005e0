using System.Runtime.InteropServices;
using Engine;
using Engine.Desktop;
using Gallery;
using Game.Desktop;
using StandIns;

Terminal.Find(args);
try
{
    return CommandLine.Run(args, Play);
}
catch (Exception thrown) when (StartException.Within(thrown) is { } exception)
{
    Terminal.TellFailedStart(CommandLine.Title, exception.Message);
    return 1;
}

static int Play(CommandLine options)
{
    var assets = ContentSource.BesideProgram();
    // Comes before the storage is opened, so a wrong level ends the start without touching a save
    // folder.
    options.CheckLevel(assets);
    using var storage = options.Folder is { } folder ? new Storage(folder) : Storage.Temporary();
    var world = new StandInWorld(storage);
    if (options.Ads is { } ending)
        world.Ads.Script(ending);
    using var web = new DesktopWebClient { Inside = world.Server };
    var device = new DesktopDevice();
    (device.Country, device.Language) = (options.Country ?? device.Country, options.Language ?? device.Language);
    var host = new Host(new HostOptions
    {
        Assets = assets,
        Audio = new DesktopAudio(assets),
        Device = device,
        DeviceClock = options.OpenClock(),
        Pictures = new DesktopPictures(),
        Web = web,
        Random = new RandomSource(options.Game.Seed),
        Storage = storage,
        Outside = world.All,
    });
    // Set by any exception in the log, so a run that carried on after one still ends with code 1.
    var failed = false;
    using var logFile = new LogFile(storage);
    host.Log.Written += line =>
    {
        failed |= line.Kind == LogKind.Exception;
        var text = $"{line.Kind}: {line.Text}\n{line.Trace}".TrimEnd();
        logFile.Write($"{host.Clock.Now,8:0.00} {text}");
        if (HarmlessErrors.IsFault(line))
            Console.Error.WriteLine(text);
        else if (options.Game.Developer)
            Console.WriteLine(text);
    };
    // Must precede CheckAddresses, which falls back on the server in the current options, and the
    // loading of a scene, which may read them.
    StartOptions.Current = options.Game;
    BuildSettings.CheckAddresses();
    GameScenes.Register(host);
    if (options.Scene == null)
        host.Scenes.Load(0);
    else
        GalleryScene.Load(host, options.Scene);
    if (options.PlaysItself)
        Autoplay.Start(host);

    using var window = new GameWindow(host, options.Window with { AllowsFullScreen = BuildSettings.Find("FULLSCREEN") == "1" });
    // Whoever ends the process from outside gets a proper end too, with everything saved.
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
    window.Run();
    // Done by hand while the log file and the storage are still open; their using declarations
    // close them only when Play returns.
    host.Dispose();
    if (!window.HasDrawn)
        Console.Error.WriteLine("A screenshot is empty.");
    foreach (var file in window.MissingShots)
        Console.Error.WriteLine($"The game ended before the screenshot {file}.");
    return failed || !window.HasDrawn || window.MissingShots.Any() ? 1 : 0;

    void Quit(PosixSignalContext signal)
    {
        // Cancelling the signal's default keeps the process alive, so that the window's loop can
        // end and the code after it runs.
        signal.Cancel = true;
        host.Quit();
    }
}
