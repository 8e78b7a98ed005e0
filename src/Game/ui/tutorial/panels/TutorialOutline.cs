/// <summary>One piece of the line around the cells that a lesson speaks of. All pieces pulse together, whenever each was laid.</summary>
public sealed class TutorialOutline : QZ_GameNerraOutlinePan
{
    private const float PulseTime = 1.2f, Faintest = 0.7f;

    protected override string Layer => "TUTORIAL_LAYER";

    public static SceneObject Template()
    {
        var (image, size) = (new Image { TakesPointer = false }, QZ_GameNerraBoard.BLOCK_SIZE);
        return new SceneObject
        {
            Size = size,
            Components =
            {
                new TutorialOutline { image = image, PanSpriteList = PanTemplates.Outline("lesson-outline-") },
                new Canvas { Order = CanvasOrder.LessonOutline },
            },
            // Between four cells, like the frame.
            Children = { new SceneObject("Edge") { Size = size, Position = new(size.X / 2, -size.Y / 2, 0), Components = { image } } },
        };
    }

    // The exponent keeps it bright for most of each pulse.
    protected override void HandleFrame() => image.Alpha = float.Lerp(1, Faintest, MathF.Pow(MathF.Sin(Time.Now * MathF.PI / PulseTime), 8));
}
