/// <summary>The panels around a level.</summary>
public static class LevelTemplates
{
    private const string Folder = VZ_UIManager.RESOURCE_UIPATH;

    public static void Register(Templates templates)
    {
        templates.Register(Folder + "XQ_GameTargeting", VZ_UIGameTargeting.Template);
        templates.Register(Folder + "XQ_WinLogo", WinLogos.LevelComplete);
        templates.Register(Folder + "XQ_GlimvaleBlast", WinLogos.Game);
        templates.Register(Folder + "XQ_LevelPassPrize", VZ_UILevelPassView.Template);
        templates.Register(Folder + "XQ_PlusStepRequest", VZ_UIPlusStepView.Template);
        templates.Register(Folder + "XQ_SkipLastBonus", VZ_UITapToSkip.Template);
        templates.Register(Folder + "XQ_FailLevelView", VZ_UIFailView.Template);
        templates.Register(Folder + "XQ_FinishAllLevelView", VZ_UIFinishAllLevelView.Template);
        templates.Register(Folder + "XQ_SettingView1", VZ_UISettingView.Template);
        templates.Register(Folder + "XQ_RestoreLifeView", VZ_UIRestoreLifeView.Template);
        templates.Register(Folder + "XQ_CollectCoin", CollectCoin);
        templates.Register(Folder + "VFX_impact", static () => Celebration.Sparkles(10, 60));
    }

    private static SceneObject CollectCoin()
    {
        var image = new Image { TakesPointer = false };
        return new SceneObject
        {
            Size = new(84, 84),
            Components = { image, new VZ_CollectintDollarCoin { image = image, coinImage = Kit.Art("icon-coin") } },
        };
    }
}
