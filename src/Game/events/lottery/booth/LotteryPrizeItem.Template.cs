/*
 * Builds the prize on the booth's counter: the box, its name, and three controls of which one
 * shows at a time. The stub counter, the claim button and the grey board with the clock share
 * nearly the same spot, and the item's Show method switches between them. The animator on the top
 * object holds the two motions that Show plays, "idle" and "get".
 */
using static LotteryArt;

public sealed partial class LotteryPrizeItem
{
    private const float Beat = 0.8f, ButtonWidth = 360, ButtonHeight = 106;

    /// <summary>The surprise box on the booth's counter.</summary>
    public static SceneObject Template(Action counterClicked)
    {
        // Captured by the click handlers before it is assigned, so none of them may run until the
        // item is built below.
        LotteryPrizeItem? item = null;
        var box = SurpriseBox().InContent(556, 734);
        // The button is added to the box, which has no picture of its own, so this child has to
        // catch the taps for it.
        box.Find("lottery-prize-box")!.Image.TakesPointer = true;
        box.Components.Add(new Button { Click = () => item!.ClickIconButton() });

        var name = Kit.Words("", 44, 400).InContent(540, 886);
        var held = Kit.Label("", 56, 80, TextAlign.Right).Tinted(Kit.Pale).At(-42, 2);
        var needed = Kit.Label("", 56, 90, TextAlign.Left).At(93, 2);
        var counter = Kit.Board("pill", 340, 84).Named("Stubs").InContent(556, 978);
        counter.Children.Add([Kit.Decor("icon-stub-gold").At(-154, 0), held, Kit.Label("/", 56).At(23, 2), needed]);
        Kit.Press(counter, counterClicked).WithoutClick();

        var claim = Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Button_Claim, () => item!.OnClaimButtonClicked(), ButtonWidth, ButtonHeight);
        var dealing = Kit.Board("button-grey", ButtonWidth, ButtonHeight, 0.8f).InContent(540, 978).Hidden();
        dealing.Children.Add(Kit.Decor("icon-clock", 0.62f).At(0, 5));

        item = new LotteryPrizeItem
        {
            icon = box,
            itemName = name.Text,
            itemCount = held.Text,
            totalLimit = needed.Text,
            inventoryNode = counter,
            claimNode = new SceneObject("Claim") { Active = false, Children = { claim } }.InContent(540, 978),
            dealingNode = dealing,
            claimButton = claim.Get<Button>()!,
            buttonAnimator = new Animator { States = { new Clip("idle", 2.4f, loop: true).Y("Lid", Wave(2.4f, 0, 6)), Hopping() } },
        };
        return new SceneObject("Prize")
        {
            Components = { item, item.buttonAnimator },
            Children =
            {
                Rays(0.85f, Kit.Orange).InContent(556, 630).Hidden(),
                box, Kit.Decor("lottery-counter").InContent(540, 945), name, counter, item.claimNode, dealing,
            },
        };
    }

    /// <summary>
    /// The motion of a prize that can be claimed. The strings must match the names of parts in the
    /// template and in SurpriseBox, so rename both together. All waves share one beat of 0.8
    /// seconds, which keeps button, lid and boosters in step: the lid is at 0 when the beat starts,
    /// at 22 after 0.4 seconds and back at 0.8.
    /// </summary>
    private static Clip Hopping() => new Clip("get", Beat, loop: true)
        .Show("rays", (0, true))
        .Scale("Claim", Wave(Beat, 1, 1.06f))
        .Y("Lid", Wave(Beat, 0, 22))
        .Turn("Lid", Wave(Beat, 0, 4))
        .Y("Boosters", Wave(Beat, 0, 14));
}
