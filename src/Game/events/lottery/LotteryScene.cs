/// <summary>The lottery is a scene of its own that lies on top of the map, which stays loaded.</summary>
public static class LotteryScene
{
    public const string Name = "LotteryCarnival";

    private static readonly PerHost<SceneLoad?> opening = new();

    /// <summary>From <see cref="Open"/> until it is gone, by its exit button or by a change of scenes.</summary>
    public static bool IsLoaded => opening.Value is { IsDone: false } || Host.Current.Scenes.Loaded.Any(scene => scene.Name == Name);

    /// <summary>Does nothing while it is there already.</summary>
    public static void Open()
    {
        if (!IsLoaded)
            opening.Value = Host.Current.Scenes.LoadOnTop(Name);
    }

    public static IEnumerable<SceneObject> Build() => [LotteryView.Template()];
}
