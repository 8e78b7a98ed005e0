using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The window: hands the host what the hand does, steps it once for each frame, and draws what it shows in the
/// middle of the window, as large as fits.
/// </summary>
public sealed class GameWindow : IDisposable
{
    /// <summary>The line of the log by which the start is timed.</summary>
    public const string FirstFrameNote = "The first frame is on the screen.";

    /// <summary>A faster game takes several steps a frame, so that nothing jumps further than at normal speed.</summary>
    private const float LongestStep = 1 / 30f;

    private const int SmallestWidth = 270, SmallestHeight = 480;

    /// <summary>Some window managers don't keep to the smallest size.</summary>
    private const float NarrowestPicture = 30;

    /// <summary>The screen sets the pace. Only where it doesn't, this limit does, a little above so that both never meet.</summary>
    private const int SpareRate = 5;

    private readonly Host host;
    private readonly WindowOptions options;
    private readonly DesktopAudio? audio;
    private readonly Painter painter;
    private readonly Batcher batcher;
    private readonly Mouse mouse;
    private readonly List<(string File, Moment When)> shots;
    private readonly List<ScriptedTap> taps;
    private readonly Raylib_cs.Color border;
    private Vector2 corner;
    private float pixelsPerPoint;
    private bool isShowing, minimised, tooNarrow, fullScreen;

    public GameWindow(Host host, WindowOptions options)
    {
        (this.host, this.options) = (host, options);
        audio = host.Audio as DesktopAudio;
        (shots, taps) = ([.. options.Shots], [.. options.Taps]);
        painter = new Painter(host);
        // Opening the window takes longer than this, and only one thread.
        var pages = PageTexture.Unpack(host.Assets);
        // Without "always run" Raylib would stop here when minimised, before the game hears of it.
        Raylib.SetConfigFlags(ConfigFlags.AlwaysRunWindow | ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow | (Unlimited ? 0 : ConfigFlags.VSyncHint)
            | (OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : 0));
        WindowStart.Open(540, 960, options.Title);
        mouse = new Mouse(host.Input, ToPoint);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        Place();
        // The new size holds from the next frame on: let nobody see the one before.
        Raylib.BeginDrawing();
        Raylib.EndDrawing();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        batcher = new Batcher(host.Assets, pages);
        border = Raylib.ColorFromNormalized(options.Border.Vector);
        if (options.Icon != null && host.Assets.Sprite(options.Icon) is { } icon)
            ShowIcon(icon, pages[icon.Page].Result);
        FitPicture();
    }

    /// <summary>Draw calls of the last frame.</summary>
    public int DrawCalls => batcher.Calls;

    /// <summary>False when a saved screenshot shows nothing but one colour.</summary>
    public bool HasDrawn { get; private set; } = true;

    /// <summary>Files of the screenshots whose moment hasn't come yet.</summary>
    public IEnumerable<string> MissingShots => shots.Select(shot => shot.File);

    private bool Unlimited => options.Unlimited || options.Step != null;

    /// <summary>Nobody watches a scripted run, and without a graphics card drawing is nearly all of its time.</summary>
    private bool DrawsOnlyShots => options is { Step: not null, Shots.Count: > 0 };

    /// <summary>Runs until the game or the player ends it.</summary>
    public void Run()
    {
        while (!Raylib.WindowShouldClose() && !host.QuitRequested)
        {
            FollowWindow();
            if (minimised)
            {
                mouse.Ignore();
                Thread.Sleep(50);
                Raylib.PollInputEvents();
                continue;
            }
            ReadInput();
            var seconds = (options.Step ?? Math.Min(Raylib.GetFrameTime(), Clock.LongestFrame)) * options.Speed;
            var steps = Math.Max(1, (int)MathF.Ceiling(seconds / LongestStep));
            if (options.Speed <= 1)
                steps = 1;
            for (var i = 0; i < steps; i++)
            {
                TapAsAsked();
                (host.DeviceClock as SetClock)?.Advance(TimeSpan.FromSeconds(seconds / steps));
                host.Step(seconds / steps);
            }
            var shot = shots.FindIndex(shot => shot.When.HasCome(host));
            if (shot >= 0)
            {
                Draw(shots[shot].File);
                shots[shot].When.Pass();
                shots.RemoveAt(shot);
            }
            else if (DrawsOnlyShots)
                Skip();
            else
                Draw();
            if (shot >= 0 && shots.Count == 0 || host.Clock.Now >= options.After)
                host.Quit();
        }
    }

    /// <summary>Draws one frame of the host as it stands, and saves it when a file is named.</summary>
    public void Draw(string? file = null)
    {
        FitPicture();
        Raylib.BeginDrawing();
        Raylib.ClearBackground(border);
        if (!tooNarrow)
        {
            var size = host.Screen.Size * pixelsPerPoint;
            var (left, top, width, height) = ((int)corner.X, (int)corner.Y, (int)size.X, (int)size.Y);
            // Whole pixels, and the same on both sides, so that the screen's edges stay sharp.
            var beside = left > 0 ? Math.Max(left, Raylib.GetRenderWidth() - left - width) : 0;
            var above = top > 0 ? Math.Max(top, Raylib.GetRenderHeight() - top - height) : 0;
            painter.Margin = new Vector2(beside, above) * host.Screen.Size / new Vector2(width, height);
            painter.Paint();
            Rlgl.Viewport(left - beside, top - above, width + 2 * beside, height + 2 * above);
            batcher.Draw(painter.Vertices, host.Screen.Size, painter.Margin, pixelsPerPoint, file != null);
            Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        }
        if (file != null)
            Save(file);
        Raylib.EndDrawing();
        if (!isShowing)
            host.Log.Info(FirstFrameNote);
        isShowing = true;
    }

    public void Dispose()
    {
        batcher.Dispose();
        audio?.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>All of a frame but the drawing, so that a graphic which throws is still found.</summary>
    private void Skip()
    {
        painter.Paint();
        Raylib.PollInputEvents();
    }

    /// <summary>As large as the screen comfortably allows; an upright screen is filled.</summary>
    private void Place()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var (width, height) = (Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var share = height > width ? 1 : 0.88f;
        var scale = Math.Min(width * share / host.Screen.Width, height * share / host.Screen.Height);
        if (scale <= 0)
            scale = 0.5f;
        var size = host.Screen.Size * scale;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        var origin = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowPosition((int)(origin.X + (width - size.X) / 2), (int)(origin.Y + (height - size.Y) / 2));
        Raylib.SetTargetFPS(Unlimited ? 0 : Math.Max(60, Raylib.GetMonitorRefreshRate(monitor)) + SpareRate);
    }

    private static unsafe void ShowIcon(Sprite icon, AtlasPage page)
    {
        var from = icon.UvMin * page.Size;
        var size = Vector2.Round((icon.UvMax - icon.UvMin) * page.Size);
        fixed (byte* pixels = page.Pixels.Span)
        {
            var whole = new Raylib_cs.Image { Data = pixels, Width = page.Size, Height = page.Size, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
            var cut = Raylib.ImageFromImage(whole, new Rectangle(Vector2.Round(from), size));
            Raylib.SetWindowIcon(cut);
            Raylib.UnloadImage(cut);
        }
    }

    private void FollowWindow()
    {
        if (Raylib.IsWindowMinimized() != minimised)
        {
            minimised = !minimised;
            host.Log.Info(minimised ? "The window is minimised: the game waits." : "The window is back: the game goes on.");
            if (audio != null)
                audio.Paused = minimised;
            host.Pause(minimised);
        }
        if (options.AllowsFullScreen && host.Device.FullScreen != fullScreen)
        {
            fullScreen = !fullScreen;
            Raylib.ToggleBorderlessWindowed();
        }
    }

    private void FitPicture()
    {
        var window = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        pixelsPerPoint = Math.Min(window.X / host.Screen.Width, window.Y / host.Screen.Height);
        var size = host.Screen.Size * pixelsPerPoint;
        corner = Vector2.Round((window - size) / 2);
        var sliver = size.X < NarrowestPicture;
        if (sliver && !tooNarrow)
            host.Log.Info($"The window of {window.X} x {window.Y} pixels is too narrow to draw in.");
        tooNarrow = sliver;
    }

    private void TapAsAsked()
    {
        for (var i = taps.Count - 1; i >= 0; i--)
            if (taps[i].TryMake(host))
                taps.RemoveAt(i);
    }

    private void ReadInput()
    {
        if (tooNarrow || DrawsOnlyShots)
        {
            mouse.Ignore();
            return;
        }
        mouse.Read();
        Keyboard.Read(host.Input);
    }

    private Vector2 ToPoint(Vector2 place)
    {
        var window = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var pixel = place * new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) / window;
        var point = (pixel - corner) / pixelsPerPoint;
        return point with { Y = host.Screen.Height - point.Y };
    }

    private unsafe void Save(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var image = Raylib.LoadImageFromScreen();
        var pixels = new ReadOnlySpan<uint>(image.Data, image.Width * image.Height);
        HasDrawn &= pixels.IndexOfAnyExcept(pixels[0]) >= 0;
        if (!Raylib.ExportImage(image, file))
            host.Log.Error($"The picture could not be saved as {file}.");
        Raylib.UnloadImage(image);
    }
}
