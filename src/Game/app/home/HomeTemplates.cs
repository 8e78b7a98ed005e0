/// <summary>The templates and scenes of the home map, its curtain and the start.</summary>
public static class HomeTemplates
{
    /// <summary>
    /// Hands over builders, not built objects. Each name comes from the class that also builds the
    /// thing, except for the map: its name belongs to VZ_UILoadLevelManager, while
    /// VZ_GameInitLoading builds it. Whoever renames or moves the map must look at both.
    /// </summary>
    public static void Register(Host host)
    {
        host.Scenes.Register(TransToFirstScene.SceneName, TransToFirstScene.Build);
        host.Scenes.Register(VZ_UILoadLevelManager.HomeScene, VZ_GameInitLoading.Build);
        host.Scenes.Register(VZ_GameSceneLoading.SceneName, VZ_GameSceneLoading.Build);

        var templates = host.Templates;
        templates.Register(VZ_UILoadingTheme.DefaultLogoPath, VZ_UILoadingTheme.Logo);
        templates.Register(InputShield.Path, InputShield.Template);
        templates.Register(VZ_UIDefaultLoading.Path, VZ_UIDefaultLoading.Template);
        templates.RegisterPanel(VZ_UIRewardAnim.Panel, VZ_UIRewardAnim.Template);
        templates.RegisterPanel(VZ_UICountDownView.Panel, VZ_UICountDownView.Template);
    }
}
