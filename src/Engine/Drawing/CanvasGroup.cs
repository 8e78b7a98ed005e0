namespace Engine;

/// <summary>Fades images and texts below it, and can take the pointer from them.</summary>
public sealed class CanvasGroup : Component, IFading
{
    internal CanvasGroup? Outer;

    public float Alpha { get; set; } = 1;
    public bool TakesPointer { get; set; } = true;
    public bool Interactable { get; set; } = true;

    /// <summary>Its alpha times that of all groups around it. Known once it has been sorted for drawing.</summary>
    public float FullAlpha => Outer == null ? Alpha : Alpha * Outer.FullAlpha;

    // A clone in its pool would hold on to the scene that it came from.
    protected internal override void HandleDisabled() => Outer = null;
}
