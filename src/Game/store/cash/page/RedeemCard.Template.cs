public abstract partial class RedeemCard
{
    /// <summary>
    /// The card's height of 310 is also counted on by the cash page, whose CELL_SIZE is this plus
    /// the gap between cards.
    /// </summary>
    protected const float NameSize = 34, NameWidth = 360;

    /// <summary>
    /// The left edge that worth and name share. Each is centred half its width further right: -112
    /// + 270 = 158 for worth, -112 + 180 = 68 for the name.
    /// </summary>
    private const float TextLeft = -112, SoldOutAlpha = 0.45f;

    /// <summary>
    /// Set in Build and used by ShowSoldOut, so a card must be built before SetUp runs.
    /// </summary>
    private SceneObject band = null!;
    private ButtonFace face = null!;

    /// <param name="forCoins">Whether the price has a coin before it.</param>
    protected SceneObject Build(SceneObject picture, SceneObject name, bool forCoins, Action redeem)
    {
        SceneObject worth = Kit.Label("", 68, 540, TextAlign.Left), price = Kit.Label("", 58, 400), stock = Sized(Kit.Words("", NameSize, 0));
        (_Icon, Worth, Des, Stock, Price) = (picture.Image, worth.Text, name.Get<TextLocalization>()!, stock.Text, price.Text);
        name.Text.Align = TextAlign.Left;
        // Aligned to the right, so a longer stock number pushes the words to the left.
        var left = Kit.Group("Left", Sized(Kit.Words(new TextId("UI_Redeem_Left"), NameSize, 0)), stock).Sized(200, 44)
            .With(new RowLayout { Spacing = 8, Align = new(1, 0.5f) });
        band = Kit.Board("payout-band", 300, 70).Holding(Kit.Label(new TextId("UI_Redeem_SoldOut"), 40, 220).At(0, 2)).Turned(12);

        // With a coin before it, the price moves 40 to the right to make room.
        var caption = Kit.Group("Price", price.At(forCoins ? 40 : 0, 0));
        if (forCoins)
            caption.Holding(Kit.Decor("icon-coin", 0.66f).At(-200, 0));
        // A prize that is sold out still answers a tap, with the reason, so its button only looks off.
        var button = Kit.WideButton(Kit.ButtonColor.Green, caption, redeem, 548, 112).Named("Redeem");
        face = button.Get<ButtonFace>()!;

        // The card attaches itself here, which lets the page find it on the cell through Get.
        return Kit.Board("card", 920, 310).With(this).Holding(
            Kit.Board("slot", 296, 274).Holding(picture.At(0, 6), band.At(0, 0)).At(-292, 0),
            worth.At(TextLeft + 270, 92), name.At(TextLeft + NameWidth / 2, 20), left.At(330, 20), button.At(160, -80));

        static SceneObject Sized(SceneObject words)
        {
            // Without wrapping, the width follows the words, and the row can set them side by
            // side.
            words.Text.Wrap = false;
            return words.With(new FitContent { Height = false });
        }
    }

    /// <summary>
    /// Sets all three values both ways, so a cell that is used again for a prize in stock loses its
    /// sold-out look.
    /// </summary>
    private void ShowSoldOut(bool isSoldOut) => (band.Active, face.LooksOff, _Icon.Alpha) = (isSoldOut, isSoldOut, isSoldOut ? SoldOutAlpha : 1);
}
