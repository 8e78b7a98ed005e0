/// <summary>A booster that floats over a circus drum, with the badge that says "free".</summary>
public static class BoosterOnDrum
{
    public static SceneObject Template(out Image booster, out Image badge)
    {
        var icon = Kit.Decor("booster-bomb", 1.8f).Looping(new Clip("float", 2.4f, loop: true).Y("", (0, 0), (1.2f, 14), (2.4f, 0)));
        var free = Kit.FreeBadge().At(-104, 116);
        free.Angle = 10;
        (booster, badge) = (icon.Image, free.Image);
        return new SceneObject("Booster") { Children = { Kit.Decor("stall-drum", 0.76f).At(0, -104), icon.At(6, 20), free } };
    }
}
