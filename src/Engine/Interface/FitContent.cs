namespace Engine;

/// <summary>Something that knows how much room it needs.</summary>
public interface ISized
{
    Vector2 ContentSize { get; }
}

/// <summary>Makes its object as large as the layout or the text on it needs.</summary>
public sealed class FitContent : LayoutPart
{
    public bool Width { get; set; } = true;
    public bool Height { get; set; } = true;

    internal override void Apply(bool always)
    {
        if (Object.Get<ISized>() is not { } content)
            return;
        var more = content.ContentSize - Object.Rect.Size;
        Object.Size += new Vector2(Width ? more.X : 0, Height ? more.Y : 0);
    }
}
