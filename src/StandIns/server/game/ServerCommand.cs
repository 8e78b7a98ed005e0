/*
 * Carries out a single command on the shared state and fills in the reply that CommandPaths has
 * prepared. Run tries the cases in a fixed order: registration, an unknown player, a message to a
 * friend, a rule of the command's own, and last the plain keeping of fields. Nothing is saved
 * here; the caller does that after a success, though not for commands that begin with "fetch",
 * apart from "fetchudid".
 */
using System.Text.Json.Nodes;

namespace StandIns;

/// <summary>What one command does at the server. One without a rule here keeps its fields by name, and gives back those that are kept.</summary>
internal sealed class ServerCommand(GameServerState state, string id, JsonObject request, JsonObject reply)
{
    private const int MostRows = 10, NoticeId = 2;

    /// <summary>
    /// Never null, because looking up a null key in the dictionary would throw.
    /// </summary>
    private readonly string userId = request["UDID"].Text() ?? "";

    /// <summary>
    /// Throws for an unknown id, so it may be used only after Run has found the player in Users.
    /// </summary>
    private ServerUser User => state.Users[userId];

    /// <returns>False for an error: the player, or the friend who is meant, is unknown.</returns>
    public bool Run((string Name, string Kept)[] requestFields, (string Name, string Kept)[] replyFields)
    {
        // Registration comes before the check for a known player, since a new device has no user
        // yet.
        if (id == "fetchudid")
            reply["UDID"] = Register(request.NeedText("DID"));
        else if (!state.Users.ContainsKey(userId))
            return false;
        else if (request["FriendUDID"].Text() is { } friendId)
            return TellFriend(friendId);
        else if (!RunOwnRule())
        {
            // A field that the request lacks is set to null, which wipes the value kept before.
            // The clone is needed because a JSON node can have only one parent.
            foreach (var (name, kept) in requestFields)
                User.Fields[kept] = request[name]?.DeepClone();
            // Runs after the storing, so a field that is in both messages comes back as it was
            // just sent. Kept nulls are skipped.
            foreach (var (name, kept) in replyFields)
                if (User.Fields[kept] is { } value)
                    reply[name] = value.DeepClone();
            // Friends live in a list of their own and not in Fields, so the loop above can't find
            // them.
            if (id == "fetchuserinfo")
                reply["FriendIDs"] = User.Friends.ToJsonArray();
        }
        return true;
    }

    /// <summary>
    /// Gives false only for a command without a case, which tells Run to fall back on the fields.
    /// </summary>
    private bool RunOwnRule()
    {
        switch (id)
        {
            case "fetchservertime":
                reply["TimeStamp"] = $"{DateTimeOffset.UtcNow.ToUnixTimeSeconds()}";
                break;
            case "changename":
                User.Fields["Name"] = request.NeedText("NewName");
                break;
            case "linktosocial":
                // The last link wins: linking a social id again moves it to the present user.
                state.Links[request.NeedText("SocialId")] = userId;
                User.Fields["FacebookID"] = request.NeedText("SocialId");
                break;
            case "linkfromsocial":
                reply["UDID"] = state.Links.GetValueOrDefault(request.NeedText("SocialId"), "");
                break;
            case "addfacebookfriend":
                // Social ids become user ids. Those without a link turn into null and are dropped
                // by OfType; Except takes out the player and also any duplicates.
                var linked = request.Texts("FriendFacebookID").Select(state.Links.GetValueOrDefault).OfType<string>().Except([userId]).ToList();
                linked.ForEach(Befriend);
                reply["FriendUDID"] = linked.ToJsonArray();
                break;
            case "fetchfriends":
                reply["Friends"] = Infos(request.Texts("FriendUDIDs"));
                break;
            case "fetchuserdetails":
                reply["Users"] = Infos(request.Texts("UserUDIDs"));
                break;
            case "fetchrecommendfriends":
                reply["Friends"] = Infos(state.Users.Keys.Except([userId, .. User.Friends]).Take(MostRows));
                break;
            case "fetchsocialinfos":
                // The inbox is keyed by the reply's field names, so each list goes straight into
                // its field. Reading doesn't empty it; "delsocialinfos" does.
                foreach (var (list, messages) in User.Inbox)
                    reply[list] = messages.ToJsonArray();
                break;
            case "delsocialinfos":
                User.Inbox.Clear();
                break;
            case "updatescore":
                // These boards go by user id and are named "level 12", apart from the "l1_12"
                // boards of RankPaths, which go by social id.
                state.KeepBest($"level {Number("LevelId")}", userId, Number("Score"));
                break;
            case "fetchrank":
                reply["Scores"] = Scores(static _ => true);
                break;
            case "fetchfriendsscore":
                reply["Scores"] = Scores(request.Texts("FriendIDs").Contains);
                break;
            case "fetchnotice":
                // A missing or unreadable last id parses to null, and null >= 2 is false, so such
                // a player gets the notice. An id of 2 or more gets an empty list.
                reply["Data"] = JsonReading.ParseInt(request["LastNoticeID"].Text()) >= NoticeId ? [] : new JsonArray(Notice());
                break;
            case "purchaseitem":
                reply["verified"] = string.IsNullOrEmpty(request["receiptData"].At("receipt").Text()) ? 1 : 0;
                break;
            default:
                return false;
        }
        return true;
    }

    /// <summary>
    /// Built anew for each reply, since a node that already has a parent can't be added to another.
    /// </summary>
    private static JsonObject Notice() => new()
    {
        ["NoticeId"] = $"{NoticeId}",
        ["BeginTime"] = "0",
        ["EndTime"] = $"{int.MaxValue}",
        ["Title"] = "Welcome to the fair",
        ["Content"] = "Here are 50 coins from the stand-in server.",
        ["Attachment"] = new JsonArray(new JsonObject { ["ItemId"] = $"{VZ_UserItem.diamondId}", ["Count"] = "50" }),
    };

    /// <summary>The same device gets the same id again. One that doesn't name itself keeps the id it has, or gets a new one.</summary>
    private string Register(string device)
    {
        // When nobody matches, FirstOrDefault gives an empty pair, whose Key is null.
        var known = state.Users.FirstOrDefault(user => device == "" ? user.Key == userId : user.Value.Fields["DID"].Text() == device).Key;
        if (known != null)
            return known;

        // The counter starts at 1000020, above the friends' ids, which end at 1000019. The first
        // new player is thus "1000020", named "K1000020".
        var newId = $"{state.NextUserId++}";
        var user = state.Users[newId] = new ServerUser { Fields = { ["Name"] = "K" + newId } };
        // The stored DID is what the search above finds when the same device registers again.
        foreach (var name in new[] { "DID", "IconData", "Progress", "TotalStar" })
            user.Fields[name] = request[name]?.DeepClone();
        return newId;
    }

    private bool TellFriend(string friendId)
    {
        if (friendId == userId || !state.Users.TryGetValue(friendId, out var friend))
            return false;
        // Ends the friendship on both sides and leaves no message in the friend's inbox.
        if (id == "delfriend")
        {
            User.Friends.Remove(friendId);
            friend.Friends.Remove(userId);
            return true;
        }

        if (id == "confirmaddfriend")
            Befriend(friendId);
        // Picks the inbox list by command. Any other command that names a friend ends up in
        // "UnlockLevelResults".
        var list = id switch
        {
            "addfriend" => "RequestFriendUDIDs",
            "confirmaddfriend" => "RequestFriendResultUDIDs",
            "requeststamina" => "RequestStaminaUDIDs",
            "confirmrequeststamina" => "RequestStaminaResultUDIDs",
            "ignorerequeststamina" => "IgnoreStaminaResultUDIDs",
            "unlocklevel" => "UnlockLevels",
            _ => "UnlockLevelResults",
        };
        // With a level the message is JSON text such as {"UDID":"1000020","LevelId":12}, otherwise
        // the bare user id. Receive compares these texts, so a repeated request is kept once.
        friend.Receive(list, request["LevelId"].Int() is { } level ? CompactJson.Write(new JsonObject { ["UDID"] = userId, ["LevelId"] = level }) : userId);
        return true;
    }

    /// <summary>
    /// Enters the friendship on both sides; the friend must exist, or the indexer throws.
    /// </summary>
    private void Befriend(string friendId)
    {
        User.Befriend(friendId);
        state.Users[friendId].Befriend(userId);
    }

    /// <summary>
    /// Unknown ids are skipped, because Info would throw on them.
    /// </summary>
    private JsonArray Infos(IEnumerable<string> ids) => [.. ids.Where(state.Users.ContainsKey).Select(Info)];

    private JsonObject Info(string otherId)
    {
        var info = new JsonObject { ["UDID"] = otherId };
        foreach (var name in new[] { "Name", "IconData", "Progress", "TotalStar", "FacebookID" })
            if (state.Users[otherId].Fields[name] is { } value)
                info[name] = value.DeepClone();
        return info;
    }

    private JsonArray Scores(Func<string, bool> isWanted)
    {
        var level = Number("LevelId");
        // Friends are entered by ServerId, as this board goes by user id. The filter stands before
        // Take, so the reply holds the ten best of those wanted, not the wanted among the ten
        // best.
        return
        [
            .. state.Ranking($"level {level}", SocialAccount.Friends.Select(friend => (friend.ServerId, friend.ScoreOf(level))))
                .Where(row => isWanted(row.Player))
                .Take(MostRows)
                .Select(static row => new JsonObject { ["UDID"] = row.Player, ["Score"] = $"{row.Score}" }),
        ];
    }

    private int Number(string field) => JsonReading.ParseInt(request[field].Text()) ?? throw new FormatException($"{field} is no number.");
}
