/// <summary>The dialogs before a level and around the map.</summary>
public static class DialogTemplates
{
    /// <summary>
    /// Pairs a panel's key with the method that builds it. Template is passed as a method group, so
    /// no scene is built here. The key is the constant a view gives to LoadPanel, as
    /// VZ_UIBattleItemView.Open does, so a dialog left out of this list has no template under its
    /// key.
    /// </summary>
    public static void Register(Host host)
    {
        host.Templates.RegisterPanel(VZ_UIStartLevelView.Panel, VZ_UIStartLevelView.Template);
        host.Templates.RegisterPanel(VZ_UIBattleItemView.Panel, VZ_UIBattleItemView.Template);
        host.Templates.RegisterPanel(VZ_UIRestoreLifeView.Panel, VZ_UIRestoreLifeView.Template);
        host.Templates.RegisterPanel(VZ_UIRestoreBadgeView.Panel, VZ_UIRestoreBadgeView.Template);
        host.Templates.RegisterPanel(VZ_UIRestoreTicketView.Panel, VZ_UIRestoreTicketView.Template);
        host.Templates.RegisterPanel(VZ_UISettingView.Panel, VZ_UISettingView.Template);
        // VZ_UISettingView has two panels, each with its own key and template.
        host.Templates.RegisterPanel(VZ_UISettingView.LevelPanel, VZ_UISettingView.LevelTemplate);
        host.Templates.RegisterPanel(VZ_UIHowToPlay.Panel, VZ_UIHowToPlay.Template);
        host.Templates.RegisterPanel(VZ_UIRewardView.Panel, VZ_UIRewardView.Template);
        host.Templates.RegisterPanel(VZ_UIUnlimitedView.Panel, VZ_UIUnlimitedView.Template);
    }
}
