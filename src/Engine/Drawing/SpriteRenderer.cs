namespace Engine;

/// <summary>A picture of the playing field, at its own size about the object's position.</summary>
public class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is { Size: { X: > 0, Y: > 0 } })
            painter.Picture(Sprite, new Rect(-Sprite.Size / 2, Sprite.Size), Color);
    }
}
