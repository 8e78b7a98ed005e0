/*
 * Builds the fox's acts as inactive objects, each with a skeleton whose clips VZ_UILoadingProgress
 * plays: In, then Idle in a loop, and Out when the curtain opens. A public method puts fox and
 * props under a node named Act and writes the clips that move it; Figure then adds light, word,
 * shadow, skins and the idle clip. Clips and skins find their targets by object name, so a renamed
 * node must be renamed there too. Swinging and bobbing sit on nodes inside Act, apart from the
 * clips that move Act itself.
 */
using static VZ_UILoadingProgress;

/// <summary>The three acts that the fox plays before the closed curtain. Each brings its light and the word for loading.</summary>
public static class CurtainFigures
{
    /// <summary>
    /// Last key times of the coming and going clips. InTime equals the 0.3 at which the curtain's
    /// InCurve reaches 0.
    /// </summary>
    private const float InTime = 0.3f, OutTime = 0.2f;

    /// <summary>He springs onto a drum and waves a ticket.</summary>
    public static SceneObject Ticket()
    {
        var fox = FoxPuppet.Whole(1.15f, FoxMood.Happy, 62, 55).At(0, 232);

        // The arm is drawn once more, so that his paw lies on the ticket.
        fox.Find("Body/ArmLeft")!.Holding(Kit.Decor("ticket-star", 0.85f).Turned(140).At(-40, 235), Kit.Decor("fox-arm")).Swings(12, 0.7f);
        fox.Find("Body/ArmRight")!.Swings(-7, 0.7f);

        // A node at the soles, with the fox 232 above it, so that scaling squashes him towards the
        // drum and not about his middle. He leaves the drum after 0.14, is highest there at 130,
        // lands at 0.22, is flattest at 0.25 (0.86 high, 1.12 wide) and has his own shape again at
        // 0.3.
        var feet = new SceneObject("Feet") { Children = { fox } }.On(540, 1516);
        var act = new SceneObject("Act") { Children = { Kit.Decor("circus-drum", 1.15f).On(540, 1572), feet } };
        return Figure("Ticket", act,
            new Clip(In, InTime)
                .Y("Act", (0, -1300), (0.14f, 0))
                .Y("Feet", (0, 0), (0.14f, 130), (0.22f, 0))
                .ScaleY("Feet", (0, 1.15f), (0.2f, 1.05f), (0.25f, 0.86f), (InTime, 1))
                .ScaleX("Feet", (0, 0.9f), (0.2f, 0.96f), (0.25f, 1.12f), (InTime, 1)),
            new Clip(Out, OutTime).Y("Act", (0, 0), (0.04f, 30), (OutTime, -1300)));
    }

    /// <summary>He rides a rocket in from the left and out to the right.</summary>
    public static SceneObject Rocket()
    {
        var flame = Kit.Decor("curtain-flame", 1.1f).At(-246, 0);
        // Pinned at its right end, the flame stretches only to the left, away from the rocket.
        flame.Pivot = new(1, 0.5f);
        flame.Components.Add(new ClipPlayer
        {
            Clips = { new Clip("flicker", 0.24f, loop: true).ScaleX("", (0, 1), (0.06f, 1.25f), (0.12f, 0.9f), (0.18f, 1.15f), (0.24f, 1)) },
        });
        var fox = FoxPuppet.Whole(1, FoxMood.Laughing, 50, 60).Mirrored().At(-40, 205);
        var hat = fox.Find("Body/Head/Hat")!;
        // Shifts the hat from the place the puppet gave it, so it floats off his head. It stays a
        // child of the head and follows its movements.
        hat.Position += new Vector3(40, 150, 0);
        hat.Angle -= 20;
        hat.Bobs(22, 0.6f);

        // The tilt and the bobbing belong to Ride, while the clips move its parent Act, so neither
        // overwrites the other.
        var ride = new SceneObject("Ride") { Angle = 12, Children = { flame, Kit.Decor("curtain-rocket", 1.1f), fox } }.On(600, 1290).Bobs(18, 0.9f);
        // Both paths run along the tilt of 12 degrees, whose slope is about 0.21: he enters over
        // 1150 across and 240 up, and leaves over 1250 and 260. The small overshoot (40, 8) and
        // the step back (-30, -6) keep nearly the same slope; change the angle and these numbers
        // together.
        return Figure("Rocket", new SceneObject("Act") { Children = { ride } },
            new Clip(In, InTime).X("Act", (0, -1150), (0.2f, 40), (InTime, 0)).Y("Act", (0, -240), (0.2f, 8), (InTime, 0)),
            new Clip(Out, OutTime).X("Act", (0, 0), (0.04f, -30), (OutTime, 1250)).Y("Act", (0, 0), (0.04f, -6), (OutTime, 260)));
    }

    /// <summary>He floats up on a bunch of balloons, swinging about his paw.</summary>
    public static SceneObject Balloons()
    {
        // The offset puts his raised paw near the origin of Hanging, so that its swing turns him
        // about the paw.
        var fox = FoxPuppet.Whole(1, FoxMood.Calm, 128, 58).Turned(8).At(-222, -152);
        fox.Find("Body/LegLeft")!.Swings(10, 0.9f);
        fox.Find("Body/LegRight")!.Swings(-10, 0.9f);
        var balloons = Kit.Decor("curtain-balloons", 1.1f);
        // Pinned at the bottom centre, the bunch sways about the point where the paw holds it.
        balloons.Pivot = new(0.5f, 0);

        // Fox and balloons swing in the same time but with opposite signs, so they lean against
        // each other.
        var paw = new SceneObject("Paw") { Children = { balloons.Swings(-3, 1.8f), new SceneObject("Hanging") { Children = { fox } }.Swings(6, 1.8f) } };
        return Figure("Balloons", new SceneObject("Act") { Children = { paw.On(676, 1119).Bobs(16, 1.5f) } },
            new Clip(In, InTime).Y("Act", (0, -1350), (0.22f, 30), (InTime, 0)),
            new Clip(Out, OutTime).Y("Act", (0, 0), (0.04f, -20), (OutTime, 1650)));
    }

    /// <summary>Adds what all acts share to their clips: the light snaps on, the bunting drops and bounces, and both go with the act.</summary>
    private static SceneObject Figure(string name, SceneObject act, Clip coming, Clip going)
    {
        // The act gets a canvas above the theatre's StageOrder, while the light and the word stay
        // on the figure's LightOrder, between cloth and theatre.
        act.Components.Add(new Canvas { Order = CurtainStage.FigureOrder });
        // The skins replace the art of the node with this name. Their keys must be spelled like
        // the language that VZ_UILoadingProgress passes to SetSkin.
        var word = Kit.Decor("curtain-word_EN").Named("Word").On(540, 405);
        return new SceneObject(name)
        {
            Active = false,
            Components =
            {
                new Canvas { Order = CurtainStage.LightOrder },
                new Skeleton
                {
                    FadesWithGroup = true,
                    Skins =
                    {
                        [$"{LanguageCode.EN}"] = new() { ["Word"] = Kit.Art("curtain-word_EN") },
                        [$"{LanguageCode.ID}"] = new() { ["Word"] = Kit.Art("curtain-word_ID") },
                    },
                    Clips =
                    {
                        coming.Fade("Light", (0.1f, 0), (0.16f, 1)).Fade("Shadow", (0.15f, 0), (InTime, 1))
                            .Y("Word", (0, 520), (0.17f, -30), (0.24f, 12), (InTime, 0)),
                        new Clip(Idle, 1.6f, loop: true).Scale("Light", (0, 1), (0.8f, 1.04f), (1.6f, 1)).Y("Word", (0, 0), (0.8f, -8), (1.6f, 0)),
                        going.Fade("Light", (0, 1), (0.07f, 0)).Fade("Shadow", (0, 1), (0.05f, 0)).Y("Word", (0, 0), (OutTime, 560)),
                    },
                },
            },
            Children = { Light(), word, Shadow(), act },
        };
    }

    /// <summary>
    /// The group lets one Fade on "Light" dim rays, disc, glow and sparkles together.
    /// </summary>
    private static SceneObject Light() => new SceneObject("Light")
    {
        Components = { new CanvasGroup() },
        Children =
        {
            Kit.Decor("rays", 2.4f).Tinted("#FFC36B80").Spins(24),
            Kit.Decor("disc", 6).Tinted("#FF9D6B73"),
            Kit.Decor("glow", 4.2f).Tinted("#FFF0B8C0"),
            new SceneObject("Sparkles")
            {
                Components =
                {
                    new Particles
                    {
                        // At 8 a second and 0.6 to 1 second of life, some 5 to 8 sparkles show at
                        // once. Each grows from nothing and shrinks to nothing, so none pops in or
                        // out.
                        Sprites = { Kit.Art("sparkle") }, StartColor = "#FFF0B8", Burst = 4, Rate = 8, Loop = true, Box = new(760, 900), Speed = (0, 20),
                        StartSize = (36, 72), StartLifetime = (0.6f, 1), SizeOverLife = new() { (0, 0), (0.4f, 1), (1, 0) },
                    },
                },
            },
        },
    }.On(540, 1090);

    /// <summary>
    /// Has a canvas of its own at FigureOrder, since on the figure's LightOrder the stage floor
    /// would cover it.
    /// </summary>
    private static SceneObject Shadow()
    {
        SceneObject pool = Kit.Decor("disc").Tinted("#FFF6E470").Sized(620, 96), shade = Kit.Decor("disc").Tinted("#1E235033").Sized(380, 50);
        return new SceneObject("Shadow") { Components = { new Canvas { Order = CurtainStage.FigureOrder }, new CanvasGroup() }, Children = { pool, shade } }
            .On(540, 1660);
    }
}
