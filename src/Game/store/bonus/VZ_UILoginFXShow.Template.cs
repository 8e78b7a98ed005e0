public sealed partial class VZ_UILoginFXShow
{
    private const float Length = 1.25f;

    public static SceneObject Template()
    {
        // The gift is what stays on screen when SetUp finds no icon for the item.
        SceneObject picture = Kit.Decor("icon-gift", 2.2f), count = Kit.Label("", 110, 700);
        var effect = new VZ_UILoginFXShow
        {
            icon = picture.Image, icons = VZ_UILoginBonusView.SeriesIcons(), rewardCount = count.Text, FxRewrad = VZ_UICollection.Template,
        };
        // The names here must match those of the children below, or the clip has nothing to move.
        // Its last key, at 1.25 s, calls OnFinishAnim, which destroys this object and sends off
        // the flying icons; the dim, light and reward have faded or shrunk by then.
        var show = new Clip("show", Length)
            .Fade("Dim", (0, 1), (Length - 0.25f, 1), (Length, 0))
            .Scale("Light", (0, 0), (0.25f, 1), (Length - 0.2f, 1), (Length, 0))
            .Scale("Reward", (0, 0), (0.2f, 1.2f), (0.34f, 1), (Length - 0.26f, 1.04f), (Length - 0.16f, 1.15f), (Length, 0.2f))
            .At(Length, nameof(OnFinishAnim));
        return new SceneObject("LoginReward") { Stretch = 0 }
            .Holding(
                Kit.Backdrop().Named("Dim").Tinted(Kit.Ink.WithAlpha(Kit.Dim)).Untouchable(), StoreKit.Shine(1000, Kit.Pale, 0.6f).Named("Light"),
                Kit.Group("Reward", picture, count.At(0, -200)), Celebration.Sparkles(22, 220))
            .With(effect, new ClipPlayer { Clips = { show }, Events = { [nameof(OnFinishAnim)] = effect.OnFinishAnim } });
    }
}
