/// <summary>Shows its children only while it is on the screen, and loads them when it first gets there.</summary>
public sealed class VZ_OnlyEnableInCamera : Component
{
    // Of the canvas around; without one nothing is ever hidden.
    private Vector2 mResolution;

    /// <summary>How far beyond the edge of the screen the children stay, in points.</summary>
    public int OffsetTop { get; init; }
    public int OffsetBottom { get; init; }

    public Func<SceneObject>? ResourceToLoad { get; init; }
    public string NameToLoad { get; init; } = "";
    public string PoolTemplateName { get; init; } = "";

    /// <summary>The child at an index, shown; loads it when there is none.</summary>
    public SceneObject? GetContent(int index)
    {
        if (index >= Object.ChildCount)
            return Load();
        var child = Object.Child(index);
        child.Active = true;
        return child;
    }

    protected override void HandleStarted() => mResolution = Object.GetInParents<CanvasScaler>()?.ReferenceSize ?? default;

    protected override void HandleLateFrame()
    {
        if (mResolution == default)
            return;
        var (y, rect) = (Object.OnScreen().Y * mResolution.X / Host.Current.Screen.Width, Object.Rect);
        var isVisible = y + OffsetTop + rect.Max.Y >= 0 && y - OffsetBottom + rect.Min.Y <= mResolution.Y;
        if (isVisible && Object.ChildCount == 0 && (ResourceToLoad != null || NameToLoad != ""))
        {
            Load();
            return;
        }
        for (var i = 0; i < Object.ChildCount; i++)
            Object.Child(i).Active = isVisible;
    }

    private SceneObject? Load()
    {
        if (ResourceToLoad == null && PoolTemplateName != "")
        {
            if (PoolManager.Spawn(PoolTemplateName) is not { } lent)
                return null;
            lent.SetParent(Object, keepWorld: false);
            (lent.Scale, lent.Size) = (Vector3.One, Vector2.Zero);
            return lent;
        }
        var made = (ResourceToLoad ?? VZ_GameAssetManager.LoadPrefab(NameToLoad))?.Invoke();
        made?.SetParent(Object, keepWorld: false);
        return made;
    }
}
