/// <summary>Moves the pivot of a rectangle and leaves the rectangle where it is on screen.</summary>
public static class QZ_RectTransformPivotUtility
{
    public static readonly Vector2 PivotCenter = new(0.5f, 0.5f);
    public static readonly Vector2 PivotUpCenter = new(0.5f, 1);
    public static readonly Vector2 PivotDownCenter = new(0.5f, 0);
    public static readonly Vector2 PivotLeftCenter = new(0, 0.5f);
    public static readonly Vector2 PivotRightCenter = new(1, 0.5f);

    public static void SetPivot(SceneObject? rectTrans, Vector2 pivot) => rectTrans?.MovePivot(pivot);

    /// <summary>Only from the centre, so that two motions at once don't fight over it.</summary>
    public static void SetPivotForTween(SceneObject? rectTrans, Vector2 pivot)
    {
        if (rectTrans?.Pivot == PivotCenter)
            SetPivot(rectTrans, pivot);
    }

    public static void ResetPivotForTween(SceneObject? rectTrans) => SetPivot(rectTrans, PivotCenter);
}
