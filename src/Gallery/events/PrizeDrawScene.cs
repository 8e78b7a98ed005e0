namespace Gallery;

/// <summary>The stage plays the map: it names a camera, so that the lottery can switch it off.</summary>
public sealed class PrizeDrawScene() : GalleryScene("lottery", "the lottery; behind its exit, buttons that lead in again")
{
    private const int Stubs = 25;

    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(stage =>
    {
        var column = ButtonColumn.Build(("open", LotteryScene.Open), ("with stubs", OpenWithStubs), ("no bubbles", OpenWithoutBubbles));
        var map = Kit.Group("Map", LotteryIcon.Template(LotteryScene.Open).On(992, 400), column);
        stage.Object.Holding(map.With(new Canvas { Camera = stage.Object.Add(new Camera()) }));
        LotteryScene.Open();
    });

    private static void OpenWithStubs()
    {
        VZ_UserItemManager.Instance.AddFrag(LotteryPrizes.Wildcard, Stubs);
        LotteryScene.Open();
    }

    private static void OpenWithoutBubbles()
    {
        do
            for (var position = 1; position <= LotteryBubbles.Positions; position++)
                LotteryBubbles.Remove(position);
        while (LotteryBubbles.TryRefill());
        LotteryScene.Open();
    }
}
