// Leaves this file when the layout components land.
public static class QZ_RectTransformPivotUtility
{
    public static readonly Vector2 PivotCenter = new(0.5f);

    /// <summary>Moves the pivot and leaves the rectangle where it is on screen.</summary>
    public static void SetPivot(SceneObject? rectTrans, Vector2 pivot)
    {
        if (rectTrans == null || rectTrans.Pivot == pivot)
            return;
        var way = (pivot - rectTrans.Pivot) * rectTrans.Rect.Size * new Vector2(rectTrans.Scale.X, rectTrans.Scale.Y);
        var turned = Vector2.Transform(way, Matrix3x2.CreateRotation(rectTrans.Angle * MathF.PI / 180));
        rectTrans.Pivot = pivot;
        rectTrans.Position += new Vector3(turned, 0);
    }

    public static void SetPivotForTween(SceneObject? rectTrans, Vector2 pivot)
    {
        if (rectTrans?.Pivot == PivotCenter)
            SetPivot(rectTrans, pivot);
    }

    public static void ResetPivotForTween(SceneObject? rectTrans) => SetPivot(rectTrans, PivotCenter);
}
