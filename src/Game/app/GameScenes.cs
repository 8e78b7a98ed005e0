/// <summary>Makes all scenes and templates of the game known to a host. Each room keeps its own list.</summary>
public static class GameScenes
{
    public static void Register(Host host)
    {
        // Its first scene is the one with which the game starts.
        HomeTemplates.Register(host);
        host.Scenes.Register(VZ_UILoadLevelManager.PuzzleScene, PuzzleGameScene.Build);
        PuzzleTemplates.Register(host.Templates);
        PopupTemplates.Register(host.Templates);
        LevelTemplates.Register(host.Templates);
        DialogTemplates.Register(host);
        TutorialTemplates.Register(host);
        ServiceTemplates.Register(host);
        StoreTemplates.Register(host);
        EventTemplates.Register(host);
        CheatTemplates.Register(host);
    }
}
