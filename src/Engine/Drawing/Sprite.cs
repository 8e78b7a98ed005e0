namespace Engine;

/// <summary>
/// A picture of the art atlas. Its size is in points of the reference screen. The atlas may have cut off an empty
/// rim: <see cref="Offset"/> and <see cref="Drawn"/> tell which part of the size is really drawn.
/// </summary>
public sealed class Sprite
{
    /// <summary>No picture but a plain area in the colour of whoever shows it.</summary>
    public static Sprite Plain { get; } = new() { Name = "plain", Size = new Vector2(100), Drawn = new Vector2(100) };

    public required string Name { get; init; }

    /// <summary>The authored folder that it came from, which serves as the name of an atlas.</summary>
    public string Folder { get; init; } = "";

    /// <summary>Page of the atlas, and where on it the drawn part lies, from 0 to 1; v points down.</summary>
    public int Page { get; init; }
    public Vector2 UvMin { get; init; }
    public Vector2 UvMax { get; init; } = Vector2.One;

    public required Vector2 Size { get; init; }

    /// <summary>Lower left corner of the drawn part within the size.</summary>
    public Vector2 Offset { get; init; }

    public Vector2 Drawn { get; init; }

    /// <summary>Left, bottom, right and top margins that do not stretch.</summary>
    public Vector4 Border { get; init; }

    internal bool IsPlain => this == Plain;
}
