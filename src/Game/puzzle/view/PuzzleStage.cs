/// <summary>The objects that every scene with a board has.</summary>
public static class PuzzleStage
{
    /// <summary>
    /// Serves as the length of the clip "in" and as the time of its last key, so the boards reach
    /// full alpha at 0.3, just as the clip ends. Change both together through this value.
    /// </summary>
    private const float FadeIn = 0.3f;

    /// <summary>
    /// Builds the stage and the controller that <paramref name="controller"/> makes. One cell is one unit of the world.
    /// </summary>
    public static SceneObject Build(Func<QZ_GameNerraScene, SceneObject, SceneObject, QZ_GameMain> controller)
    {
        // Made ahead of the tree because two places share it: the view holds a reference to it,
        // and it hangs under "Pans" as a child. The same goes for the canvas group below, which
        // the view keeps and "Pans" carries as a component.
        var boards = new SceneObject("BoardGroupRoot");
        var pans = new CanvasGroup();
        var view = new QZ_GameNerraScene { PanCanvsGroup = pans, BoardGroupRoot = boards };
        var selected = Kit.Picture("ring");
        (selected.Name, selected.Active, selected.Image.TakesPointer) = ("SelectBox", false, false);
        // The same object is a component of the shadow layer and the texture that the blit beside
        // it reads, so both must get this one instance.
        var cast = new Shadows { RenderLayer = QZ_NerraShadowHelper.SHADOW_LAYER_TAG, Color = Kit.Ink.WithAlpha(0.35f) };
        var shadows = new SceneObject("ShadowLayer")
        {
            Components = { new Canvas { Order = CanvasOrder.Shadows }, cast, new QZ_BlitToRenderTexture { myTex = cast } },
        };
        var top = new SceneObject("TopLayer")
        {
            Components = { new Canvas { Order = CanvasOrder.Effects } },
            Children = { new SceneObject("Back"), new SceneObject("Effects") },
        };
        var panRoot = new SceneObject("PanRoot")
        {
            Children =
            {
                new SceneObject("BoardGroup")
                {
                    // The selection box starts inactive and takes no pointer. The switch manager
                    // gets it here, and it is drawn as the sibling after "Pans".
                    Components = { view, new QZ_NerraSwitchNodeManager { SelectBox = selected } },
                    Children =
                    {
                        new SceneObject("Pans")
                        {
                            Components = { pans, new ClipPlayer { Clips = { new Clip("in", FadeIn).Fade("", (0, 0), (FadeIn, 1)) } } },
                            Children = { boards },
                        },
                        selected,
                    },
                },
            },
        };
        // The controller is made once view, top and shadows are filled, but before the canvas
        // below joins them. The callback can therefore store the references, yet can't reach the
        // canvas through them.
        var main = controller(view, top, shadows);
        // Tiles draw back, then snap together.
        (main.MergingItem, main.MergingItemDuration) = (new Curve { (0, 0), (0.3f, -0.12f), (0.65f, 0.3f), (1, 1) }, 0.22f);
        // Names matter here: the level scene looks up "OtherUI/PanRoot" in the result and
        // "BoardGroup" beneath it.
        return new SceneObject("PuzzleCanvas")
        {
            IsScreen = true,
            Components = { main },
            Children =
            {
                new SceneObject("OtherUI") { Children = { panRoot } },
                shadows,
                top,
                new SceneObject("Times") { Components = { new QZ_TimeConfiguration() } },
            },
        };
    }
}
