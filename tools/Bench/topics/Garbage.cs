/*
 * Measures the bytes that a running game allocates while nobody plays, with a limit of zero in
 * each row. Rows is lazy and builds one game per row, and each game is disposed before the next is
 * built. AtRest measures steps together with painting, while the ladder is only stepped.
 */
using Engine;
using Headless;

namespace Bench;

internal static class Garbage
{
    /// <summary>Three frames of the sixty in a second.</summary>
    private const double OnceASecond = 0.05;

    public static IEnumerable<Row> Rows(AssetSource assets)
    {
        yield return AtRest("on the board", Places.Level(assets, Places.BusiestLevel(assets)));
        yield return AtRest("on the map", Places.Map(assets));
        yield return AtRest("in the lottery", Places.Lottery(assets));
        using (var ladder = Ladder(assets))
            yield return new("the level rush's tick, without drawing", Measure.Allocation(() => ladder.Step(), OnceASecond), "bytes", 0);
        yield return AtRest("the idle services alone", Services(assets));
    }

    /// <summary>
    /// Takes over the game and disposes it once the row is measured. The painter is made outside
    /// the measured action, so its construction is not counted.
    /// </summary>
    private static Row AtRest(string place, HeadlessGame game)
    {
        using var ended = game;
        var painter = new Painter(game.Host);
        return new(place, Measure.Allocation(() =>
        {
            game.Step();
            painter.Paint();
        }, OnceASecond), "bytes", 0);
    }

    private static HeadlessGame Ladder(AssetSource assets)
    {
        var game = new HeadlessGame(Places.Options(assets) with { Scene = "rush/ladder" });
        game.Until<VZ_UILevelRushView>();
        return game;
    }

    private static HeadlessGame Services(AssetSource assets)
    {
        // With an empty scene name, the asset download is started by hand and must end before the
        // service objects are created. Waiting for the interstitial keeps its loading out of the
        // measurement.
        var game = new HeadlessGame(Places.Options(assets) with { Scene = "" });
        VZ_GameAssetManager.Instance.StartDownloading();
        game.Until(VZ_GameAssetManager.Instance.IsDownloadEnd);
        ServiceObjects.Create();
        game.Until(game.World.Ads.IsInterstitialReady);
        return game;
    }
}
