/// <summary>The body that most offers share: a window with the goods on the left and words on the right, and one button below.</summary>
public static class OfferPanel
{
    private const float Height = 780, HeightWithPrice = 860;
    private const float PictureX = -190;

    /// <summary>The middle of the words, from the middle of the window.</summary>
    public const float WordsX = 200;

    /// <param name="picture">Stands in the middle of the shine.</param>
    /// <param name="beside">Placed from the middle of the window.</param>
    public static SceneObject Free(SceneObject title, Action close, SceneObject button, SceneObject picture, params ReadOnlySpan<SceneObject> beside) =>
        Body(Height, title, close, button, picture, beside);

    /// <summary>The same for something with a price, with the line that says that nothing is charged.</summary>
    public static SceneObject Priced(SceneObject title, Action close, SceneObject button, SceneObject picture, params ReadOnlySpan<SceneObject> beside)
    {
        var body = Body(HeightWithPrice, title, close, button, picture, beside);
        body.Children.Add(StoreKit.Notice(new TextId("StandIn_Store")).On(540, (1920 + HeightWithPrice) / 2 - 102));
        return body;
    }

    /// <summary>A white sentence in the right half of the window.</summary>
    public static SceneObject Sentence(SceneObject label)
    {
        label.Text.Wrap = true;
        label.Size = new(340, 300);
        return label.At(WordsX, 4);
    }

    private static SceneObject Body(float height, SceneObject title, Action close, SceneObject button, SceneObject picture, ReadOnlySpan<SceneObject> beside)
    {
        var top = (1920 - height) / 2;
        var well = new SceneObject("Well") { Size = new(774, 340), Components = { new ClipArea() }, Children = { StoreKit.Shine(900).At(PictureX, 0) } };
        var window = Kit.Board("slot", 820, 400);
        var stage = Kit.Group("Picture", picture, StoreKit.Sparkles((-124, 96), (132, 60)));
        window.Children.Add([well.At(0, 4), stage.At(PictureX, 4), .. beside]);
        return StoreKit.Popup(top, height, title, close, window.On(540, top + 320), button.On(540, top + 636));
    }
}
