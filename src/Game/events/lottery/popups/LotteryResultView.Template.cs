/*
 * Builds the popup that shows what was won. It prepares one inactive layout of anchors for each
 * possible number of rewards, and a template for each item that can be shown.
 * LotteryResultView.InitView then activates the layout that fits and fills its anchors from the
 * templates.
 */
using static LotteryArt;

public sealed partial class LotteryResultView
{
    /// <summary>For one to six rewards: their scale, and their places from the middle of the plaque.</summary>
    private static readonly (float Scale, (float X, float Y)[] Places)[] layouts =
    [
        (2, [(0, 0)]),
        (1.35f, [(-170, 0), (170, 0)]),
        (1.15f, [(-250, 0), (0, 0), (250, 0)]),
        (1, [(-150, 125), (150, 125), (-150, -125), (150, -125)]),
        (1, [(-250, 125), (0, 125), (250, 125), (-125, -125), (125, -125)]),
        (1, [(-250, 125), (0, 125), (250, 125), (-250, -125), (0, -125), (250, -125)]),
    ];

    public static SceneObject Template()
    {
        // The order matters: InitView takes entry count - 1, so five rewards use the fifth layout,
        // with three above and two below. It needs one to six different items.
        SceneObject[] lists = [.. layouts.Select(layout => Layout(layout.Scale, layout.Places))];
        // Covers all fragments and the boosters of the exchange. InitView looks items up with
        // First, which throws for an item that has no template here.
        var items = Enumerable.Range(VZ_UserItem.frag1, VZ_UserItem.fragKindNum).Concat(LotteryPrizes.gameItems);
        var view = new LotteryResultView
        {
            prizeListPositionControls = [.. lists.Select(list => list.Get<LotteryBonusPositionControl>()!)],
            bonusItems = [.. items.Select(item => new BonusTemplate(item, () => LotteryBonusItem.Template(item)))],
        };
        var plaque = Kit.Board("plaque", 800, 560).At(0, 60);
        plaque.Children.Add(lists);
        var ok = Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Button_OK, view.Close, 460).WithoutClick().Named("OK").At(0, -332);
        // The panel gets null where the rules popup passes its Close, so OK is the button wired
        // here to close it.
        var panel = PopupFrame.Panel(940, 940, PopupFrame.Title(new TextId("UI_Lottery_Won")), null, plaque, ok);
        var fox = Kit.Decor("host-fox-happy", 0.9f).Bobs(5, 1.4f).Swings(1.5f, 2.8f);
        return PopupFrame.Around(view, new SceneObject("Body")
        {
            Children = { Celebration.Rays(new(0, 300)), Celebration.Confetti(), fox.On(540, 420), panel.On(540, 1080) },
        });
    }

    private static SceneObject Layout(float scale, (float X, float Y)[] places)
    {
        // The layout's scale sits on the anchors, apart from the scale of the bonus itself, which
        // InitView animates up from zero.
        SceneObject[] anchors = [.. places.Select(place => new SceneObject("Place") { Scale = new(scale, scale, 1) }.At(place.X, place.Y))];
        return new SceneObject("Layout") { Active = false, Components = { new LotteryBonusPositionControl { positions = anchors } }, Children = { anchors } };
    }
}
