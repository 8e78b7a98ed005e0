using Engine;
using Gallery;
using Headless;

namespace Bench;

/// <summary>Brings the real game to where it is measured. Each starts a host, which ends the one that runs.</summary>
internal static class Places
{
    private const float Frame = 1 / 60f, Settling = 3;

    /// <summary>The level whose board has the most quads.</summary>
    public static int BusiestLevel(AssetSource assets) => Enumerable.Range(1, LastLevel(assets)).MaxBy(level =>
    {
        using var game = new PlayedLevel(assets, level);
        game.Until(static () => PlayedLevel.CanTap);
        return Quads(new Painter(game.Host));
    });

    /// <summary>A level that waits for its first tap.</summary>
    public static PlayedLevel Level(AssetSource assets, int level)
    {
        var game = new PlayedLevel(Options(assets) with { Start = new() { Level = level } });
        game.Until(static () => PlayedLevel.CanTap);
        return game;
    }

    /// <summary>A level that is being played, in the frame with the most quads.</summary>
    public static PlayedLevel LevelAtItsBusiest(AssetSource assets, int level)
    {
        int busiest;
        using (var trial = Level(assets, level))
        {
            var painter = new Painter(trial.Host);
            busiest = Play(trial, () =>
            {
                trial.Step();
                return Quads(painter);
            }).Index().MaxBy(static frame => frame.Item).Index;
        }
        var game = Level(assets, level);
        Autoplay.Start(game.Host);
        game.Step(busiest + 1);
        return game;
    }

    /// <summary>Lets a sensible player play until the level is decided.</summary>
    /// <param name="frame">Makes one frame, and says something about it.</param>
    public static List<T> Play<T>(PlayedLevel game, Func<T> frame)
    {
        Autoplay.Start(game.Host);
        var frames = new List<T>();
        while (PlayedLevel.Game.State == GameState.Running && frames.Count < 300 / Frame)
            frames.Add(frame());
        return frames;
    }

    /// <summary>The map with all its icons, after the popups of the day.</summary>
    public static HeadlessGame Map(AssetSource assets)
    {
        var game = HeadlessGame.OnMap(25, Options(assets));
        game.Tap("UI_Button_Claim");
        game.Pass(Settling);
        VZ_UIManager.Instance.Find<VZ_UILevelRushView>()?.Close();
        game.UntilMap();
        game.Pass(Settling);
        return game;
    }

    public static HeadlessGame Lottery(AssetSource assets)
    {
        var game = new HeadlessGame(Options(assets) with { Scene = "lottery" });
        game.Until<LotteryView>();
        game.Pass(Settling + 1);
        return game;
    }

    public static HeadlessOptions Options(AssetSource assets) => new() { Assets = assets, Frame = Frame };

    private static int LastLevel(AssetSource assets)
    {
        using var game = new PlayedLevel(assets, 1);
        return VZ_GameValueManager.Instance.GetIntValue(VZ_GameValueManager.ValueID.MaxLevelCount);
    }

    private static int Quads(Painter painter)
    {
        painter.Paint();
        return painter.Vertices.Length / 4;
    }
}
