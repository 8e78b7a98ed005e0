/// <summary>Switches on and off the shadow that an object casts on the board.</summary>
public static class QZ_NerraShadowHelper
{
    public const string SHADOW_LAYER_TAG = "PuzzleShadow";
    public const string PUZZLE_LAYER = "UI";

    public static void SetPuzzleShadowLayer(SceneObject obj) => SetLayer(obj, SHADOW_LAYER_TAG);

    public static void ResetPuzzleLayer(SceneObject obj) => SetLayer(obj, PUZZLE_LAYER);

    private static void SetLayer(SceneObject obj, string layer)
    {
        obj.RenderLayer = layer;
        foreach (var child in obj.Children)
            if (child.Active)
                SetLayer(child, layer);
    }
}
