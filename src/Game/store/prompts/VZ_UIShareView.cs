/*
 * Fills and drives a popup that offers to share either a won level or a victory over a friend. A
 * caller first picks the case through one of the two set-up methods, which store the level and
 * switch the groups; the share buttons later send that stored state to the network host. Closing
 * takes a detour: Close only raises ShareFinishedEvent, and the listener that is registered while
 * the view is enabled does the real closing. A ShareFinishedEvent raised by other code therefore
 * closes the popup as well.
 */
using TamselFramework;

/// <summary>Offers to share a won level, or a friend's beaten score, on the social network.</summary>
public sealed partial class VZ_UIShareView : StorePopup
{
    public const string Panel = "XQ_ShareView";

    public required Text levelInfo { get; init; }
    public required Text friendName { get; init; }
    public required Text friendScore { get; init; }
    public required Text selfScore { get; init; }
    public required Image friendImage { get; init; }
    public required Image selfImage { get; init; }
    public required Sprite? defaultSprite { get; init; }

    // One of the two shows, each with its own button.
    public required SceneObject recordGroup { get; init; }
    public required SceneObject friendGroup { get; init; }

    public int levelId { get; private set; }
    /// <summary>
    /// Kept for ShareDefeatFriend. SetUpInformation leaves it unchanged, since ShareNewRecord sends
    /// an empty name instead.
    /// </summary>
    public string defeatFriendName { get; private set; } = "";

    public void SetUpInformation(int level)
    {
        (levelId, recordGroup.Active, friendGroup.Active) = (level, true, false);
        levelInfo.Value = new TextId("UI_Share_Level").Translate(level);
    }

    /// <summary>Without a beaten friend it offers the level.</summary>
    public void SetUpDefeatFriendInformation(int level)
    {
        if (VZ_RankUtility.Instance.GetDefeatedFriendScore() is not { } friend)
        {
            SetUpInformation(level);
            return;
        }
        (levelId, recordGroup.Active, friendGroup.Active) = (level, false, true);
        levelInfo.Value = new TextId("UI_Share_Friend").Translate(level);
        friendName.Value = defeatFriendName = friend.Name;
        friendScore.Value = friend.Score;
        selfScore.Value = $"{VZ_UserDataManager.Instance.LevelDataSave.GetLevelScores(level)}";

        // Set before the downloads start, so that neither portrait shows a picture from an earlier
        // set-up while its own is loading.
        friendImage.Sprite = selfImage.Sprite = defaultSprite;
        var (network, status) = (VZ_NetworkHost.Instance, VZ_UserStatusManager.Instance);
        // Both routines are started on the network host and not on this popup.
        network.StartRoutine(network.UpdateImage(friend.Image, friendImage, false, friend.UDID));
        network.StartRoutine(network.UpdateImage(status.GetIconUrl(), selfImage, true, status.GetCurrentUserFBId()));
    }

    public void ShareNewRecord() => VZ_NetworkHost.Instance.TryToShare(FacebookShareMode.PassLevel, levelId, 0, "");

    public void ShareDefeatFriend() => VZ_NetworkHost.Instance.TryToShare(FacebookShareMode.PassFriend, levelId, 0, defeatFriendName);

    /// <summary>
    /// Raises nothing unless the popup is open; the actual closing happens in OnShareFinished.
    /// </summary>
    public override void Close()
    {
        if (IsOpen)
            MarloEventManager.Instance.Raise(new ShareFinishedEvent(FacebookShareMode.None));
    }

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<ShareFinishedEvent>(OnShareFinished);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<ShareFinishedEvent>(OnShareFinished);

    /// <summary>
    /// Must call the base method: Close of this class would raise the same event again from inside
    /// its own listener.
    /// </summary>
    private void OnShareFinished(ShareFinishedEvent e) => base.Close();
}
