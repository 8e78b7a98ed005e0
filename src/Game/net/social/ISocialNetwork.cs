using Quarvel.Air.Facebook;

/// <summary>The social network's SDK beyond its start. Every call returns at once; its result comes in a later frame, on the main thread.</summary>
public interface ISocialNetwork : IAppEvents
{
    /// <summary>Whose access token it holds; none while nobody is logged in.</summary>
    string? TokenUserId { get; }

    void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<FacebookResult> done);

    void LogInWithPublishPermissions(IReadOnlyList<string> permissions, Action<FacebookResult> done);

    void LogOut();

    /// <summary>A query of the Graph API.</summary>
    void Api(HttpMethod method, string query, IReadOnlyDictionary<string, string>? form, Action<FacebookResult> done);

    void SendAppRequest(AppRequest request, Action<FacebookResult> done);

    void ShareLink(string contentLink, string title, string description, string photoLink, Action<FacebookResult> done);
}
