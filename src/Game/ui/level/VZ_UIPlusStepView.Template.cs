public sealed partial class VZ_UIPlusStepView
{
    private const int Slots = 3;

    public static SceneObject Template()
    {
        VZ_UIPlusStepView? view = null;
        var row = new SceneObject("Items") { Size = new(920, 220), Scale = new(0.86f), Components = { new RowLayout { Spacing = 18 } } };
        var moves = Kit.Picture("slot");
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

        var video = Kit.VideoButton(LanguageEnum.UI_Button_FreeMoves, () => view!.WatchAd(), 640, 160).At(0, -226);
        var panel = PopupFrame.Panel(920, 700, PopupFrame.Title(new TextId("UI_Title_OutOfMoves")), () => view!.Close(),
            Kit.Words(LanguageEnum.UI_Tip_Plus5Step, 44, 780).At(0, 196), Kit.Board("inset", 840, 244).At(0, 20), row.At(0, 24), video);
        view = new VZ_UIPlusStepView { adsGroup = video, AddItemList = slots };
        return PopupFrame.Around(view, new SceneObject("Body") { Children = { Kit.SadHost().At(0, 420), panel.At(0, -130) } });
    }
}
