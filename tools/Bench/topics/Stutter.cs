using Engine;

namespace Bench;

/// <summary>What happens for the first time in a process may have to be compiled or loaded first.</summary>
internal static class Stutter
{
    private const int Level = 24;

    public static IEnumerable<Row> Rows(AssetSource assets) =>
        [new("the first level of the process", Slowest(assets), "ms"), new("the same level again", Slowest(assets), "ms")];

    private static double Slowest(AssetSource assets)
    {
        using var game = Places.Level(assets, Level);
        var painter = new Painter(game.Host);
        painter.Paint();
        return 1000 * Places.Play(game, () => Measure.Seconds(() =>
        {
            game.Step();
            painter.Paint();
        })).Max();
    }
}
