/*
 * Builds the stage, the performer and the audience for the act, and keeps in fields the parts that
 * move. Template must run before the first Pose, which turns and shifts those parts without
 * checking for null. Parts that Pose places with At sit in groups of their own, so their movement
 * is relative to a fixed spot.
 */
namespace StandIns;

public sealed partial class JugglingAct
{
    private SceneObject[] curtains = [], balls = [], guests = [], stars = [];
    private SceneObject backcloth = null!, rays = null!;
    private SceneObject performer = null!, globe = null!, fox = null!, tail = null!, leftArm = null!, rightArm = null!;

    public SceneObject Template()
    {
        stars = [Star(110, 300, 0.8f), Star(250, 240, 0.55f), Star(830, 270, 0.7f), Star(970, 340, 0.55f)];
        // Shut, the left curtain reaches from 128 to 542 and the right one from 952 back to 538,
        // so they overlap by 4 in the middle.
        curtains = [Curtain().On(128, 964), Curtain().Mirrored().On(952, 964)];
        // The order matters: the curtains must come after the performer to hide him, and the frame
        // and audience stand before both.
        return Kit.Group("Stage", stars).With(this)
            .Holding(Backcloth().On(540, 930), Kit.Halves("stage-floor-half").On(540, 1440),
                Spot(500, 76, Kit.Cream.WithAlpha(0.5f)).On(540, 1398), Performer())
            .Holding(curtains)
            .Holding(Frame(), Audience());
    }

    private SceneObject Backcloth()
    {
        rays = Kit.Decor("rays", 3).Tinted(Color.White.WithAlpha(0.34f));
        // Cheer adds its sparkles to this part, which keeps them behind the performer.
        return backcloth = Area(860, 920, "#2A3168").With(new ClipArea())
            .Holding(Kit.Decor("glow", 6).Tinted("#22A9D6"), rays, Kit.Decor("glow", 3.2f).Tinted(Kit.Cream.WithAlpha(0.7f)));
    }

    /// <summary>The fox turns about his feet, and the balls stay between his paws.</summary>
    private SceneObject Performer()
    {
        // The group's origin lies at the feet, at 992 + 213 = 1205, and the body is raised by the
        // same 213. Turning the group therefore swings him about the top of the globe, which is at
        // 1304 - 100 = 1204.
        const float feetBelow = 213;
        globe = Kit.Decor("stage-globe").On(540, 1304);
        tail = Kit.Decor("stage-fox-tail").At(30, -139);
        rightArm = Kit.Decor("stage-fox-arm").At(46, -55);
        // Juggle turns the group, which leaves the mirroring of the picture inside it alone.
        leftArm = Kit.Group("Arm", Kit.Decor("stage-fox-arm").Mirrored()).At(-46, -55);
        balls = [Kit.Decor("stage-ball-1"), Kit.Decor("stage-ball-2"), Kit.Decor("stage-ball-3")];
        var body = Kit.Group("Body", tail, leftArm, rightArm, Kit.Decor("stage-fox"), Kit.Group("Balls", balls).At(0, 24));
        fox = Kit.Group("Fox", body.At(0, feetBelow)).On(540, 992 + feetBelow);
        return performer = Kit.Group("Performer", Spot(190, 30, Kit.Ink.WithAlpha(0.25f)).On(540, 1402), globe, fox);
    }

    private static SceneObject Frame()
    {
        var frame = Kit.Group("Frame");
        // The swags hang at 231, 437, 643 and 849; the tassels at 334 and 746 fall midway between
        // the first two and the last two.
        for (var i = 0; i < 4; i++)
            frame.Children.Add(Kit.Decor("stage-swag").On(231 + 206 * i, 546));
        foreach (var x in (float[])[96, 984])
        {
            var pole = Kit.Decor("stage-pole").Sized(76, 956).On(x, 930);
            pole.Image.Kind = ImageKind.Tiled;
            frame.Holding(pole, Kit.Decor("stage-pole-foot").On(x, 1412));
        }
        return frame.Holding(Kit.Decor("stage-tassel").On(334, 560), Kit.Decor("stage-tassel").On(746, 560), Kit.Halves("stage-roof-half").On(540, 370));
    }

    private SceneObject Audience()
    {
        guests = [.. Enumerable.Range(0, 5).Select(static i => i % 2 == 0 ? Kit.Decor("stage-guest-bear", 1.1f) : Kit.Decor("stage-guest-hare", 1.1f))];
        // Seats stand at 120, 330, 540, 750 and 960, with the hares 30 higher than the bears.
        // Applaud moves the guest within the seat, so a hop comes back to its place.
        var seats = guests.Select(static (guest, i) => Kit.Group("Seat", guest).On(120 + 210 * i, i % 2 == 0 ? 1590 : 1560));
        return Kit.Group("Audience", [.. seats, Area(1080, 234, Kit.Ink).On(540, 1803)]);
    }

    /// <summary>Held at its outer edge.</summary>
    private static SceneObject Curtain()
    {
        var curtain = Kit.Board("stage-curtain", CurtainShut, 930).Untouchable();
        // Pose changes only the width, so with the pivot at this edge the curtain draws back
        // outwards.
        curtain.Pivot = new Vector2(0, 0.5f);
        return curtain;
    }

    private static SceneObject Star(float x, float y, float scale) => Kit.Decor("sparkle", scale).Tinted(Kit.Pale.WithAlpha(0.8f)).On(x, y);

    private static SceneObject Spot(float width, float height, Color color) => Kit.Decor("disc").Sized(width, height).Tinted(color);

    private static SceneObject Area(float width, float height, Color color) =>
        new SceneObject("Area").Sized(width, height).With(new Image { Sprite = Sprite.Plain, Color = color, TakesPointer = false });
}
