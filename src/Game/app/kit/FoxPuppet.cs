public enum FoxMood { Calm, Happy, Laughing }

/// <summary>The host of the fair as a jointed figure. He breathes, wags and blinks by himself; each part turns about its joint.</summary>
public static class FoxPuppet
{
    private const float BlinkInterval = 3;

    /// <summary>
    /// Placed by the middle of his body. His parts are "Body/ArmLeft", "ArmRight", "LegLeft", "LegRight", "Tail" and "Head", left and
    /// right as seen on the screen.
    /// </summary>
    /// <param name="leftArm">Degrees outwards from straight up.</param>
    public static SceneObject Whole(float scale = 1, FoxMood mood = FoxMood.Happy, float leftArm = 140, float rightArm = 140)
    {
        var body = Kit.Group("Body",
            Jointed(Kit.Decor("fox-tail"), -105, -61).Named("Tail").At(50, -70).Swings(8, 1.6f),
            Kit.Decor("fox-leg").Named("LegLeft").Mirrored().At(-44, -80),
            Kit.Decor("fox-leg").Named("LegRight").At(44, -80),
            Kit.Decor("fox-arm").Named("ArmLeft").Mirrored().Turned(leftArm).At(-62, 50),
            Kit.Decor("fox-arm").Named("ArmRight").Turned(-rightArm).At(62, 50),
            Kit.Decor("fox-body"),
            Jointed(Face(mood), 0, -160).At(0, 100).Swings(1.5f, 4));

        // He rises as he stretches, so that his feet stay where they are.
        body.Plays(new Clip("breathe", 2, loop: true).ScaleY("", (0, 1), (1, 1.02f), (2, 1)).Y("", (0, 0), (1, 4), (2, 0)));
        return Kit.Group("Fox", body).Scaled(scale);
    }

    /// <summary>Placed by its middle. Its parts are "Head/Eyes", "Mouth" and "Hat".</summary>
    public static SceneObject Head(float scale = 1, FoxMood mood = FoxMood.Happy) => Kit.Group("Fox", Face(mood)).Scaled(scale);

    /// <summary>Two paws on the edge over which he peeks.</summary>
    public static SceneObject Paws(float scale = 1) =>
        Kit.Group("Paws", Kit.Decor("fox-paw").At(-128, 0), Kit.Decor("fox-paw").Mirrored().At(128, 0)).Scaled(scale);

    private static SceneObject Face(FoxMood mood)
    {
        var eyes = (mood == FoxMood.Laughing ? Kit.Decor("fox-eyes-shut") : Kit.Decor("fox-eyes").Plays(Blink())).Named("Eyes");
        var mouth = (mood == FoxMood.Calm ? Kit.Decor("fox-mouth-shut") : Kit.Decor("fox-mouth-open")).Named("Mouth");
        return Kit.Decor("fox-head").Named("Head").Holding(eyes.At(0, -35), mouth.At(0, -114), Kit.Decor("fox-hat").Named("Hat").At(0, 108));
    }

    private static Clip Blink() =>
        new Clip("blink", BlinkInterval, loop: true).Picture("", (0, Kit.Art("fox-eyes")), (BlinkInterval - 0.14f, Kit.Art("fox-eyes-shut")));

    /// <summary>Lets a part turn about a point, given from its middle, and be placed by that point.</summary>
    private static SceneObject Jointed(SceneObject part, float x, float y)
    {
        part.Pivot += new Vector2(x, y) / part.Size;
        return part;
    }
}
