/// <summary>Takes all input while the cash-out service is asked, also from panels that open meanwhile.</summary>
public sealed class BlockingOverlay : Component
{
    public const string Panel = "XQ_Blocking";

    public static SceneObject Template()
    {
        // An answer that comes at once must not make the screen flash.
        var appear = new Clip("in", 0.45f).Fade("Shown", (0, 0), (0.2f, 0), (0.45f, 1));
        var dim = Kit.Backdrop().Tinted(Kit.Ink.WithAlpha(0.45f));
        var shown = new SceneObject("Shown") { Stretch = 0 }.With(new CanvasGroup()).Holding(dim, Kit.Waiting());
        return Kit.Backdrop().Hidden()
            .With(new BlockingOverlay(), new Canvas { Layer = SortingLayer.PopUpMenu, Order = CanvasOrder.Blocking }, new ClipPlayer { Clips = { appear } })
            .Holding(shown);
    }

    protected override void HandleEnabled() => Host.Current.Input.HoldBack(this);

    protected override void HandleDisabled() => Host.Current.Input.FreeBack(this);
}
