using System.Text.Json.Nodes;

/// <summary>How a call to the social network ended. One that was cancelled has no reply text, so it is not valid.</summary>
public sealed record FacebookResult(string RawResult = "", string Error = "", bool Cancelled = false)
{
    /// <summary>After a login: whose access token there now is.</summary>
    public string? TokenUserId { get; init; }

    /// <summary>After a query for a portrait.</summary>
    public Picture? Texture { get; init; }

    /// <summary>The reply, when it is a JSON object.</summary>
    public JsonObject? ReadReply() => JsonReading.ParseObject(RawResult);
}
