/// <summary>A booster that floats over a circus drum, with the badge that says "free".</summary>
public static class BoosterOnDrum
{
    public static SceneObject Template(out Image booster, out Image badge)
    {
        var icon = Kit.Decor("booster-bomb", 1.8f).Bobs(7, 2.4f);
        var free = Kit.FreeBadge().At(-104, 116);
        free.Angle = 10;
        (booster, badge) = (icon.Image, free.Image);
        return Kit.Group("Booster", Kit.Decor("stall-drum", 0.76f).At(0, -104), icon.At(6, 26), free);
    }
}
