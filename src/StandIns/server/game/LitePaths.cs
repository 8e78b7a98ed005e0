/*
 * Serves the flower board, the team stars and the feedback form, and keeps what arrives in the
 * shared game state. The handlers that write also save the state, and return null when the reply
 * needs nothing beyond its error code of 0. Rank only reads.
 */
using System.Text.Json.Nodes;

namespace StandIns;

/// <summary>The flower mode's ranking, the team's stars and the feedback form.</summary>
internal sealed class LitePaths(StateFile<GameServerState> state)
{
    private const string FlowerBoard = "flower mode";
    private const int MostRows = 50, KeptFeedback = 100;

    public void Map(ServerStandIn server)
    {
        server.MapJson("/liteapi/score_save", SaveScore);
        server.MapJson("/liteapi/score_rank", Rank);
        server.MapJson("/liteapi/team_update", UpdateTeam);
        server.MapJson("/feedback/add_feedback", AddFeedback);
    }

    private JsonObject? SaveScore(JsonObject body)
    {
        var sent = body["SInfo"];
        state.Value.KeepBest(FlowerBoard, sent.NeedText("UDID"), sent.NeedInt("Score"));
        // A missing name or image arrives as null and leaves the stored one alone, so a score can
        // be sent without a profile.
        state.Value.KeepProfile(sent.NeedText("UDID"), sent.At("Misc").At("Name").Text(), sent.At("Misc").At("Image").Text());
        state.Save();
        return null;
    }

    /// <summary>The rank counts from 1, and is 0 for somebody without a score.</summary>
    private JsonObject Rank(JsonObject body)
    {
        var (id, ranking) = (body["SInfo"].NeedText("UDID"), state.Value.Ranking(FlowerBoard));
        var rows = ranking.Take(MostRows).Select(row => new JsonObject
        {
            ["UDID"] = row.Player,
            ["Score"] = row.Score,
            ["Misc"] = new JsonObject { ["Name"] = state.Value.ProfileOf(row.Player).Name, ["Image"] = state.Value.ProfileOf(row.Player).Image },
        });
        // FindIndex gives -1 for an absent player, which becomes 0. It searches the whole ranking,
        // so a player in place 73 is told 73 although only 50 rows are sent.
        var rank = ranking.FindIndex(row => row.Player == id) + 1;
        return new JsonObject { ["rankData"] = new JsonObject { ["rank"] = rank, ["scoreData"] = new JsonArray([.. rows]) } };
    }

    private JsonObject? UpdateTeam(JsonObject body)
    {
        var sent = body["TInfo"];
        state.Value.TeamStars[sent.NeedText("UDID")] = sent.NeedInt("Star");
        state.Value.KeepProfile(sent.NeedText("UDID"), sent.At("Name").Text(), null);
        state.Save();
        return null;
    }

    private JsonObject? AddFeedback(JsonObject body)
    {
        // Called only for its exception: a form without content is refused before an older entry
        // is dropped.
        body.NeedText("content");
        if (state.Value.Feedback.Count == KeptFeedback)
            state.Value.Feedback.RemoveAt(0);
        state.Value.Feedback.Add(body);
        state.Save();
        return null;
    }
}
