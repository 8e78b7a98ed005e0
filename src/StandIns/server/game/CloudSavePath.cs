using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace StandIns;

/// <summary>
/// Stores a player's record, or answers with the one it keeps. The level never goes down, not even by force: neither an old copy
/// of a data folder nor a choice that rests on a stale comparison can push progress back.
/// </summary>
internal sealed class CloudSavePath(StateFile<GameServerState> state)
{
    private const int WrongDigest = 2, KeepsItsOwn = 6;

    public void Map(ServerStandIn server) => server.MapJson("/liteapi/save_user_data", Save);

    private JsonObject? Save(JsonObject body)
    {
        var user = body.NeedObject("UInfo");
        var (id, digest, isForced) = (user.NeedText("UDID"), user.NeedText("MD5"), JsonNode.DeepEquals(body["ForceSave"], true));
        var sent = new GameServerState.CloudSave(user.NeedInt("MaxLevel_TB"), user.NeedText("DataID_TB"), user.NeedObject("Misc_TB"));

        // The digest is of the text as it was before these two were added.
        user.Remove("MD5");
        body.Remove("ForceSave");
        if (digest != Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(CompactJson.Write(body)))))
            return new JsonObject { ["error"] = WrongDigest };

        if (state.Value.Saves.TryGetValue(id, out var kept) && (sent.Level < kept.Level || sent.DataId != kept.DataId && !isForced))
            return new JsonObject
            {
                ["error"] = KeepsItsOwn,
                ["userData"] = new JsonObject { ["UDID"] = id, ["MaxLevel_TB"] = kept.Level, ["DataID_TB"] = kept.DataId, ["Misc"] = kept.Misc.DeepClone() },
            };

        state.Value.Saves[id] = sent;
        state.Save();
        return null;
    }
}
