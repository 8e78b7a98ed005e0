namespace Engine;

/// <summary>
/// Lays a part of the tree above or below others. Layer and order hold for all below; without a value they come from
/// the canvas around.
/// </summary>
public sealed class Canvas : Component
{
    public SortingLayer? Layer { get; set => Drawing.Reorder(ref field, value); }
    public int? Order { get; set => Drawing.Reorder(ref field, value); }

    /// <summary>Without one it always shows.</summary>
    public Camera? Camera { get; init; }

    /// <summary>Off, or with its camera off, nothing below it draws or takes the pointer.</summary>
    public bool IsShown => Enabled && Camera is null or { IsActiveAndEnabled: true };
}
