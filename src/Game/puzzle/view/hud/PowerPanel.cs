/// <summary>
/// Shown while a power is armed: a dim behind the board, and a card over the upper bar that says what the power does. Neither takes the
/// pointer, so that a tap beside the board lays the power down.
/// </summary>
public sealed class PowerPanel : Component
{
    private const float ComesIn = 0.2f;

    /// <summary>By power.</summary>
    private static readonly TextId[] descriptions = [LanguageEnum.ItemDesc_4, LanguageEnum.ItemDesc_5, LanguageEnum.ItemDesc_6];

    public required SceneObject Card { get; init; }
    public required Image Icon { get; init; }
    public required Text Description { get; init; }

    /// <summary>Brings the card. A lesson does without, since it has words of its own.</summary>
    public void Explain(EPowerType power)
    {
        if (descriptions.Length <= (int)power)
            return;
        Icon.Sprite = VZ_GameItemManager.Instance.GetItemSprite(VZ_UserItem.PowerIds[(int)power]);
        Description.Value = descriptions[(int)power].Translate();
        Card.Active = true;
    }

    public static SceneObject Template()
    {
        var dim = new SceneObject("Dim").Sized(1080, 1920)
            .With(new Image { Sprite = Sprite.Plain, Color = Kit.Ink.WithAlpha(0.6f), TakesPointer = false }, new Canvas { Order = CanvasOrder.PowerDim });
        SceneObject icon = Kit.Decor("power-hammer", 1.3f).Swings(6, 1.6f), words = Kit.Words("", 50, 700, 200, TextAlign.Left);
        var card = Kit.Board("panel", 1044, 292).Named("Card").Untouchable().Hidden().On(540, 270)
            .Holding(Kit.Decor("slot").At(-372, 6).Holding(icon.At(0, 6)), words.At(116, 8))
            .Plays(new Clip("in", 0.3f).Y("", (0, 70), (0.18f, -8), (0.3f, 0)));
        return new SceneObject().Holding(dim, card)
            .With(new PowerPanel { Card = card, Icon = icon.Image, Description = words.Text }, new CanvasGroup())
            .Plays(new Clip("in", ComesIn).Fade("", (0, 0), (ComesIn, 1)));
    }
}
