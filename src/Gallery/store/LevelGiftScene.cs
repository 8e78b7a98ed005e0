/*
 * Shows the gift icon of the map and buttons for its two popups, the preview and the claim.
 * Preview and Claim look up a level's rewards in the gift table and pass them to the view before
 * showing it, while ClaimCash passes its own.
 */
namespace Gallery;

public sealed class LevelGiftScene() : GalleryScene("level-gift", "the gift icon of the map and both of its popups; the icon follows --level")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static stage =>
    {
        stage.Object.Children.Add(LevelGiftIcon.Template().On(960, 480));
        // The numbers in the captions are not levels: "preview 3" asks for level 15 and "claim 5"
        // for level 20.
        Host.Current.Scenes.Add(ButtonColumn.Build(
            ("preview 3", () => Preview(15)), ("preview 5", () => Preview(20)), ("claim 1", () => Claim(3, false)), ("claim 5", () => Claim(20, true)),
            ("claim cash", ClaimCash)));
    });

    private static void Preview(int level)
    {
        // The level must have a row in the gift table, or the next lines fail on null.
        var gift = LevelGiftDataManager.Instance.GetDataByLevel(level)!;
        var view = VZ_UIManager.Instance.LoadPanel<LevelGiftDisplayView>(LevelGiftDisplayView.Panel)!;
        view.InitView(level, gift.RewardIDList, gift.RewardCountList);
        view.Show();
    }

    private static void Claim(int level, bool canDouble)
    {
        var gift = LevelGiftDataManager.Instance.GetDataByLevel(level)!;
        Claim(level, gift.RewardIDList, gift.RewardCountList, canDouble);
    }

    /// <summary>The table may put cash into a gift, though none of its rows does.</summary>
    private static void ClaimCash() => Claim(3, [VZ_UserItem.diamondId, VZ_UserItem.dollarId], [200, 500], canDouble: true);

    /// <summary>
    /// Both kinds of claim end here. Ids and counts belong together by position: in the cash
    /// sample, 200 goes with the diamonds and 500 with the dollars.
    /// </summary>
    private static void Claim(int level, IReadOnlyList<int> ids, IReadOnlyList<int> counts, bool canDouble)
    {
        var view = VZ_UIManager.Instance.LoadPanel<LevelGiftClaimView>(LevelGiftClaimView.Panel)!;
        view.InitView(level, ids, counts, canDouble, null);
        view.Show();
    }
}
