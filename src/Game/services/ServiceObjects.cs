/// <summary>The objects that talk to the world outside and live as long as the game.</summary>
public static class ServiceObjects
{
    private static readonly PerHost<bool> made = new();

    /// <summary>In the order in which they are made.</summary>
    public static IReadOnlyList<Func<SceneObject>> Templates { get; } =
    [
    ];

    /// <summary>Makes and starts them once, for scenes that are opened without the game's start-up.</summary>
    public static void Create()
    {
        if (made.Value)
            return;
        made.Value = true;
        foreach (var template in Templates)
            Host.Current.Scenes.Add(template());
    }
}
