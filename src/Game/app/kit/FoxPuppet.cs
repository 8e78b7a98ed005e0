/// <summary>
/// The host of the fair, in parts that a clip can move by name: Body, ArmLeft, ArmRight, LegLeft, LegRight, Tail, Head, Hat and
/// Mouth. Left is the left of the screen. He breathes, wags and blinks by himself, and takes no pointer.
/// </summary>
public static class FoxPuppet
{
    /// <summary>From the middle of the head down to the neck, about which it nods.</summary>
    private const float Neck = 160;

    private static readonly Clip breathe = new Clip("breathe", 2, loop: true)
        .ScaleY("", (0, 1), (1, 1.02f), (2, 1))
        .Turn("Tail", (0, 0), (0.25f, 8), (0.75f, -8), (1.25f, 8), (1.75f, -8), (2, 0));

    /// <summary>The whole fox, placed by the middle of his body.</summary>
    /// <param name="leftArm">Degrees outwards from straight up, like the right one.</param>
    public static SceneObject Whole(float scale = 1, FoxMood mood = FoxMood.Calm, float leftArm = 150, float rightArm = 150)
    {
        var tail = Part("Tail", "fox-tail");
        tail.Pivot = new Vector2(0.5f) + new Vector2(-105, -61) / new Vector2(230, 222);
        var body = new SceneObject("Body")
        {
            Components = { new ClipPlayer { Clips = { breathe } } },
            Children =
            {
                tail.At(50, -70),
                Limb("LegLeft", "fox-leg", -1, 0).At(-44, -80), Limb("LegRight", "fox-leg", 1, 0).At(44, -80),
                Limb("ArmLeft", "fox-arm", -1, leftArm).At(-62, 50), Limb("ArmRight", "fox-arm", 1, rightArm).At(62, 50),
                Part("Vest", "fox-body"),
                Face(mood, headphones: false).At(0, 260 - Neck),
            },
        };
        return new SceneObject("Fox") { Scale = new(scale), Children = { body } };
    }

    /// <summary>For a fox who stands behind something, over which only the tip of his tail would show.</summary>
    public static SceneObject WithoutTail(this SceneObject fox)
    {
        fox.Find("Body/Tail")!.Active = false;
        return fox;
    }

    /// <summary>The head alone, placed by its middle.</summary>
    public static SceneObject Head(float scale = 1, FoxMood mood = FoxMood.Calm, bool headphones = false) =>
        new("Fox") { Scale = new(scale), Children = { Face(mood, headphones).At(0, -Neck) } };

    /// <summary>Two paws that hold on to an edge, for a head that peeks over it.</summary>
    public static SceneObject Paws(float scale = 1) =>
        new("Paws") { Scale = new(scale), Children = { Part("PawLeft", "fox-paw").At(-140, 0), Part("PawRight", "fox-paw").At(140, 0) } };

    /// <summary>He throws his hat, to stand behind the ribbon of a reward.</summary>
    public static SceneObject Cheering() => Whole(0.85f, FoxMood.Laughing, 62, 62).WithoutTail().Plays(new Clip("cheer", 1.6f, loop: true)
        .Y("Hat", (0, 0), (0.2f, 0), (0.7f, 170), (1.2f, 0)).Turn("Hat", (0.2f, 0), (0.7f, -18), (1.2f, 0))
        .Turn("ArmLeft", (0, 10), (0.3f, -16), (0.8f, 6), (1.2f, -8), (1.6f, 10)).Turn("ArmRight", (0, -10), (0.3f, 16), (0.8f, -6), (1.2f, 8), (1.6f, -10)));

    private static SceneObject Face(FoxMood mood, bool headphones)
    {
        var eyes = Part("Eyes", mood == FoxMood.Laughing ? "fox-eyes-shut" : "fox-eyes");
        if (mood != FoxMood.Laughing)
            eyes.Components.Add(new ClipPlayer
            {
                Clips = { new Clip("blink", 3, loop: true).Picture("", (0, Kit.Art("fox-eyes")), (2.85f, Kit.Art("fox-eyes-shut"))) },
            });
        var head = Part("Head", "fox-head");
        head.Pivot = new(0.5f, 0.5f - Neck / 336);
        head.Children.Add(
        [
            eyes.At(0, -35),
            Part("Mouth", mood == FoxMood.Calm ? "fox-mouth-shut" : "fox-mouth-open").At(0, -114),
            headphones ? Part("Headphones", "fox-headphones").At(0, 20) : Part("Hat", "fox-hat").At(0, 108),
        ]);
        return head;
    }

    private static SceneObject Limb(string name, string sprite, int side, float degrees)
    {
        var limb = Part(name, sprite);
        (limb.Scale, limb.Angle) = (new(side, 1, 1), -side * degrees);
        return limb;
    }

    private static SceneObject Part(string name, string sprite) => Kit.Decor(sprite).Named(name);
}
