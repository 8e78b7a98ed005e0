public sealed partial class VZ_UIPlusStepView
{
    /// <summary>
    /// SetUp fills only the slots made here, so an offer with a fourth item would show just the
    /// first three.
    /// </summary>
    private const int Slots = 3;

    public static SceneObject Template()
    {
        // The buttons below are built before the view is. Their handlers read this variable when
        // tapped, so it must be assigned before the template is returned.
        VZ_UIPlusStepView? view = null;
        var row = new SceneObject("Items") { Size = new(920, 220), Scale = new(0.94f), Components = { new RowLayout { Spacing = 18 } } };
        var moves = Kit.Picture("slot");
        // This text is fixed, while the moves granted come from
        // QZ_MoreMovePanelHelper.ADD_MOVE_STEP. Change the two together.
        moves.Children.Add([Kit.Label("+5", 104, 190).At(0, 16), Kit.Label(new TextId("UI_Common_Moves"), 32, 180).At(0, -54)]);
        row.Children.Add(moves);
        var slots = new List<VZ_UIPlusAddItem>();
        for (var i = 0; i < Slots; i++)
        {
            var icon = new SceneObject("Item") { Size = new(150), Components = { new Image { TakesPointer = false } } };
            var slot = Kit.Slot(icon, Kit.Badge(out var count));
            var item = slot.Add(new VZ_UIPlusAddItem { itemImage = icon.Image, itemCount = count });
            slots.Add(item);
            row.Children.Add(slot);
        }

        var goals = GoalsLeft.Template();
        // Also handed to the view as adsGroup, which hides it after a skipped video if no other is
        // ready.
        var video = Kit.VideoButton(LanguageEnum.UI_Button_FreeMoves, () => view!.WatchAd(), ButtonSize.MainWidth, ButtonSize.MainHeight, badge: false);
        var panel = DialogParts.Frame(640, 1560, PopupFrame.Title(new TextId("UI_Title_OutOfMoves")), () => view!.Close(),
            goals.Object.On(540, 838), Kit.Words(LanguageEnum.UI_Tip_Plus5Step, 44, 800).On(540, 992), row.On(540, 1150), video.On(540, 1390));
        view = new VZ_UIPlusStepView { adsGroup = video, AddItemList = slots, Goals = goals };
        return PopupFrame.Around(view, DialogParts.Body(Kit.SadHost().On(540, 425), panel));
    }
}
