public abstract partial class LevelGiftView
{
    private const float RowHeight = 244, CardHeight = 276, NoticeHeight = 80;

    private static readonly Vector2 upperEdge = new(0.5f, 1);

    private SceneObject sheet = null!, panel = null!, card = null!, foot = null!;

    /// <summary>The popup with room for one row of rewards. All parts are placed on the screen.</summary>
    /// <param name="rowY">The middle of the first row.</param>
    /// <param name="head">Rises from behind the ribbon.</param>
    /// <param name="buttons">Move down for a second row.</param>
    protected SceneObject Build(float top, float height, float rowY, SceneObject head, SceneObject buttons, params ReadOnlySpan<SceneObject> parts)
    {
        var catalogue = RewardItems.Template();
        (rewardItems, line1, line2, foot) = (catalogue.Get<RewardItems>()!, Row().On(540, rowY), Row().On(540, rowY + RowHeight), buttons);
        card = Kit.Board("card", 820, CardHeight).On(540, rowY - 2);
        sheet = StoreKit.Popup(top, height, PopupFrame.Title(LanguageEnum.UI_Title_LevelGift), Close, [card, line1, line2, foot, catalogue, .. parts]);
        panel = sheet.Child(0);

        // Both grow downwards, and ribbon and cross stay on the upper edge.
        foreach (var part in panel.Children)
            (part.AnchorMin, part.AnchorMax, part.AnchoredPosition) = (upperEdge, upperEdge, part.AnchoredPosition - new Vector2(0, height / 2));
        panel.MovePivot(upperEdge);
        card.MovePivot(upperEdge);
        return PopupFrame.Around(this, Kit.Group("Gift", sheet.WithTop(head)));

        static SceneObject Row() => new SceneObject("Row").Sized(820, 220).With(new RowLayout { Spacing = 38 });
    }

    /// <summary>Moves the panel's foot, and keeps the whole where it was on the screen.</summary>
    protected void Lengthen(float by)
    {
        panel.Size += new Vector2(0, by);
        sheet.Position += new Vector3(0, by / 2, 0);
    }

    private void MakeRoomForSecondRow()
    {
        Lengthen(RowHeight);
        card.Size += new Vector2(0, RowHeight);
        foot.Position -= new Vector3(0, RowHeight, 0);
    }

    private void AddCashNotice()
    {
        Lengthen(NoticeHeight);
        foot.Position -= new Vector3(0, NoticeHeight, 0);
        sheet.Children.Add(CashKit.PrizeNotice().At(0, card.Position.Y - card.Size.Y - NoticeHeight / 2 - 8));
    }
}
