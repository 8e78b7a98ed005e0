/*
 * Builds and posts save requests as plain text, so that tests can plant and read server records
 * without the game's own upload code. Misc makes a record, Upload wraps and signs it, and Post
 * sends it to the handler given. Put stores a record by force, while Kept reads one back by
 * offering a record that is bound to lose.
 */
using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using WebClient = Engine.WebClient;

namespace Tests.Net;

/// <summary>Speaks to the server by hand, as another device of Fox would.</summary>
public static class OtherDevice
{
    public const string Fox = "100001", SavePath = "/liteapi/save_user_data";

    /// <summary>The least that a record holds: three stars in each level, and what the choice looks at.</summary>
    public static JsonObject Misc(int level, int coins = 900, long unlimited = 0, int hammers = 7) => new()
    {
        ["ClearedLevel"] = level,
        ["stars_TB"] = Enumerable.Repeat(3, level).Prepend(0).ToJsonArray(),
        ["items"] = new JsonObject { ["1"] = $"{coins}", ["401"] = $"{hammers}", ["4"] = "1" },
        ["unlimited_TB"] = unlimited,
    };

    /// <summary>
    /// The text is put together by hand because the digest depends on each character and on the
    /// order of the keys. It is taken over the closed text without MD5 and ForceSave.
    /// </summary>
    public static string Upload(JsonObject misc, string dataId = "other", bool force = false)
    {
        var user = $$"""{"UDID":"{{Fox}}","MaxLevel_TB":{{misc["ClearedLevel"]}},"DataID_TB":"{{dataId}}","Misc_TB":{{misc.ToJsonString()}}""";
        var start = $$"""{"ProjectName":"QuillonBlast","Token":"","UInfo":{{user}}""";
        var digest = Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(start + "}}")));
        return start + $",\"MD5\":\"{digest}\"}}" + (force ? ",\"ForceSave\":true}" : "}");
    }

    /// <summary>
    /// Force stores the record even when it is worse than the one kept.
    /// </summary>
    public static void Put(HttpMessageHandler server, JsonObject misc) =>
        Assert.Equal("""{"error":0}""", Post(server, SavePath, Upload(misc, force: true)).Body);

    /// <summary>The record that the server keeps, which it tells whoever offers a worse one.</summary>
    public static JsonNode Kept(HttpMessageHandler server) =>
        JsonNode.Parse(Post(server, SavePath, Upload(new JsonObject { ["ClearedLevel"] = -1 })).Body)!["userData"]!["Misc"]!;

    /// <summary>
    /// Asking changes nothing, since the level of -1 offered by Kept loses to a real record.
    /// </summary>
    public static int KeptLevel(HttpMessageHandler server) => (int)Kept(server)["ClearedLevel"]!;

    /// <summary>
    /// Blocks until the reply is read. The work runs on the thread pool, so the wait cannot hold up
    /// its own continuation, and the handler stays usable after the client is disposed.
    /// </summary>
    public static (HttpStatusCode Status, string Body) Post(HttpMessageHandler server, string path, string body, string address = WebClient.InsideAddress) =>
        Task.Run(async () =>
        {
            using var client = new HttpClient(server, disposeHandler: false);
            using var reply = await client.PostAsync(address + path, new StringContent(body));
            return (reply.StatusCode, await reply.Content.ReadAsStringAsync());
        }).Result;
}
