using System.Runtime.InteropServices;
using Engine;
using Engine.Desktop;
using Game.Desktop;

if (CommandLine.Read(args) is not { } options)
    return 2;

try
{
    return Play();
}
catch (StartException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}

int Play()
{
    var assets = ContentSource.BesideProgram();
    using var web = new DesktopWebClient();
    var host = new Host(new HostOptions
    {
        Assets = assets,
        Audio = new DesktopAudio(assets),
        Device = new DesktopDevice(),
        Pictures = new DesktopPictures(),
        Web = web,
        Random = new RandomSource(options.Game.Seed),
        Storage = new Storage(options.Data),
    });
    var failed = false;
    host.Log.Written += line =>
    {
        failed |= line.Kind == LogKind.Exception;
        Console.Error.WriteLine(line.Trace == "" ? $"{line.Kind}: {line.Text}" : $"{line.Kind}: {line.Text}\n{line.Trace}");
    };
    StartOptions.Current = options.Game;
    GameScenes.Register(host);
    if (options.Scene != null && !host.Scenes.Has(options.Scene))
    {
        Console.Error.WriteLine($"There is no scene {options.Scene}. There are: {string.Join(", ", host.Scenes.Names)}.");
        return 2;
    }
    if (options.Scene != null)
        host.Scenes.Load(options.Scene);
    else
        host.Scenes.Load(0);

    using var window = new GameWindow(host, options.Window);
    // Whoever ends the process from outside gets a proper end too, with everything saved.
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
    window.Run();
    host.Dispose();
    if (!window.HasDrawn)
        Console.Error.WriteLine("The picture is empty.");
    foreach (var file in window.MissingShots)
        Console.Error.WriteLine($"The game ended before the picture {file}.");
    return failed || !window.HasDrawn || window.MissingShots.Any() ? 1 : 0;

    void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        host.Quit();
    }
}
