namespace Engine;

/// <summary>
/// Base of everything that is drawn. The order is: layer, order, depth, place in the tree. Graphics of the interface
/// have depth 0 and take layer and order from the canvas around them; a <see cref="Renderer"/> may have its own.
/// </summary>
public abstract class Graphic : Component, IColored
{
    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>Takes pointer events, also when fully transparent.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>What it covers, in units of its object.</summary>
    public virtual Rect Area => Object.Rect;

    /// <summary>Adds what it shows, in units of its object. Runs once a frame while it is visible.</summary>
    protected internal abstract void Draw(Painter painter);
}
