using System.Text;
using System.Text.Json.Nodes;

/// <summary>One JSON post to the game server, polled by a routine: <c>while (call.KeepWaiting()) yield return null;</c></summary>
internal sealed class ServerCall
{
    private static readonly Dictionary<string, string> JsonHeader = new() { ["Content-Type"] = "application/json" };

    private readonly WebRequest request;
    private readonly float timeOut;
    private float? waited;

    /// <param name="timeOut">Seconds after which the routine gives up. The request goes on, so the server may still act on it.</param>
    public ServerCall(string path, string body, bool withJsonHeader = false, float timeOut = float.PositiveInfinity)
    {
        this.timeOut = timeOut;
        request = Host.Current.Web.Post(ServerSettings.GameServer + path, Encoding.UTF8.GetBytes(body), withJsonHeader ? JsonHeader : null, Limits);
    }

    public ServerCall(string path, JsonObject body, bool withJsonHeader = false, float timeOut = float.PositiveInfinity)
        : this(path, CompactJson.Write(body), withJsonHeader, timeOut) { }

    /// <summary>What no answer may exceed, however steadily its bytes come.</summary>
    public static WebLimits Limits { get; } = new(Seconds: 30, Bytes: 10 << 20);

    /// <summary>It has ended in time and without a transport error. What came may still be rubbish.</summary>
    public bool IsAnswered => request is { IsDone: true, Error: null };

    public bool IsTooLarge => request.Error == WebLimits.TooLarge;

    public string Text => request.Text;

    /// <summary>Call it once a frame: it counts the time.</summary>
    public bool KeepWaiting()
    {
        waited = waited + Time.Delta ?? 0;
        return !request.IsDone && waited <= timeOut;
    }

    /// <summary>None unless a JSON object has come.</summary>
    public JsonObject? ReadReply() => IsAnswered ? JsonReading.ParseObject(Text) : null;
}
