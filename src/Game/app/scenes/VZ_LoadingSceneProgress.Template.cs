public sealed partial class VZ_LoadingSceneProgress
{
    /// <summary>
    /// Apart exceeds the 544 width of a half, so an open half lies wholly clear of its shut place.
    /// </summary>
    private const float Slide = 0.35f, Apart = 560;

    public static SceneObject Template()
    {
        // OpenProgress and CloseProgress set the bools that start the two slides. In takes Left
        // from -560 to 0 while the sign grows from 0 to 1, and Out runs the same way back. The
        // event at the end of each slide carries the name under which HandleCreated registers its
        // handler, so the two must stay equal.
        var animator = new Animator
        {
            Bools = { In, Out },
            States =
            {
                Sliding("open", 0, 1, 1),
                Sliding(In, Slide, 1, 0).At(Slide, nameof(InComplete)),
                Sliding(Out, Slide, 0, 1).At(Slide, nameof(OutComplete)),
            },
            Transitions = { new(null, In) { When = In }, new(null, Out) { When = Out } },
        };
        var wheel = Kit.Waiting().At(0, 90);
        var sign = new SceneObject("Sign") { Children = { wheel, LoadingScreen.Plaque(out var caption).At(0, -110) } };
        var root = Kit.Backdrop();
        // Only this child is switched off; the view sits on the parent and can switch it on in
        // OpenProgress.
        root.Active = false;
        root.Components.Add(animator);
        // The clips address these children by the names Left, Right and Sign.
        root.Children.Add([Half("Left", -1), Half("Right", 1), sign]);
        return new SceneObject("LoadingSceneProgress")
        {
            IsScreen = true,
            Components =
            {
                new Canvas { Layer = SortingLayer.Curtain },
                new VZ_LoadingSceneProgress { root = root, loading = caption, progress = wheel, animator = animator },
            },
            Children = { root },
        };
    }

    /// <summary>
    /// Measured from its centre, the left half spans -542 to 2 and the right one -2 to 542, so they
    /// overlap by 4 units in the middle.
    /// </summary>
    private static SceneObject Half(string name, int side) => new(name)
    {
        Position = new(side * 270, 0, 0),
        Size = new(544, 1920),
        Components = { new Image { Sprite = Kit.Art("curtain-cloth") } },
    };

    /// <summary>From and to are 1 for open and 0 for shut.</summary>
    private static Clip Sliding(string name, float length, float from, float to) => new Clip(name, length)
        .X("Left", (0, -Apart * from), (length, -Apart * to))
        .X("Right", (0, Apart * from), (length, Apart * to))
        .Scale("Sign", (0, 1 - from), (length, 1 - to));
}
