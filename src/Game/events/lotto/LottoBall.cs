/// <summary>What the lotto's numbers have in common, those to pick and those on a ticket.</summary>
internal static class LottoBall
{
    /// <summary>A ball with its digits in ink. Its <see cref="ClipPlayer"/> makes it swell for a moment.</summary>
    public static SceneObject Template(string sprite, float scale, float textSize, out Image ball, out Text digits)
    {
        var label = Kit.Words("", textSize, 0).Tinted(Kit.Ink).At(0, 2 * scale);
        var look = Kit.Picture(sprite, scale).Named("Ball").Holding(label);
        (ball, digits) = (look.Image, label.Text);
        digits.Wrap = false;
        var swell = new Clip("swell", 0.15f).Scale("Ball", (0, 1), (0.06f, 1.15f), (0.15f, 1));
        return Kit.Group("Number", look).With(new ClipPlayer { PlaysOnShow = false, Clips = { swell } });
    }
}
