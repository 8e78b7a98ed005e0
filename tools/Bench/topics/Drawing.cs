/*
 * Measures what drawing costs for a busy level, the map and the lottery. Compare steps the game
 * and draws its window, then lets a bare loop draw the vertices painted from that same game, so
 * the row is a ratio of the two processor times.
 */
using Engine;
using Engine.Desktop;
using Headless;

namespace Bench;

internal static class Drawing
{
    /// <summary>So short that the frame does all its work and still shows the same quads.</summary>
    private const float Instant = 0.00001f;

    public static IEnumerable<Row> Rows(AssetSource assets)
    {
        var level = Places.BusiestLevel(assets);
        return [.. Compare($"level {level}", Places.LevelAtItsBusiest(assets, level)), .. Compare("the map", Places.Map(assets)),
            .. Compare("the lottery", Places.Lottery(assets))];
    }

    private static Row[] Compare(string place, HeadlessGame game)
    {
        using var ended = game;
        using var window = new GameWindow(game.Host, new WindowOptions { Title = "Bench", Unlimited = true });
        var painter = new Painter(game.Host);
        painter.Paint();
        // Paint has to run first, because the bare loop is given the painter's vertices. Four
        // vertices make a quad, so 4,000 of them are reported as 1,000 quads.
        using var bare = new BareLoop(game.Host, painter.Vertices);
        var (own, compared) = Measure.ProcessorTimes(() =>
        {
            game.Host.Step(Instant);
            window.Draw();
        }, bare.Draw);
        return
        [
            new($"{place}, {painter.Vertices.Length / 4} quads: processor time", own / compared, "times", 1.2),
            new($"{place}: draw calls", window.DrawCalls, "", 3),
        ];
    }
}
