namespace Engine;

/// <summary>Tells the drawing step that the tree, or what it shows, has changed its order.</summary>
internal static class Drawing
{
    public static int Version { get; private set; }

    public static void TreeChanged() => Version++;

    /// <summary>Sets a value that the order hangs on.</summary>
    public static void Reorder<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        TreeChanged();
    }
}

/// <summary>
/// Base of everything that is drawn. The order is: layer, order, depth, place in the tree. Graphics of the interface
/// have depth 0 and take layer and order from the canvas around them; renderers may have their own.
/// </summary>
public abstract class Graphic : Component, IColored
{
    private Color color = Color.White;

    public Color Color
    {
        get => color;
        set => color = value;
    }

    public float Alpha
    {
        get => color.A;
        set => color = color with { A = value };
    }

    /// <summary>Takes pointer events, also when fully transparent.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>Stands in the playing field: its depth counts, and canvas groups do not fade it.</summary>
    protected internal virtual bool InField => false;

    /// <summary>A layer and order of its own; without them those of the canvas around hold.</summary>
    protected internal virtual SortingLayer? OwnLayer => null;
    protected internal virtual int? OwnOrder => null;
}

public enum ImageKind { Plain, Sliced, Tiled, Filled }

public enum FillWay { Right, Left, Up, Down, Round }

/// <summary>A picture in the object's rectangle. With no size it takes the sprite's own.</summary>
public class Image : Graphic
{
    public Sprite? Sprite { get; set; }
    public ImageKind Kind { get; set; }
    public FillWay FillWay { get; set; }
    public float FillAmount { get; set; } = 1;

    public void SetNativeSize()
    {
        if (Sprite != null)
            Object.Size = Sprite.Size;
    }
}

/// <summary>A picture of the playing field: its own layer, order and depth; canvas groups leave it alone.</summary>
public class SpriteRenderer : Graphic
{
    private SortingLayer? layer;
    private int? order;

    public Sprite? Sprite { get; set; }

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

    protected internal override bool InField => true;
    protected internal override SortingLayer? OwnLayer => layer;
    protected internal override int? OwnOrder => order;
}

/// <summary>From back to front.</summary>
public enum SortingLayer { Default, Top, PopUpMenu, Curtain, Overlay }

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

/// <summary>Fades images and texts below it, and can take the pointer from them.</summary>
public sealed class CanvasGroup : Component, IFading
{
    public float Alpha { get; set; } = 1;
    public bool TakesPointer { get; set; } = true;
    public bool Interactable { get; set; } = true;

    internal CanvasGroup? Outer;

    /// <summary>Its alpha times that of all groups around it. Known once it has been sorted for drawing.</summary>
    public float FullAlpha => Outer == null ? Alpha : Alpha * Outer.FullAlpha;
}
