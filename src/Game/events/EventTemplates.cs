/// <summary>The templates and scenes of turntable, level rush and lottery.</summary>
public static class EventTemplates
{
    /// <summary>
    /// Fills two registries of the host: panels and lotto templates go to host.Templates, the
    /// lottery scene to host.Scenes.
    /// </summary>
    public static void Register(Host host)
    {
        RegisterRushAndWheel(host.Templates);
        host.Scenes.Register(LotteryScene.Name, LotteryScene.Build);
        LottoTemplates.Register(host.Templates);
    }

    /// <summary>
    /// Each panel is registered with the Panel and Template of its own class, so a new one needs a
    /// line here.
    /// </summary>
    private static void RegisterRushAndWheel(Templates templates)
    {
        templates.RegisterPanel(VZ_UISpinGame.Panel, VZ_UISpinGame.Template);
        templates.RegisterPanel(VZ_UITurnableRatio.Panel, VZ_UITurnableRatio.Template);
        templates.RegisterPanel(VZ_UILevelRushView.Panel, VZ_UILevelRushView.Template);
        templates.RegisterPanel(VZ_UILevelRushWarningView.Panel, VZ_UILevelRushWarningView.Template);
    }
}
