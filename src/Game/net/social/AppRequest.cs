/// <summary>A request to friends, which the player confirms in a dialog of the social network.</summary>
public sealed record AppRequest(string Title, string Message)
{
    /// <summary>None lets the player choose.</summary>
    public IReadOnlyList<string>? To { get; init; }

    /// <summary>Whom the player may choose from.</summary>
    public string? Filter { get; init; }

    public ActionType Action { get; init; }

    /// <summary>What is asked for or sent.</summary>
    public string? ObjectId { get; init; }

    public string Data { get; init; } = "";

    public enum ActionType { None, AskFor, Send }
}
