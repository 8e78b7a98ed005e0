namespace StandIns;

/// <summary>What the stand-ins show. It lies in front of everything, survives scenes, and carries a badge that says what it is.</summary>
public static class StandInScreen
{
    public const string SheetName = "StandInSheet", StripName = "StandInStrip";

    private const float Width = 900, StripY = 84, StripSlides = 0.3f;

    private static readonly PerHost<SceneObject?> canvas = new();

    /// <summary>The parent of all that a stand-in shows.</summary>
    public static SceneObject Canvas
    {
        get
        {
            if (canvas.Value.IsAlive())
                return canvas.Value;
            var made = new SceneObject("StandIns")
            {
                IsScreen = true, Components = { new Canvas { Layer = SortingLayer.Overlay, Order = CanvasOrder.StandIns } },
            };
            Host.Current.Scenes.Keep(Host.Current.Scenes.Add(made));
            return canvas.Value = made;
        }
    }

    public static SceneObject Badge() =>
        Kit.Board("standin-badge", 420, 100).Untouchable().Holding(Kit.Words(new TextId("StandIn_Badge"), 48, 250).Tinted(Kit.Ink).At(58, 4));

    /// <summary>A question with its answers side by side.</summary>
    /// <param name="notice">A smaller line below the text.</param>
    /// <param name="icon">A sprite beside the text.</param>
    public static StandInSheet Sheet(string title, string text, IReadOnlyList<SheetButton> buttons, TextId? notice = null, string? icon = null)
    {
        StandInSheet? sheet = null;
        var height = notice == null ? 720f : 850;
        var top = height / 2;
        var card = Kit.Board("card", 760, 220).At(0, top - 378).Holding(icon == null
            ? [Kit.Words(text, 46, 680, 180)]
            : [Kit.Decor(icon).Sized(140, 140).At(-270, 0), Kit.Words(text, 46, 520, 180, TextAlign.Left).At(90, 0)]);
        var content = Kit.Group("Content", Kit.Words(title, 60, 760).At(0, top - 190), card);
        if (notice is { } id)
            content.Children.Add(Kit.Words(id, TextSize.Small, 700, 110).At(0, top - 570));
        foreach (var (index, (caption, chosen, color)) in buttons.Index())
            content.Children.Add(Kit.WideButton(color, caption, () => sheet!.Close(chosen), 360).At((index - (buttons.Count - 1) / 2f) * 400, 134 - top));
        return sheet = Sheet(height, content);
    }

    /// <summary>A sheet with a content of its own, which is placed from the panel's middle.</summary>
    public static StandInSheet Sheet(float height, SceneObject content)
    {
        var top = height / 2;
        var body = Kit.Board("panel", Width, height).Holding(content);
        for (var i = 0; i < 4; i++)
            body.Children.Add(Kit.Decor("stage-swag").At((i - 1.5f) * 206, top - 62));
        body.Holding(
            Kit.Decor("stage-tassel").At(-412, top - 76), Kit.Decor("stage-tassel").At(412, top - 76),
            Kit.Board("stage-rod", 980, 66, 1.5f).At(0, top - 6), Badge().Turned(3).At(0, top + 6));
        var sheet = new StandInSheet { Body = body };
        Canvas.Children.Add(Kit.Backdrop().Named(SheetName).With(new CanvasGroup(), sheet).Holding(body));
        return sheet;
    }

    /// <summary>A line at the top that blocks nothing. It stays until it is handed to <see cref="Remove"/>.</summary>
    public static SceneObject Strip(string text)
    {
        var strip = Kit.Board("plaque", 1040, 112).Untouchable().Named(StripName).On(540, -StripY)
            .With(new Canvas { Order = CanvasOrder.StandIns + 1 })
            .Holding(Badge().Scaled(0.56f).At(-378, 0), Kit.Label(text, 34, 730).At(126, 2));
        Canvas.Children.Add(strip);
        strip.LocalMoveYTo(strip.Position.Y - 2 * StripY, StripSlides).Ease(Ease.OutBack).LinkTo(strip);
        return strip;
    }

    /// <summary>Slides a strip away; one that is gone, or none, is ignored.</summary>
    public static void Remove(SceneObject? strip)
    {
        if (strip.IsAlive())
            strip.LocalMoveYTo(strip.Position.Y + 2 * StripY, StripSlides).LinkTo(strip).OnComplete(strip.Destroy);
    }
}
