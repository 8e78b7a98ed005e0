namespace Engine;

/// <summary>
/// Lays a part of the tree above or below others. Layer and order hold for all below; without a value they come from
/// the canvas around.
/// </summary>
public sealed class Canvas : Component
{
    private SortingLayer? layer;
    private int? order;

    public SortingLayer? Layer
    {
        get => layer;
        set => Drawing.Reorder(ref layer, value);
    }

    public int? Order
    {
        get => order;
        set => Drawing.Reorder(ref order, value);
    }

    /// <summary>Without one it always shows.</summary>
    public Camera? Camera { get; init; }

    /// <summary>Off, or with its camera off, nothing below it draws or takes the pointer.</summary>
    public bool IsShown => Enabled && Camera is null or { IsActiveAndEnabled: true };
}
