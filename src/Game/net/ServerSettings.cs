/// <summary>Where the servers are, and what this game is called at the social network and the store's verifier.</summary>
public static class ServerSettings
{
    /// <summary>The cloud save and the lite calls send it as "ProjectName".</summary>
    public const string ProductWord = "QuillonBlast";

    /// <summary>Without a last "/": a path follows.</summary>
    public static string GameServer => BuildSettings.Address("GAME_SERVER");

    /// <inheritdoc cref="GameServer"/>
    public static string PayServer => BuildSettings.Address("PAY_SERVER");

    public static string ServiceEmail => BuildSettings.Find("SERVICE_EMAIL") ?? "";

    /// <summary>A secret: it goes to the pay server and nowhere else.</summary>
    public static string ServiceKey => BuildSettings.Find("SERVICE_KEY") ?? "";

    public static string LivesObject => BuildSettings.Find("LIVES_OBJECT") ?? "lives";

    public static string UnlockObject => BuildSettings.Find("UNLOCK_OBJECT") ?? "unlock";

    public static string ShareLink => BuildSettings.Find("SHARE_LINK") ?? "https://fairground.example";
}
