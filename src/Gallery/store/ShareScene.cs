/*
 * Opens the share popup in two forms, for a won level and for a beaten friend. The second needs a
 * leaderboard entry, so OpenFriend makes one up first.
 */
namespace Gallery;

public sealed class ShareScene() : GalleryScene("share", "sharing a beaten friend, or a won level")
{
    private const int Level = 37, OwnScore = 48200;

    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(("friend", OpenFriend), ("level", OpenLevel));

    private static void OpenLevel() => StoreStage.Show<VZ_UIShareView>(VZ_UIShareView.Panel, static view => view.SetUpInformation(Level));

    private static void OpenFriend()
    {
        // Only a player who is logged in can pass a friend on a board.
        var status = VZ_UserStatusManager.Instance;
        var ownId = status.GetCurrentUserFBId();
        // A made-up login for just the update below; the player's own id is put back right after
        // it.
        status.SetCurrentUserFBId("sample");
        // The friend's 45900 lies below the player's 48200, so the friend counts as passed.
        VZ_RankUtility.Instance.UpdateLeaderBoardScore(OwnScore, Level, [new FriendScore { UDID = "mia", Name = "Mia", Score = "45900" }]);
        status.SetCurrentUserFBId(ownId);
        StoreStage.Show<VZ_UIShareView>(VZ_UIShareView.Panel, static view =>
        {
            view.SetUpDefeatFriendInformation(Level);
            // Written after the setup, which would otherwise have the last word on this text.
            view.selfScore.Value = $"{OwnScore}";
        });
    }
}
