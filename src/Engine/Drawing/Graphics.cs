namespace Engine;

/// <summary>Tells the drawing step that the tree, or what it shows, has changed its order.</summary>
internal static class Drawing
{
    public static int Version { get; private set; }

    public static void TreeChanged() => Version++;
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
    public Sprite? Sprite { get; set; }
    public SortingLayer? Layer { get; set; }
    public int? Order { get; set; }
}

/// <summary>From back to front.</summary>
public enum SortingLayer { Default, Top, PopUpMenu, Curtain, Overlay }

/// <summary>
/// Lays a part of the tree above or below others. Layer and order hold for all below; without a value they come from
/// the canvas around.
/// </summary>
public sealed class Canvas : Component
{
    public SortingLayer? Layer { get; set; }
    public int? Order { get; set; }
}

/// <summary>Fades images and texts below it, and can take the pointer from them.</summary>
public sealed class CanvasGroup : Component, IFading
{
    public float Alpha { get; set; } = 1;
    public bool TakesPointer { get; set; } = true;
    public bool Interactable { get; set; } = true;
}
