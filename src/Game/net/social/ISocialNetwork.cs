/// <summary>The social network's SDK. Every call returns at once; its result comes in a later frame, on the main thread.</summary>
public interface ISocialNetwork
{
    bool IsInitialized { get; }

    /// <summary>Whose access token it holds; none while nobody is logged in.</summary>
    string? TokenUserId { get; }

    /// <summary>May be called again, and answers each call.</summary>
    void Init(Action ready);

    void ActivateApp();

    void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<FacebookResult> done);

    void LogInWithPublishPermissions(IReadOnlyList<string> permissions, Action<FacebookResult> done);

    void LogOut();

    /// <summary>A query of the Graph API.</summary>
    void Api(HttpMethod method, string query, IReadOnlyDictionary<string, string>? form, Action<FacebookResult> done);

    void SendAppRequest(AppRequest request, Action<FacebookResult> done);

    void ShareLink(string contentLink, string title, string description, string photoLink, Action<FacebookResult> done);
}
