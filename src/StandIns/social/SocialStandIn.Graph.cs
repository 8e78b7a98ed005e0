/*
 * Answers the Graph queries out of the known accounts, the saved login and the app requests
 * received so far. Api notes the call and leaves the rest to Later, so the reply depends on who is
 * logged in, and on the Manner, when that callback runs. Query chooses the answer by method and
 * path, and the small helpers shape it as JSON. The requests live in memory only, while the login
 * and its permissions stand in the state file.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace StandIns;

/// <summary>The queries of the Graph API that the game makes. Each is answered with all its fields, whichever it names.</summary>
public sealed partial class SocialStandIn
{
    private static readonly FacebookResult NotLoggedIn = new(Error: "Nobody is logged in."), Unknown = new(Error: "There is no such thing.");

    /// <summary>
    /// Queries hand these out as deep clones: a JsonNode can have only one parent, so a stored
    /// request put into a reply would make the next query throw.
    /// </summary>
    private readonly List<JsonObject> requests = [];
    /// <summary>
    /// Deleting a request does not lower it, so a late DELETE can't hit a newer request with the
    /// same id.
    /// </summary>
    private int lastRequestId;

    /// <summary>While it is set, every query gets this text as its reply.</summary>
    public string? ScriptedReply { get; set; }

    /// <summary>Lets a friend's app request wait for the player, until it is deleted or the game ends.</summary>
    /// <returns>Its id.</returns>
    public string ReceiveRequest(SocialAccount from, string data, DateTime createdUtc)
    {
        var id = $"request_{++lastRequestId}";
        requests.Add(new JsonObject
        {
            ["id"] = id,
            ["from"] = new JsonObject { ["name"] = from.Name, ["id"] = from.Id },
            ["message"] = $"A request from {from.Name}",
            ["data"] = data,
            ["created_time"] = createdUtc.ToString("s", CultureInfo.InvariantCulture) + "+0000",
        });
        return id;
    }

    public void Api(HttpMethod method, string query, IReadOnlyDictionary<string, string>? form, Action<FacebookResult> done)
    {
        Note(method.Method, [query, .. form?.Select(static field => $"{field.Key}={field.Value}") ?? []]);
        // The order decides: a failing Manner beats ScriptedReply, and that beats the login check,
        // so a scripted text arrives even when nobody is logged in. Query gets the bare path:
        // "/me/friends?limit=5" becomes "me/friends".
        Later(() => done(
            Manner == Manner.Fails ? Failed
            : ScriptedReply != null ? new FacebookResult(ScriptedReply)
            : Me is { } me ? Query(me, method.Method, query.Split('?')[0].Trim('/'))
            : NotLoggedIn));
    }

    private static FacebookResult Reply(JsonObject reply) => new(reply.ToJsonString());

    private static FacebookResult ListReply(IEnumerable<JsonNode> data) => Reply(new() { ["data"] = new JsonArray([.. data]) });

    private static JsonObject Profile(SocialAccount account) => new()
    {
        ["name"] = account.Name,
        ["id"] = account.Id,
        ["picture"] = new JsonObject { ["data"] = new JsonObject { ["url"] = WebClient.InsideAddress + account.PortraitPath } },
    };

    /// <summary>
    /// The arms are tried from the top. A POST to the feed without publish_actions and a DELETE
    /// whose path is no waiting request both fall through to Unknown. The DELETE removes the
    /// request in its own guard, so repeating it gets Unknown too.
    /// </summary>
    private FacebookResult Query(SocialAccount me, string method, string path) => (method, path) switch
    {
        ("GET", "me") => Reply(new JsonObject(Profile(me).Select(static field => KeyValuePair.Create(field.Key, field.Value?.DeepClone())))
        {
            // The fields are cloned into a new object first, as they already belong to the one
            // that Profile made.
            ["email"] = $"{me.Name.ToLowerInvariant()}@fairground.example",
        }),
        ("GET", "me/friends") => ListReply(SocialAccount.Friends.Select(Profile)),
        ("GET", "me/invitable_friends") => ListReply([Profile(SocialAccount.Hare)]),
        ("GET", "me/apprequests") => ListReply(requests.Select(static request => request.DeepClone())),
        ("GET", "me/permissions") => ListReply(state.Value.Permissions.Select(static name => new JsonObject { ["permission"] = name, ["status"] = "granted" })),
        ("GET", "me/picture") => Reply(Profile(me)) with { Texture = Host.Current.Pictures.Read(me.PortraitFile) },
        ("GET", _) when SocialAccount.Find(path) is { } other => Reply(Profile(other)),
        ("POST", "me/feed") when state.Value.Permissions.Contains("publish_actions") => Reply(new() { ["id"] = $"{me.Id}_{Calls.Count}" }),
        ("DELETE", _) when requests.RemoveAll(request => request["id"].Text() == path) > 0 => Reply(new() { ["success"] = true }),
        _ => Unknown,
    };
}
