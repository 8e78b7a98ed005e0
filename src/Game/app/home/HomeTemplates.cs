/// <summary>The templates and scenes of the home map, its curtain and the start.</summary>
public static class HomeTemplates
{
    public static void Register(Host host)
    {
        host.Scenes.Register(StartScene.Name, StartScene.Build);
    }
}
