using System.Text.Json.Nodes;

/// <summary>The server's short answer about several players, which gives the friends' levels and their scores.</summary>
internal static class FriendBrief
{
    private const int MostFriends = 50;

    /// <summary>As many of the player's friends as one question may name.</summary>
    public static List<string> FriendIds() =>
        [.. VZ_UserSocialManager.Instance.SocialSave.CurrentFriendList.Take(MostFriends).Select(static friend => friend.Id)];

    /// <param name="field">What is wanted beside the cleared level.</param>
    public static ServerCall Ask(string projectName, List<string> ids, string? field = null)
    {
        var body = new JsonObject
        {
            ["ProjectName"] = projectName,
            ["Token"] = "",
            ["UInfo"] = new JsonObject { ["UDID"] = VZ_NetworkHost.Instance.GetUDID() },
            ["IdArray"] = ids.ToJsonArray(),
        };
        if (field != null)
            body["Fields"] = new JsonArray(field);
        return new ServerCall("/get_friend_brief", body, withJsonHeader: true);
    }
}
