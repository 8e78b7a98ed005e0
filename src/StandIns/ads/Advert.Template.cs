/*
 * Builds the scene tree of the intermission when Cover asks for it. Countdown also fills the
 * fields ring, digit, promise and countdown, which Cover, CountDown and Cheer use without a check,
 * so the tree must be built before any of them is touched.
 */
namespace StandIns;

public sealed partial class Advert
{
    private SceneObject Template(Action cross)
    {
        tune.Clip = Host.Current.Assets.Clip("Intermission");
        // Breaks the line after each sentence but the last, whose stop has no space behind it.
        var sentences = new TextId("StandIn_Ad").Translate().Replace(". ", ".\n");
        return Kit.Backdrop().Named(ObjectName).Tinted(Kit.Ink).With(fading, tune, this).Holding(
            Kit.Decor("glow", 7).Tinted("#4751A0").On(540, 900),
            act.Template(),
            StandInScreen.Badge().Turned(3).On(250, 104),
            Kit.Words(sentences, TextSize.Body, 900, 130).Tinted(Color.White).On(540, 1752),
            Countdown(cross));
    }

    private SceneObject Countdown(Action cross)
    {
        ring = Kit.Decor("stage-ring");
        (ring.Image.Kind, ring.Image.FillWay) = (ImageKind.Filled, FillWay.Round);
        // CountDown replays this beat whenever the number changes.
        digit = Kit.Label("", 60).With(new ClipPlayer { Clips = { new Clip("beat", 0.3f).Scale("", (0, 1), (0.1f, 1.25f), (0.3f, 1)) } });
        promise = Kit.Words("", TextSize.Count, 900).Tinted(Kit.Pale).On(540, 1856);
        return countdown = Kit.Group(
            "Countdown",
            Kit.Decor("disc", 1.04f).Tinted("#333B78").On(836, 104).Holding(ring, digit),
            Kit.CloseButton(cross).Named("Close").Scaled(0.9f).On(984, 106),
            promise);
    }
}
