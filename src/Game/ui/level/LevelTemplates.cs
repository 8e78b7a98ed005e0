/// <summary>The panels around a level.</summary>
public static class LevelTemplates
{
    /// <summary>
    /// Pairs each panel name with the method that builds it. The methods are passed and not called,
    /// so no panel is built here.
    /// </summary>
    public static void Register(Templates templates)
    {
        templates.RegisterPanel(VZ_UIGameTargeting.Panel, VZ_UIGameTargeting.Template);
        templates.RegisterPanel(WinLogos.LevelCompletePanel, WinLogos.LevelComplete);
        templates.RegisterPanel(WinLogos.FinalePanel, WinLogos.Finale);
        templates.RegisterPanel(VZ_UILevelPassView.Panel, VZ_UILevelPassView.Template);
        templates.RegisterPanel(VZ_UIPlusStepView.Panel, VZ_UIPlusStepView.Template);
        // The review panel shares the template of the plus step panel, so a change to that
        // template shows in both.
        templates.RegisterPanel(VZ_UIPlusStepView.ReviewPanel, VZ_UIPlusStepView.Template);
        templates.RegisterPanel(VZ_UITapToSkip.Panel, VZ_UITapToSkip.Template);
        templates.RegisterPanel(VZ_UIFailView.Panel, VZ_UIFailView.Template);
        templates.RegisterPanel(VZ_UIFinishAllLevelView.Panel, VZ_UIFinishAllLevelView.Template);
        templates.RegisterPanel(VZ_CollectintDollarCoin.Panel, CollectCoin);
        // Wrapped in a lambda because Sparkles needs arguments, which a bare method reference
        // could not carry.
        templates.RegisterPanel(Celebration.ImpactPanel, static () => Celebration.Sparkles(10, 60));
    }

    private static SceneObject CollectCoin()
    {
        // One Image serves twice: it is drawn as a component of the object and handed to the coin,
        // so the coin works on the picture that is on screen. It takes no pointer, so it cannot
        // catch clicks.
        var image = new Image { TakesPointer = false };
        return new SceneObject
        {
            Size = new(84, 84),
            Components = { image, new VZ_CollectintDollarCoin { image = image, coinImage = Kit.Art("icon-coin") } },
        };
    }
}
