/*
 * Supplies friend details by id and ranks friends from them. GetFriendInfo answers from the social
 * record and queues an unknown id, FetchWaitingFriendInfos sends the queue to the network host,
 * and SetWaitingFriendInfoIds strikes off those that came. Until then an id stays queued, so
 * another fetch asks for it again. SocialSave is null until Init has run.
 */
using System.Globalization;

/// <summary>Owns the social record, asks the server for friends it doesn't know, and ranks them.</summary>
public sealed partial class VZ_UserSocialManager : LazyManager<VZ_UserSocialManager>
{
    /// <summary>Friends that were asked for and have not come yet.</summary>
    public readonly List<string> waitingFriendInfoIds = [];

    public VZ_UserSocial SocialSave { get; private set; } = null!;

    protected override void Init() => SocialSave = new VZ_UserSocial(VZ_UserStatusManager.Instance.GetCurrentUser());

    public void SaveData() => SocialSave.Save();

    /// <summary>The player, or a friend as far as known; one who isn't is asked for with the next fetch.</summary>
    public FriendInfo? GetFriendInfo(string id, bool immediately = false)
    {
        var player = VZ_UserStatusManager.Instance;
        // The player is answered with a fresh object holding icon and name only, and is never
        // queued.
        if (id == player.GetCurrentUserId())
            return new FriendInfo { Icon = player.GetIcon(), Name = player.GetName() };

        if (!SocialSave.TrytoGetFriendInfo(id, out var friend) && !waitingFriendInfoIds.Contains(id))
            waitingFriendInfoIds.Add(id);
        return friend;
    }

    /// <summary>
    /// Only shortens the queue; the details themselves are stored by SetFriendInfos of the record.
    /// </summary>
    public void SetWaitingFriendInfoIds(IEnumerable<FriendInfo> friends)
    {
        foreach (var friend in friends)
            waitingFriendInfoIds.Remove(friend.UDID);
    }

    public void FetchWaitingFriendInfos() => Fetch(waitingFriendInfoIds);

    public void FetchAllFriendInfos() => Fetch(SocialSave.FriendIDs);

    public List<FriendInfo> GetLevelRank(string levelId, IEnumerable<FriendScore> scores) =>
        [.. scores.Select(score => SocialSave.TrytoGetFriendInfo(score.UDID, out var friend) ? friend! : new FriendInfo { UDID = score.UDID })];

    /// <summary>
    /// Scores are text and are compared as numbers, since as text "900" would rank above "1200".
    /// One that is no number throws.
    /// </summary>
    public List<FriendInfo> GetFriendsLevelRank(string levelId, IEnumerable<FriendScore> scores) =>
        GetLevelRank(levelId, scores.OrderByDescending(static score => int.Parse(score.Score, CultureInfo.InvariantCulture)));

    /// <summary>
    /// Friends without details are left out of the ranking, but GetFriendInfo queues them for the
    /// next fetch.
    /// </summary>
    public List<FriendInfo> GetFriendsRank() =>
        [.. SocialSave.FriendIDs
            .Select(id => GetFriendInfo(id))
            .OfType<FriendInfo>()
            .OrderByDescending(static friend => friend.Progress)
            .ThenByDescending(static friend => friend.TotalStar)];

    public void UpdatePerDay() => SocialSave.UpdatePerDay();

    private static void Fetch(List<string> ids)
    {
        if (ids.Count > 0)
            VZ_NetworkHost.Instance.FetchFriends(ids);
    }
}
