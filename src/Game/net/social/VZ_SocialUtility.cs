/// <summary>The current access token. The status record keeps the id of the last login, also after a log-out.</summary>
public static class VZ_SocialUtility
{
    public static bool FaccbookIdExsits => FacebookId != null;

    /// <summary>None while nobody is logged in.</summary>
    public static string? FacebookId => Host.Current.Outside<ISocialNetwork>()?.TokenUserId;
}
