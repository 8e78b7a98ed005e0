public sealed partial class VZ_UILoadingProgress
{
    public static SceneObject Template()
    {
        // The same hole goes to the stage and to the controller, and its radius is the link
        // between them. It starts fully open.
        var hole = new RoundHole { Radius = FullRadius };
        var stage = CurtainStage.Template(hole, out var lamps);
        List<SceneObject> figures = [CurtainFigures.Ticket(), CurtainFigures.Rocket(), CurtainFigures.Balloons()];

        // Only this child is switched off while the curtain is open. The controller sits on the
        // parent, so it can still run its delays and switch the child on.
        var root = Kit.Backdrop();
        (root.Name, root.Active) = ("Curtain", false);
        // The stage goes in apart from the figures, since Reset hides only the figures.
        root.Children.Add([stage, .. figures]);
        return new SceneObject("LoadingProgress")
        {
            IsScreen = true,
            Components =
            {
                new Canvas { Layer = SortingLayer.Curtain, Order = 0 },
                new VZ_UILoadingProgress
                {
                    root = root,
                    canvasRenderer = hole,
                    image = lamps,
                    Spains = [.. figures.Select(figure => figure.Get<Skeleton>()!)],

                    // Above 0.74 the hole is larger than the screen, so closing begins there and opening hurries through the rest.
                    InCurve = new Curve { (0, 0.75f), (0.3f, 0) },
                    OutCurve = new Curve { (0, 0), (0.3f, 0.75f), (0.34f, 1) },
                },
            },
            Children = { root },
        };
    }
}
