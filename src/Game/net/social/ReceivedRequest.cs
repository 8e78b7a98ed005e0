/*
 * Turns one JSON entry into a record, leaving optional parts empty.
 */
using System.Globalization;
using System.Text.Json.Nodes;

/// <summary>A friend's request that waits at the social network.</summary>
public sealed record ReceivedRequest(string Id, SocialUser? From, string Message, string Data, DateTimeOffset CreatedTime)
{
    /// <summary>None without an id.</summary>
    public static ReceivedRequest? Read(JsonNode? request)
    {
        if (request.At("id").Text() is not { } id)
            return null;
        // The result is ignored on purpose: a missing or unreadable time leaves created at its
        // default, year 1. A time without an offset counts as UTC.
        DateTimeOffset.TryParse(request.At("created_time").Text(), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var created);
        return new ReceivedRequest(id, SocialUser.Read(request.At("from")), request.At("message").Text() ?? "", request.At("data").Text() ?? "", created);
    }
}
