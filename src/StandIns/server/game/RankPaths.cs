/*
 * Serves the level boards and the friends' brief. Stored scores are merged with those computed for
 * the five friends, through Ranking, on which both GetRank and Brief rely. Names such as "l1_12"
 * are taken apart into a number first, and a name of another form ends in a FormatException.
 */
using System.Text.Json.Nodes;

namespace StandIns;

/// <summary>The boards of the levels, and the brief that tells how far friends have come and what they scored.</summary>
internal sealed class RankPaths(StateFile<GameServerState> state)
{
    private const string BoardPrefix = "l1_", ScoresPrefix = "LvScore";
    private const int MostRows = 10, GroupSize = 10;

    public void Map(ServerStandIn server)
    {
        server.MapJson("/rank/get_rank", GetRank);
        server.MapJson("/rank/set_score", SetScore);
        server.MapJson("/rank/set_user_info", SetUserInfo);
        server.MapJson("/get_friend_brief", Brief);
    }

    private static int NumberBehind(string prefix, string name) =>
        (name.StartsWith(prefix, StringComparison.Ordinal) ? JsonReading.ParseInt(name[prefix.Length..]) : null)
        ?? throw new FormatException($"A name is {prefix} and a number.");

    /// <summary>
    /// The friends' scores are computed at each call and never stored here. A level that a friend
    /// hasn't cleared gives null, which the state's Ranking leaves out.
    /// </summary>
    private List<(string Player, int Score)> Ranking(int level) =>
        state.Value.Ranking($"{BoardPrefix}{level}", SocialAccount.Friends.Select(friend => (friend.Id, friend.ScoreOf(level))));

    private JsonObject GetRank(JsonObject body)
    {
        var rows = Ranking(NumberBehind(BoardPrefix, body.NeedText("Name"))).Take(MostRows).Select(row => new JsonObject
        {
            ["UDID"] = row.Player,
            ["Score"] = row.Score,
            ["Name"] = state.Value.ProfileOf(row.Player).Name,
            ["Misc"] = new JsonObject { ["ImageUrl"] = state.Value.ProfileOf(row.Player).Image },
        });
        return new JsonObject { ["rank"] = new JsonArray([.. rows]) };
    }

    private JsonObject? SetScore(JsonObject body)
    {
        var level = NumberBehind(BoardPrefix, body.NeedText("Name"));
        // The key is built anew from the parsed number, so that it is the same one that Ranking
        // reads.
        state.Value.KeepBest($"{BoardPrefix}{level}", body["UInfo"].NeedText("UDID"), body.NeedInt("Score"));
        // This call also saves the state, and so writes the score that was just kept.
        return SetUserInfo(body);
    }

    private JsonObject? SetUserInfo(JsonObject body)
    {
        var user = body["UInfo"];
        state.Value.KeepProfile(user.NeedText("UDID"), user.At("Name").Text(), user.At("Misc").At("ImageUrl").Text());
        state.Save();
        return null;
    }

    /// <summary>Of each player it knows: the cleared level and, as the text of a list, the scores of each group that is asked for.</summary>
    private JsonObject Brief(JsonObject body)
    {
        // The list is built once, before the players are walked; left lazy, every board would be
        // ranked again for each player.
        var groups = body.Texts("Fields").Distinct().Select(field => (Field: field, Boards: BoardsOf(NumberBehind(ScoresPrefix, field)))).ToList();
        var players = new JsonArray();
        foreach (var id in body.Texts("IdArray"))
        {
            // A cloud save's level comes before the account's fixed one. An id with neither is
            // left out of the reply.
            if ((state.Value.Saves.GetValueOrDefault(id)?.Level ?? SocialAccount.Find(id)?.ClearedLevel) is not { } level)
                continue;
            var player = new JsonObject { ["UDID"] = id, ["MaxLevel_TB"] = level };
            foreach (var (field, boards) in groups)
            {
                // Find gives a default row when the player isn't on the board, so a missing score
                // reads as 0.
                var scores = boards.ConvertAll(board => board.Find(row => row.Player == id).Score);
                // Zeros at the end are cut, those between stay: 300, 0, 450 and seven zeros become
                // "[300,0,450]". With no score at all the last index is -1, nothing is taken, and
                // the text is "[]".
                player[field] = $"[{string.Join(',', scores.Take(scores.FindLastIndex(static score => score > 0) + 1))}]";
            }
            players.Add(player);
        }
        return new JsonObject { ["data"] = players };
    }

    /// <summary>
    /// Group 0 holds the levels 1 to 10, group 2 the levels 21 to 30.
    /// </summary>
    private List<List<(string Player, int Score)>> BoardsOf(int group) => [.. Enumerable.Range(1, GroupSize).Select(i => Ranking(group * GroupSize + i))];
}
