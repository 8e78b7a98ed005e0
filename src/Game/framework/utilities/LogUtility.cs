/// <summary>Categories and titles in the log lines of the game server's commands.</summary>
public static class LogUtility
{
    public const string CategoryUser = "UserLog";
    public const string CategorySocial = "SocialLog";
    public const string TitleUid = "user";
    public const string SocialId = "social";
}
