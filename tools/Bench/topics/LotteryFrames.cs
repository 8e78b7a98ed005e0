/*
 * Times lottery frames as multiples of a level frame. InLevel supplies the divisor first, and its
 * games are gone before the lottery opens. Best repeats a round and Seconds averages the frames
 * within it, so both lottery rows and the level share one way of measuring.
 */
using System.Diagnostics;
using Engine;
using Headless;
using StandIns;

namespace Bench;

/// <summary>What a frame of the lottery costs, from its step to its quads, beside a frame of a level that is being played.</summary>
internal static class LotteryFrames
{
    private const int Level = 24, Frames = 150, Rounds = 5;

    public static IEnumerable<Row> Rows(AssetSource assets)
    {
        var level = InLevel(assets);
        using var game = new HeadlessGame(new() { Assets = assets, Scene = "lottery" });
        var painter = new Painter(game.Host);
        game.World.Ads.Script(AdEnding.Reward);
        var view = game.Until<LotteryView>();
        game.Pass(4);

        var frame = 0;
        // The remainder is taken before the division, so the position climbs from 0 to 149/150 and
        // starts over. A round is 150 frames long, so each one scrolls the same way.
        var scrolling = Best(() => Seconds(game, painter, () => view.scrollView.Position = new(0, frame++ % Frames / (float)Frames)));
        view.scrollView.Position = default;
        var spinning = Best(() =>
        {
            // The timed frames begin only once the click mask is up. Closing the result afterwards
            // returns to the wagon, so that the next round can tap Spin again.
            game.Tap("Wagon/Spin");
            game.Until(() => view.mainUIClickMask.Active);
            var seconds = Seconds(game, painter);
            game.Until<LotteryResultView>();
            game.Tap("LotteryResultView/OK");
            return seconds;
        });
        return [new("scrolling", scrolling / level, "times", 1), new("spinning", spinning / level, "times", 1)];
    }

    private static double InLevel(AssetSource assets) => Best(() =>
    {
        using var level = new PlayedLevel(assets, Level);
        level.Until(static () => PlayedLevel.CanTap);
        return Seconds(level, new Painter(level.Host), () =>
        {
            if (PlayedLevel.CanTap)
                level.TapBest();
        });
    });

    /// <summary>
    /// Takes the quickest of five rounds, since a disturbance from outside can only make a round
    /// slower.
    /// </summary>
    private static double Best(Func<double> round) => Enumerable.Range(0, Rounds).Min(_ => round());

    /// <param name="before">Runs before each frame, and is not timed.</param>
    private static double Seconds(HeadlessGame game, Painter painter, Action? before = null)
    {
        var watch = new Stopwatch();
        for (var i = 0; i < Frames; i++)
        {
            // Runs while the watch is stopped, so choosing a move or setting the scroll position
            // doesn't count towards the frame.
            before?.Invoke();
            watch.Start();
            Frame(game, painter);
            watch.Stop();
        }
        return watch.Elapsed.TotalSeconds / Frames;
    }

    private static void Frame(HeadlessGame game, Painter painter)
    {
        game.Step();
        painter.Paint();
    }
}
