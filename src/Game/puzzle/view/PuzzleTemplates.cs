/// <summary>Makes everything known that the puzzle builds by name.</summary>
public static class PuzzleTemplates
{
    /// <summary>
    /// Hands the one registry to each group of templates in turn. The power panel has no group of
    /// its own, so it is entered here by its path, with its builder passed on and not called.
    /// </summary>
    public static void Register(Templates templates)
    {
        PuzzleConfigurations.Register(templates);
        NodeTemplates.Register(templates);
        MachineTemplates.Register(templates);
        EffectTemplates.Register(templates);
        QZ_GameNerraBoard.Register(templates);
        QZ_GameNerraBlock.Register(templates);
        QZ_GameBlockDropCollect.Register(templates);
        QZ_GameNerraTelepotBlock.Register(templates);
        GeneratorTemplate.Register(templates);
        TargetPictures.Register(templates);
        TargetItemTemplates.Register(templates);
        WindArrows.Register(templates);
        templates.Register("Prefabs/UI/PanelUsePower", PowerPanel.Template);
    }
}
