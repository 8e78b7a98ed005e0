/// <summary>What a won level shows over its bright board: the ribbon that says so, and after the bonus the fireworks.</summary>
public static class WinLogos
{
    public const string LevelCompletePanel = "XQ_WinLogo", FinalePanel = "XQ_GlimvaleBlast";

    /// <summary>
    /// The fox head starts at 1.62, which leaves it 1.18 of this time.
    /// </summary>
    public const float FinaleTime = 2.8f;

    /// <summary>How far above the middle of the screen the ribbon lies. The coins for the moves left spring from there.</summary>
    public const float RibbonY = 20;

    /// <summary>
    /// Each letter and # needs a colour in the table that Finale passes along with these rows; the
    /// dots have none.
    /// </summary>
    private static readonly string[] foxHead =
    [
        ".oo...............oo.",
        ".ooo.............ooo.",
        ".owoo...........oowo.",
        ".owwoo.........oowwo.",
        ".owwwooooooooooowwwo.",
        ".owwooooooooooooowwo.",
        ".ooooooooooooooooooo.",
        "..ooooooooooooooooo..",
        ".oooo##ooooooo##oooo.",
        "ooooo##ooooooo##ooooo",
        "wwwooooooooooooooowww",
        ".wwwwwooooooooowwwww.",
        "..wwwwwwooooowwwwww..",
        "...wwwwww###wwwwww...",
        ".....wwwww#wwwww.....",
        ".......wwwwwww.......",
        ".........www.........",
    ];

    /// <summary>Gone within two seconds.</summary>
    public static SceneObject LevelComplete()
    {
        // The ribbon rests until the first time and has flown off by the second, which is also the
        // length of the clip.
        const float leaves = 1.75f, gone = 1.98f;
        var ribbon = Kit.Board("ribbon", 1000, 203, 1.25f).Untouchable().Named("Ribbon")
            .Holding(Kit.Label(LanguageEnum.UI_Common_PassLevel, 82, 720).Named("Words").At(0, 24));
        // The paths are the names given to ribbon and label above, so rename them together. On
        // leaving, the ribbon first dips by 20, then rises to 300 while it shrinks; the fade
        // starts only 0.1 after that rise, so the start of the flight is seen in full.
        var clip = new Clip("idle", gone)
            .Fade("", (0, 0), (0.08f, 1), (leaves + 0.1f, 1), (gone, 0))
            .ScaleX("Ribbon", (0, 0.1f), (0.2f, 1.08f), (0.32f, 0.98f), (0.42f, 1), (leaves, 1.03f), (gone, 0.5f))
            .ScaleY("Ribbon", (0, 0.5f), (0.2f, 1.1f), (0.32f, 0.96f), (0.42f, 1), (leaves, 1.03f), (gone, 0.5f))
            .Turn("Ribbon", (0, -8), (0.3f, 2.5f), (0.9f, -1.5f), (1.5f, 1.5f), (gone, -2))
            .Y("Ribbon", (0, 0), (leaves - 0.1f, 0), (leaves, -20), (gone, 300))
            // With the two chords of the fanfare.
            .Scale("Words", (0, 1), (0.38f, 1), (0.46f, 1.1f), (0.62f, 1), (0.82f, 1), (0.9f, 1.12f), (1.1f, 1));
        // Sparkles are emitted until 1.3 and live at most 0.6, so the last is gone by 1.9, before
        // the clip ends at 1.98.
        var glitter = new SceneObject("Glitter").With(new Particles
        {
            Sprites = { Kit.Art("sparkle") }, Burst = 8, Rate = 22, Duration = 1.3f, Box = new(1000, 300), Speed = (10, 60),
            StartSize = (40, 90), StartLifetime = (0.35f, 0.6f), SizeOverLife = Celebration.Twinkle,
        });
        var paper = Celebration.ConfettiBurst();
        // Caps the life of the paper at the length of the clip. Inactive emitters are included, or
        // they would keep their own lifetimes.
        foreach (var particles in paper.GetAllInChildren<Particles>(inactiveToo: true))
            particles.StartLifetime = (1.3f, gone);
        // The offset lies on the whole logo, so the clip can move the ribbon inside it and RibbonY
        // still tells where it rests.
        var logo = Kit.Group("Logo", paper, ribbon, glitter).At(0, RibbonY)
            .With(new CanvasGroup { TakesPointer = false }, new Skeleton { FadesWithGroup = true, Clips = { clip } });
        return new SceneObject { Active = false, Stretch = 0, Children = { logo } };
    }

    /// <summary>Lasts <see cref="FinaleTime"/>, or until a tap. The bangs of "Level_Win" follow these bursts.</summary>
    public static SceneObject Finale()
    {
        var colours = new Dictionary<char, Color> { ['o'] = "#FF9A2E", ['w'] = Color.White, ['#'] = Kit.Ink };
        // The blast component gets this same skeleton and sets its skin to the current language
        // when it starts. The name "Words" must match the one given to the hint's word below.
        var skeleton = LanguageArt.Figure("word-skip", "Words", new Clip("in", FinaleTime));
        // The last number of each burst is its start. They follow the bangs of the sound, so a
        // change to one side needs the same change to the other.
        var sky = Kit.Group("Sky",
            Firework.Flower(Kit.Gold, 270, 0.28f).On(290, 760),
            Firework.Flower("#7DF0F2", 260, 0.56f).On(800, 1060),
            Firework.Flower("#FF7DA0", 330, 0.84f).On(730, 600),
            Firework.Flower("#B4EC55", 250, 0.98f).On(290, 1200),
            Firework.Flower("#E29BFF", 230, 1.26f).On(250, 480),
            Firework.Figure(foxHead, colours, 38, 1.62f).On(540, 900),
            VZ_UITapToSkip.Hint(LanguageArt.Word("Words", "word-skip")));
        return VZ_UITapToSkip.Over(sky.With(skeleton, new VZ_UIGlimvalBlast { Skeleton = skeleton }));
    }
}
