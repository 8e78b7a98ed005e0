/// <summary>Makes everything known that the puzzle builds by name.</summary>
public static class PuzzleTemplates
{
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
        // Touches go through it to the board.
        templates.Register("Prefabs/UI/PanelUsePower", static () => new SceneObject
        {
            Children =
            {
                new SceneObject("Tint")
                {
                    Size = new(4000),
                    Components =
                    {
                        new Image { Sprite = Sprite.Plain, Color = Kit.Ink.WithAlpha(0.14f), TakesPointer = false },
                        new ClipPlayer { Clips = { new Clip("in", 0.2f).Fade("", (0, 0), (0.2f, 1)) } },
                    },
                },
            },
        });
    }
}
