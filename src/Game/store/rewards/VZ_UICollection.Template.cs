public sealed partial class VZ_UICollection
{
    /// <summary>One flying icon. Hang it into a layer above the counter, where its flight starts.</summary>
    public static SceneObject Template()
    {
        // Does not play on show, so making the coin visible is not enough to start the trail.
        var trail = new Particles
        {
            Sprites = { Kit.Art("sparkle") }, StartColor = Kit.Pale, PlaysOnShow = false, StaysBehind = true, Rate = 14, Loop = true, Radius = 30,
            Speed = (0, 40), StartSize = (18, 36), StartLifetime = (0.25f, 0.4f),
        };
        // Both icons start hidden, and only the coin carries a trail.
        var coin = Kit.Group("Coin", new SceneObject("Trail").With(trail), Popping(Kit.Decor("icon-coin", 0.85f))).Hidden();
        var cash = Kit.Group("Cash", Popping(RewardItem.Icon(VZ_UserItem.dollarId))).Hidden();
        return new SceneObject("Collection")
        {
            Components = { new VZ_UICollection { item1 = coin, item2 = cash, Effect = static () => Celebration.Sparkles(3, 50) } },
            Children = { coin, cash },
        };

        // Scales the icon from 0.6 up to 1.25 at 0.2, then down to 0.9 at 1. The clip sits on the
        // icon and not on its group, so the trail beside it is not scaled.
        static SceneObject Popping(SceneObject icon) => icon.Plays(new Clip("pop", 1).Scale("", (0, 0.6f), (0.2f, 1.25f), (1, 0.9f)));
    }
}
