public sealed partial class VZ_UIShareView
{
    /// <summary>
    /// Goes to the popup frame and into each vertical position below, so changing it moves the
    /// frame and its content together.
    /// </summary>
    private const float Top = 580;

    public static SceneObject Template()
    {
        // Created ahead of the groups because two owners need the same objects: the groups place
        // them on the panel, and the view writes into their texts.
        SceneObject info = Kit.Words("", 44, 820), name = Kit.Words("", 40, 300), theirs = Kit.Words("", 44, 300), mine = Kit.Words("", 44, 300);
        SceneObject self = Kit.Decor("share-portrait"), friend = Kit.Decor("share-portrait");
        var record = new SceneObject("Record")
        {
            Children =
            {
                StoreKit.Shine(520, Kit.Gold).On(540, Top + 360), Kit.Decor("icon-rush", 2.2f).Swings(3, 3).On(540, Top + 360),
                StoreKit.Sparkles((-170, 70), (180, 20)).On(540, Top + 360),
            },
        };
        // Starts inactive while the record group starts active; the set-up methods of the view
        // then switch both.
        var duel = new SceneObject("Friend")
        {
            Active = false,
            Children =
            {
                Portrait("slot-picked", self).On(300, Top + 306), Kit.Decor("icon-rush", 1.4f).On(540, Top + 312), Portrait("slot", friend).On(780, Top + 306),
                Kit.Words(new TextId("UI_Share_You"), 40, 300).On(300, Top + 452), mine.On(300, Top + 500), name.On(780, Top + 452), theirs.On(780, Top + 500),
            },
        };
        var view = new VZ_UIShareView
        {
            levelInfo = info.Text, friendName = name.Text, friendScore = theirs.Text, selfScore = mine.Text,
            friendImage = friend.Image, selfImage = self.Image, defaultSprite = Kit.Art("share-portrait"),
            recordGroup = record, friendGroup = duel,
        };
        // Name and score of the friend come in as data, so tags inside them are not to be read as
        // formatting.
        view.friendName.ReadsTags = view.friendScore.ReadsTags = false;
        // The buttons can only be added now: their handlers are methods of the view, and the view
        // requires both groups when it is built.
        record.Children.Add(ShareButton(view.ShareNewRecord));
        duel.Children.Add(ShareButton(view.ShareDefeatFriend));
        var title = PopupFrame.Title(new TextId("UI_Title_Share"));
        return PopupFrame.Around(view, StoreKit.Popup(Top, 760, title, view.Close, record, duel, info.On(540, Top + 146)));
    }

    /// <summary>
    /// Both groups place their button on the same spot, which works because the set-up methods
    /// activate just one group.
    /// </summary>
    private static SceneObject ShareButton(Action click) =>
        Kit.WideButton(Kit.ButtonColor.Orange, Kit.Label(new TextId("UI_Title_Share"), 52, 360), click, 460, 120).On(540, Top + 630);

    /// <summary>
    /// The face becomes a child of the frame, so placing the returned slot moves both.
    /// </summary>
    private static SceneObject Portrait(string frame, SceneObject face)
    {
        var slot = Kit.Decor(frame);
        slot.Children.Add(face.At(0, 4));
        return slot;
    }
}
