public sealed partial class LevelGiftIcon
{
    /// <summary>
    /// The first names the part that the clips move, the second the event that the opening clip
    /// fires; clips and tree have to use the same strings.
    /// </summary>
    private const string Box = "Box", Burst = "Burst";

    public static SceneObject Template()
    {
        SceneObject level = Kit.Label(LanguageEnum.UI_Common_Level, 28, 136), open = Kit.Label(LanguageEnum.UI_Common_OPEN, 28, 136);
        // Opening ends with the box at scale 0, and Opened holds 0 until 0.7 seconds before it
        // grows back, so the two join without a jump. The looping clips begin and end in the same
        // pose for the same reason.
        var figure = new Skeleton
        {
            FadesWithGroup = true,
            Clips =
            {
                new Clip(Waiting, 3, loop: true).Scale(Box, (0, 1), (1.5f, 1.05f), (3, 1)),
                new Clip(Ready, 1.5f, loop: true)
                    .Y(Box, (0, 0), (0.12f, 0), (0.34f, 24), (0.56f, 0), (1.5f, 0))
                    .ScaleY(Box, (0, 1), (0.12f, 0.88f), (0.26f, 1.08f), (0.54f, 1), (0.62f, 0.9f), (0.78f, 1), (1.5f, 1))
                    .Turn(Box, (0, 0), (0.2f, 0), (0.32f, 8), (0.44f, -8), (0.56f, 0), (1.5f, 0)),
                new Clip(Opening, 0.55f)
                    .Scale(Box, (0, 1), (0.4f, 1.45f), (0.55f, 0))
                    .Turn(Box, (0, 0), (0.1f, 10), (0.2f, -10), (0.3f, 10), (0.4f, 0))
                    .At(0.4f, Burst),
                new Clip(Opened, 1.2f).Scale(Box, (0, 0), (0.7f, 0), (1, 1.15f), (1.2f, 1)),
            },
        };
        // Waits for the event at 0.4 seconds, when the box is at its largest, 1.45, and about to
        // shrink away.
        var confetti = new Particles
        {
            Sprites = { Kit.Art("confetti-curl"), Kit.Art("confetti-scrap"), Kit.Art("confetti-slip") }, StartColor = Kit.Gold, PlaysOnShow = false,
            Burst = 22, Speed = (300, 700), Drag = 2.5f, Gravity = new(0, -500), StartSize = (22, 38), Spin = (-300, 300), StartLifetime = (0.6f, 1),
        };
        figure.Events[Burst] = confetti.Play;
        // Both plates start hidden, until InitView picks one.
        var icon = new LevelGiftIcon
        {
            iconAnimation = figure, levelTxt = level.Get<TextLocalization>()!, displayNode = MapIcon.Plate(level, 160).Hidden(),
            claimNode = Kit.Group("Claim", MapIcon.Plate(open, 160), Kit.Decor("dot").At(52, 50)).Hidden(),
        };
        var art = Kit.Group("Figure", Kit.Decor("icon-gift", 1.2f).Named(Box)).With(figure);
        // The clear image gives the icon a pressable area of 150 by 190, whatever the box is
        // doing.
        var root = new SceneObject("LevelGiftIcon") { Size = new(150, 190) }.With(icon, new Image { Sprite = Sprite.Plain, Color = Color.Clear });
        return Kit.Press(root.Holding(art, icon.displayNode, icon.claimNode, new SceneObject("Confetti").With(confetti)), icon.OnIconClicked);
    }
}
