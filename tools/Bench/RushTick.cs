using Engine;
using Headless;

namespace Bench;

internal static class RushTick
{
    /// <summary>Bytes that a frame leaves while the ladder and the map's icon hear the tick. The clock stands: each new second costs its text.</summary>
    public static double Garbage(AssetSource assets)
    {
        using var game = new HeadlessGame(new() { Assets = assets, Scene = "rush", ClockRuns = false, HasOutside = false });
        game.Tap("ladder");
        game.Until<VZ_UILevelRushView>();
        game.Pass(1);
        // Short frames, so that the periodic checks of lives and days stay out of it.
        return Measure.Allocation(() => game.Host.Step(0.0001f));
    }
}
