using System.Text.Json.Nodes;

/// <summary>Somebody as the social network knows them.</summary>
public sealed record SocialUser(string Id, string Name, string PictureUrl)
{
    /// <summary>None without an id.</summary>
    public static SocialUser? Read(JsonNode? user) =>
        user.At("id").Text() is { } id ? new SocialUser(id, user.At("name").Text() ?? "", GetImageURL(user) ?? "") : null;

    public static string? GetImageURL(JsonNode? user) => user.At("picture").At("data").At("url").Text();
}
