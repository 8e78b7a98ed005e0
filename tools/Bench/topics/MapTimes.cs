using System.Diagnostics;
using Engine;
using Headless;

namespace Bench;

/// <summary>How long the player waits for the map and behind the curtain, and what a frame of the map costs.</summary>
internal static class MapTimes
{
    private const int Level = 25;
    private const float ShortestFrame = 1 / 60f;

    /// <summary>The start counts only when nothing of the game has run in this process before.</summary>
    public static IEnumerable<Row> Rows(AssetSource assets)
    {
        using var game = new HeadlessGame(new() { Assets = assets, Start = new() { Level = Level, OnMap = true } });
        var painter = new Painter(game.Host);
        var start = SecondsUntil(static () => HeadlessGame.IsOnMap);
        VZ_UILoadLevelManager.LoadLevel();
        var intoLevel = SecondsUntil(static () => !VZ_UILoadingProgress.Instance.root.Active);
        VZ_UILoadLevelManager.LoadLoading();
        var toMap = SecondsUntil(static () => !VZ_UILoadingProgress.Instance.root.Active);

        return
        [
            new("from the first frame to the map", start, "s", 1),
            new("a switch from the map into a level", intoLevel, "s", 2.5),
            new("a switch from a level to the map", toMap, "s", 2.5),
            // Frames without length keep the popups away that would come in a second.
            new("a frame of the map, up to its quads", 1000 / Measure.PerSecond(() => Frame(0)), "ms", 1),
        ];

        // As in the window: a frame that takes long to work out moves the next one that much further.
        double SecondsUntil(Func<bool> holds)
        {
            var (seconds, last) = (0.0, ShortestFrame);
            while (!holds())
            {
                var began = Stopwatch.GetTimestamp();
                Frame(last);
                seconds += last = MathF.Max(ShortestFrame, (float)Stopwatch.GetElapsedTime(began).TotalSeconds);
            }
            return seconds;
        }

        void Frame(float length)
        {
            game.Host.Step(length);
            painter.Paint();
        }
    }
}
