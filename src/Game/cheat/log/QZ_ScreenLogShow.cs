/*
 * Keeps a list of log texts, each with the uptime at which it expires, and draws them as one label
 * over the game. AddShowLog is the way in, both for callers and for OnWritten, which passes on
 * faults from the log when the template asked for that. It acts on the instance that HandleCreated
 * registers for the host; without a live one the text is dropped. A routine started with the
 * component removes expired lines and redraws the rest.
 */
using System.Collections;

/// <summary>Lines of the log over the game, each for a while. It takes no touches.</summary>
public sealed class QZ_ScreenLogShow : Component
{
    private const float Top = 100, Width = 800, SizeOfScreen = 0.028f, ErrorStays = 5;

    private static readonly PerHost<QZ_ScreenLogShow?> instance = new();

    private readonly List<(object Log, double EndShowTime)> lines = new(20);
    private bool showsErrors;

    public static QZ_ScreenLogShow? Instance => instance.Value.IsAlive() ? instance.Value : null;

    private static double Uptime => Host.Current.DeviceClock.Uptime;

    /// <param name="showsErrors">Whether every error of the log comes by itself.</param>
    public static SceneObject Template(bool showsErrors)
    {
        var screen = Host.Current.Screen;
        var text = Kit.Label("", (int)(screen.Height * SizeOfScreen), Width, TextAlign.Left).Named("ScreenLog").Tinted("#FFEB04");
        (text.Text.Place, text.Text.Wrap, text.Text.ReadsTags) = (TextPlace.Top, true, false);
        // On takes the centre: with a screen height of 1920 the label is 1820 tall around 1010, so
        // it runs from 100 to the bottom edge.
        return text.Sized(Width, screen.Height - Top).On(Width / 2, (screen.Height + Top) / 2)
            .With(new Canvas { Layer = SortingLayer.Overlay, Order = CanvasOrder.DeveloperPanel + 2 }, new QZ_ScreenLogShow { showsErrors = showsErrors });
    }

    /// <param name="showTime">Real seconds.</param>
    public static void AddShowLog(object log, float showTime)
    {
        Instance?.lines.Add((log, Uptime + showTime));
        Instance?.ShowLines();
    }

    protected override void HandleCreated()
    {
        instance.Value = this;
        if (showsErrors)
            Host.Current.Log.Written += OnWritten;
    }

    protected override void HandleStarted() => StartRoutine(DropOldLines());

    /// <summary>
    /// Also runs when showsErrors was false; removing a handler that was not added does nothing.
    /// </summary>
    protected override void HandleDestroyed() => Host.Current.Log.Written -= OnWritten;

    private static void OnWritten(LogLine line)
    {
        if (HarmlessErrors.IsFault(line))
            AddShowLog(line.Text, ErrorStays);
    }

    private IEnumerator DropOldLines()
    {
        while (true)
        {
            // Checked about once a second, so a line can outstay its time by up to that long.
            if (lines.RemoveAll(static line => line.EndShowTime <= Uptime) > 0)
                ShowLines();
            yield return Wait.Seconds(1);
        }
    }

    private void ShowLines() => Object.Text.Value = string.Concat(lines.Select(static line => $"{line.Log}\n"));
}
