using System.Text.Json.Nodes;

namespace StandIns;

/// <summary>All that the game's server remembers. Only the commands go by user id; everything else goes by the social id.</summary>
internal sealed class GameServerState
{
    public Dictionary<string, CloudSave> Saves { get; init; } = [];

    /// <summary>By the board's name, then by player: the best score.</summary>
    public Dictionary<string, Dictionary<string, int>> Boards { get; init; } = [];

    public Dictionary<string, Profile> Profiles { get; init; } = [];

    public Dictionary<string, int> TeamStars { get; init; } = [];

    /// <summary>The last few, the oldest first.</summary>
    public List<JsonObject> Feedback { get; init; } = [];

    public Dictionary<string, ServerUser> Users { get; init; } = SocialAccount.Friends.ToDictionary(static friend => friend.ServerId, ServerUser.Of);

    /// <summary>From social id to user id.</summary>
    public Dictionary<string, string> Links { get; init; } = SocialAccount.Friends.ToDictionary(static friend => friend.Id, static friend => friend.ServerId);

    public int NextUserId { get; set; } = 1000020;

    public void KeepBest(string board, string player, int score)
    {
        Boards.TryAdd(board, []);
        Boards[board][player] = Math.Max(score, Boards[board].GetValueOrDefault(player, score));
    }

    /// <summary>Highest first.</summary>
    /// <param name="more">Scores that are not stored: those of the five friends.</param>
    public List<(string Player, int Score)> Ranking(string board, params IEnumerable<(string Player, int? Score)> more) =>
    [
        .. (Boards.GetValueOrDefault(board) ?? []).Select(static row => (Player: row.Key, Score: row.Value))
            .Concat(more.Where(static row => row.Score != null).Select(static row => (row.Player, Score: row.Score!.Value)))
            .OrderByDescending(static row => row.Score)
            .DistinctBy(static row => row.Player),
    ];

    public Profile ProfileOf(string player) => Profiles.GetValueOrDefault(player)
        ?? (SocialAccount.Find(player) is { } account ? new Profile(account.Name, WebClient.InsideAddress + account.PortraitPath) : new Profile("", ""));

    /// <summary>What is none stays as it is.</summary>
    public void KeepProfile(string player, string? name, string? image) =>
        Profiles[player] = new Profile(name ?? ProfileOf(player).Name, image ?? ProfileOf(player).Image);

    /// <param name="DataId">Tells the device that has stored it.</param>
    public sealed record CloudSave(int Level, string DataId, JsonObject Misc);

    public sealed record Profile(string Name, string Image);
}
