/// <summary>Makes all scenes and templates known to a host. Whoever adds one adds its line here.</summary>
public static class GameScenes
{
    public static void Register(Host host)
    {
        PopupTemplates.Register(host.Templates);
        PuzzleTemplates.Register(host.Templates);
        LevelTemplates.Register(host.Templates);
        host.Scenes.Register(StartScene.Name, StartScene.Build);
        host.Scenes.Register(VZ_UILoadLevelManager.PuzzleScene, PuzzleGameScene.Build);
        host.Scenes.Register("Demo", DemoScene.Build);
        host.Scenes.Register(BoardScene.Name, BoardScene.Build);
        host.Scenes.Register(ItemsScene.Name, ItemsScene.Build);
        host.Scenes.Register("uikit", UiKitScene.Build);
        host.Scenes.Register("panels", LevelPanelsScene.Build);
    }
}
