namespace Engine;

/// <summary>
/// A graphic of the playing field: it may have its own layer and order, its depth counts, canvas groups leave it
/// alone, and the pointer passes through.
/// </summary>
public abstract class Renderer : Graphic
{
    protected Renderer() => TakesPointer = false;

    /// <summary>Without a value it is that of the canvas around.</summary>
    public SortingLayer? Layer { get; set => Drawing.Reorder(ref field, value); }
    public int? Order { get; set => Drawing.Reorder(ref field, value); }
}
