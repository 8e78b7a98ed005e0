public sealed partial class VZ_UIPlusStepView
{
    private const int Slots = 3;

    public static SceneObject Template()
    {
        VZ_UIPlusStepView? view = null;
        var row = new SceneObject("Items") { Size = new(920, 220), Scale = new(0.86f), Components = { new RowLayout { Spacing = 18 } } };
        var moves = Kit.Picture("slot");
        moves.Children.Add([Kit.Label("+5", 104, 190).At(0, 16), Kit.Label(TranslateManager.Instance.Translate("UI_Common_Moves"), 32, 180).At(0, -54)]);
        row.Children.Add(moves);
        var slots = new List<VZ_UIPlusAddItem>();
        for (var i = 0; i < Slots; i++)
        {
            var image = new Image { TakesPointer = false };
            var count = Kit.Label("", 40, 70);
            var badge = Kit.Picture("badge").At(70, -70);
            badge.Children.Add(count.At(0, 2));
            var item = new VZ_UIPlusAddItem { itemImage = image, itemCount = count.Get<Text>()! };
            var slot = Kit.Picture("slot");
            slot.Components.Add(item);
            slot.Children.Add([new SceneObject("Item") { Size = new(150), Position = new(0, 8, 0), Components = { image } }, badge]);
            slots.Add(item);
            row.Children.Add(slot);
        }

        var video = Kit.VideoButton(LanguageEnum.UI_Button_FreeMoves, () => view!.WatchAd(), 640, 160).At(0, -226);
        var fox = Kit.Picture("host-fox-sad", 1.18f).At(0, 420);
        fox.Get<Image>()!.TakesPointer = false;
        var panel = PopupFrame.Panel(920, 700, PopupFrame.Title(TranslateManager.Instance.Translate("UI_Title_OutOfMoves")), () => view!.Close(),
            Kit.Words(LanguageEnum.UI_Tip_Plus5Step, 44, 780).At(0, 196), Kit.Board("inset", 840, 244).At(0, 20), row.At(0, 24), video);
        view = new VZ_UIPlusStepView { adsGroup = video, AddItemList = slots };
        return PopupFrame.Around(view, new SceneObject("Body") { Children = { fox, panel.At(0, -130) } });
    }
}
