/// <summary>What shows while the game starts: the fox juggles on a ball. It asks for no table and no text, since none is there yet.</summary>
public static class LoadingScreen
{
    /// <summary>Where the logo hangs, from the top of the screen.</summary>
    public const float LogoY = 310;

    private const float RockTime = 2.2f;

    private static readonly string[] tiles = ["tile-red", "tile-yellow", "tile-green", "tile-blue", "tile-purple"];

    public static SceneObject Template(out VZ_UILoadingTheme theme, out Text caption)
    {
        var logo = VZ_UILoadingTheme.Template().On(540, LogoY);
        theme = logo.Get<VZ_UILoadingTheme>()!;
        return new SceneObject("LoadingScreen")
        {
            Stretch = 0,
            Children = { Fairground.Scenery(), Kit.Decor("glow", 4.6f).Tinted("#FFF6D8B0").On(540, 960), logo, Juggler(), Plaque(out caption).On(540, 1785) },
        };
    }

    /// <summary>Its text begins at a fixed place, so that the dots don't shift it.</summary>
    public static SceneObject Plaque(out Text caption)
    {
        var label = Kit.Label("Loading", 62, 400, TextAlign.Left).Named("LoadingText").At(38, 5);
        caption = label.Text;
        return Kit.Board("plaque", 500, 116).Holding(label);
    }

    private static SceneObject Juggler()
    {
        var shadow = Kit.Decor("disc").Tinted("#1E235033").Sized(300, 44).On(540, 1660);
        var fox = FoxPuppet.Whole(0.92f, FoxMood.Happy, 72, 55).At(0, 184);
        fox.Find("Body/ArmLeft")!.Swings(9, 0.352f);
        fox.Find("Body/ArmRight")!.Swings(9, 0.352f);
        var flying = new SceneObject("Tiles")
        {
            Components = { new Juggling { Reach = new(205, 420) } },
            Children = { tiles.Select(tile => Kit.Decor(tile)) },
        };

        // He stands on the ball and leans against its roll.
        var feet = new SceneObject("Feet") { Children = { fox, flying.At(0, 330) } }.On(540, 1420).Swings(-3, RockTime);
        return new SceneObject("Juggler") { Children = { shadow, Kit.Decor("circus-ball").On(540, 1535).Swings(20, RockTime), feet } };
    }
}
