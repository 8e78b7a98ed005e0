/// <summary>Moves things between the board and the layer that casts shadows on it.</summary>
public static class QZ_NerraShadowHelper
{
    public static void SetPuzzleShadowLayer(SceneObject obj) => SetLayer(obj, SortingLayer.Top);

    public static void ResetPuzzleLayer(SceneObject obj) => SetLayer(obj, null);

    private static void SetLayer(SceneObject obj, SortingLayer? layer)
    {
        foreach (var renderer in obj.GetAllInChildren<SpriteRenderer>())
            renderer.Layer = layer;
    }
}
