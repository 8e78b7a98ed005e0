using System.Text.Json.Nodes;

namespace StandIns;

/// <summary>A player as the commands know them.</summary>
internal sealed class ServerUser
{
    /// <summary>What was uploaded, by the name of its field. A list has "[]" behind its name, since one name serves a number and a list.</summary>
    public JsonObject Fields { get; init; } = [];

    public List<string> Friends { get; init; } = [];

    /// <summary>What others have sent, by the list of "fetchsocialinfos" that it comes in.</summary>
    public Dictionary<string, List<string>> Inbox { get; init; } = [];

    public static ServerUser Of(SocialAccount friend) => new()
    {
        Fields = { ["Name"] = friend.Name, ["Progress"] = friend.ClearedLevel, ["TotalStar"] = friend.ClearedLevel * 2, ["FacebookID"] = friend.Id },
    };

    public void Receive(string list, string message)
    {
        Inbox.TryAdd(list, []);
        if (!Inbox[list].Contains(message))
            Inbox[list].Add(message);
    }

    public void Befriend(string id)
    {
        if (!Friends.Contains(id))
            Friends.Add(id);
    }
}
