/// <summary>Switches between the scenes of the game.</summary>
public static class VZ_UILoadLevelManager
{
    /// <summary>Back to the map.</summary>
    public static void LoadLoading() => Host.Current.Scenes.Load(Host.Current.Scenes.Active.Name);
}
