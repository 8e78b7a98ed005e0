/*
 * Builds a small map with the lottery icon and a column of buttons, and gives it a canvas whose
 * camera is added to the stage's own object. Some buttons change the stored items or bubbles and
 * then open the lottery; the others put one of its views on the highlight layer through
 * OnPanelLayer, without the lottery around it.
 */
namespace Gallery;

/// <summary>The stage plays the map: it names a camera, so that the lottery can switch it off.</summary>
public sealed class PrizeDrawScene() : GalleryScene("lottery", "the lottery; behind its exit, buttons for its rarer sights")
{
    private const int Stubs = 25;

    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(stage =>
    {
        var column = ButtonColumn.Opening(
            ("open", LotteryScene.Open), ("with stubs", OpenWithStubs), ("no bubbles", OpenWithoutBubbles),
            ("banners", () => ShowBanner(1)), ("six rewards", ShowSixRewards),
            ("limit", () => Warn(LotteryInfoView.AdInCDOrLimited())), ("failed", () => Warn(LotteryInfoView.AdFailed())),
            ("too few", () => Warn(LotteryInfoView.ExchangeError())));
        var map = Kit.Group("Map", LotteryIcon.Template(LotteryScene.Open).On(992, 400), column);
        stage.Object.Holding(map.With(new Canvas { Camera = stage.Object.Add(new Camera()) }));
    });

    private static void OpenWithStubs()
    {
        VZ_UserItemManager.Instance.AddFrag(LotteryPrizes.Wildcard, Stubs);
        LotteryScene.Open();
    }

    private static void OpenWithoutBubbles()
    {
        // Positions count from 1. A refill that succeeds puts bubbles back, so they are removed
        // again until TryRefill returns false; the lottery must open after that.
        do
            for (var position = 1; position <= LotteryBubbles.Positions; position++)
                LotteryBubbles.Remove(position);
        while (LotteryBubbles.TryRefill());
        LotteryScene.Open();
    }

    private static void ShowBanner(int count)
    {
        // The callback of one banner opens the next, so a limit of 5 would give banners 1 to 4 and
        // then stop.
        if (count < LotteryRing.maxSpinConsecutiveCount)
            OnPanelLayer<LotteryLuckyTime>(LotteryLuckyTime.Template()).InitView(count, () => ShowBanner(count + 1));
    }

    private static void ShowSixRewards()
    {
        LotteryRewards rewards = new() { [LotteryPrizes.Wildcard] = Stubs };
        // The first game item is skipped; one of each remaining item joins the 25 wildcards.
        foreach (var item in LotteryPrizes.gameItems.Skip(1))
            rewards.Collect(item, 1);
        var result = OnPanelLayer<LotteryResultView>(LotteryResultView.Template());
        result.InitView(rewards, null, isIK: false);
        result.Show();
    }

    private static void Warn(SceneObject warning) => OnPanelLayer<LotteryInfoView>(warning).Show();

    private static T OnPanelLayer<T>(SceneObject view) where T : Component
    {
        // The view joins the layer before its component is handed back, so callers initialise it
        // when it already has a parent.
        VZ_UIManager.Instance.GetHightLightLayer().Children.Add(view);
        return view.Get<T>()!;
    }
}
