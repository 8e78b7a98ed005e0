public sealed partial class VZ_UIGiftPackageView
{
    public static SceneObject Template()
    {
        // The opening lasts half a second beyond the burst, which leaves time for the goods to
        // grow and the hint to appear.
        const float shown = GiftBox.BurstsAt + 0.5f;
        // Four slots are the most a package can show. The diamond is a filler: Setup replaces the
        // picture and count of the slots it uses.
        List<RewardItem> slots = [.. Enumerable.Repeat(VZ_UserItem.diamondId, 4).Select(RewardItem.InSlot)];
        var row = new SceneObject("Rewards") { Components = { new RowLayout { Spacing = 38 } }, Children = { slots.Select(static slot => slot.Object) } };
        var hint = Kit.Label(new TextId("UI_Common_TapToGoOn"), 48, 800);
        var animation = new VZ_UIGiftAnimation();
        // The row grows from 0 at the burst to 1.12, then settles at 1 when the clip ends.
        // EndPlaying fires at that moment, and Show's routine waits for it before it allows a tap.
        // The close clip swells to 1.06 and shrinks to 0 within 0.35 seconds.
        var animator = new Animator
        {
            States =
            {
                new Clip("open", shown).Scale(row.Name, (GiftBox.BurstsAt, 0), (shown - 0.2f, 1.12f), (shown, 1))
                    .Fade(hint.Name, (shown - 0.2f, 0), (shown, 1))
                    .At(shown, nameof(animation.EndPlaying)),
                new Clip("close", 0.35f).Scale("", (0, 1), (0.1f, 1.06f), (0.35f, 0)),
            },
            Transitions = { new Transition(null, "close") { When = CloseTrigger } },
            Events = { [nameof(animation.EndPlaying)] = animation.EndPlaying },
        };
        var package = new SceneObject("Package")
        {
            Components = { animation, animator },
            Children = { StoreKit.Shine(1300).On(540, 800), GiftBox.Template(GiftBox.Pink, GiftBox.Open).On(540, 860), row.On(540, 1140), hint.On(540, 1420) },
        };

        var fading = Kit.Backdrop();
        // A slot's first child carries its picture; Setup hides a slot through that picture's
        // parent.
        var view = new VZ_UIGiftPackageView
        {
            giftImages = slots.ConvertAll(static slot => slot.Object.Child(0).Image),
            giftTexts = slots.ConvertAll(static slot => slot.countTxt),
            fading = fading.Image,
            giftAnimation = animation,
        };
        fading.Components.Add(new Button { Click = view.Close });
        // The frame's own mask is off because the view fades its own backdrop, placed first so
        // that it lies behind the package.
        var root = PopupFrame.Around(view, Kit.Group("Body", package), mask: false);
        root.Children.Add(fading);
        fading.SetAsFirst();
        return root;
    }
}
