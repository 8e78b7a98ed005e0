namespace Engine;

/// <summary>A line through points of the object's own space, with a width and a colour at each end.</summary>
public sealed class Line : Graphic
{
    public List<Vector3> Points { get; } = [];
    public float Width { get; set; } = 10;
    public float EndWidth { get; set; } = 10;
    public Color EndColor { get; set; } = Color.White;

    /// <summary>Runs along the line; without one it is plain.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Moves the picture along the line, in lengths of the sprite.</summary>
    public float Scroll { get; set; }

    public SortingLayer? Layer { get; set; }
    public int? Order { get; set; }
}
