namespace Engine;

public enum ImageKind { Plain, Sliced, Tiled, Filled }

public enum FillWay { Right, Left, Up, Down, Round }

/// <summary>
/// A picture in the object's rectangle. With no size it takes the sprite's own, with no sprite it shows nothing. A
/// plain area of colour is <see cref="Sprite.Plain"/>.
/// </summary>
public class Image : Graphic
{
    public Sprite? Sprite { get; set; }
    public ImageKind Kind { get; set; }

    /// <summary>Size of the corners of a sliced sprite; the rest is stretched.</summary>
    public float SliceScale { get; set; } = 1;
    public FillWay FillWay { get; set; }
    public float FillAmount { get; set; } = 1;

    /// <summary>Draws the sprite as large as fits into the rectangle without stretching it.</summary>
    public bool KeepsAspect { get; set; }

    /// <summary>Where on the sprite the lower left corner of a plain image lies, in sizes of the sprite. Past its borders the sprite repeats.</summary>
    public Vector2 TextureOffset { get; set; }

    /// <summary>How many sizes of the sprite a plain image spans: less than 1 for a cell of a sheet, more for a pattern.</summary>
    public Vector2 TextureScale { get; set; } = Vector2.One;

    public override Rect Area =>
        Sprite != null && Object.Rect is { Size: { X: 0, Y: 0 } } ? new Rect(-Object.Pivot * Sprite.Size, Sprite.Size) : Object.Rect;

    public void SetNativeSize()
    {
        if (Sprite != null)
            Object.Size = Sprite.Size;
    }

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is not { Size: { X: > 0, Y: > 0 } })
            return;
        var rect = Area;
        if (KeepsAspect)
        {
            var size = Sprite.Size * MathF.Min(rect.Width / Sprite.Size.X, rect.Height / Sprite.Size.Y);
            rect = new Rect(rect.Min + (rect.Size - size) * Object.Pivot, size);
        }
        if (!painter.Shows(rect))
            return;
        switch (Kind)
        {
            case ImageKind.Sliced:
                Slices.Draw(painter, Sprite, rect, SliceScale, Color);
                break;
            case ImageKind.Tiled:
                Tiles(painter, Sprite, rect);
                break;
            case ImageKind.Filled when FillAmount < 1:
                Filling.Draw(painter, Sprite, rect, FillWay, Math.Clamp(FillAmount, 0, 1), Color);
                break;
            case ImageKind.Plain when TextureOffset != Vector2.Zero || TextureScale != Vector2.One:
                Filling.Repeated(painter, Sprite, rect, TextureOffset, TextureScale, Color);
                break;
            default:
                painter.Picture(Sprite, rect, Color);
                break;
        }
    }

    private void Tiles(Painter painter, Sprite sprite, Rect rect)
    {
        for (var y = 0f; y < rect.Height; y += sprite.Size.Y)
            for (var x = 0f; x < rect.Width; x += sprite.Size.X)
            {
                var place = new Vector2(x, y);
                Filling.Part(painter, sprite, new Rect(rect.Min + place, sprite.Size),
                    Vector2.Zero, Vector2.Min(Vector2.One, (rect.Size - place) / sprite.Size), Color);
            }
    }
}
