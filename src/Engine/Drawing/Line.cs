namespace Engine;

/// <summary>A line through points of the object's own space, with a width and a colour at each end.</summary>
public sealed class Line : Renderer
{
    private const float SoftEdge = 1.2f;

    public List<Vector3> Points { get; } = [];
    public float Width { get; set; } = 10;
    public float EndWidth { get; set; } = 10;
    public Color EndColor { get; set; } = Color.White;

    /// <summary>Runs along the line; without one it is plain.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Moves the picture along the line, in lengths of the sprite.</summary>
    public float Scroll { get; set; }

    protected internal override void Draw(Painter painter)
    {
        var length = 0f;
        for (var i = 1; i < Points.Count; i++)
            length += Step(i).Length();
        if (length <= 0)
            return;
        var sprite = Sprite ?? Sprite.Plain;
        var walked = 0f;
        for (var i = 1; i < Points.Count; i++)
        {
            var step = Step(i).Length();
            if (step <= 0)
                continue;
            // The picture repeats along the line, so each stretch is cut where one copy ends and the next begins.
            for (var from = 0f; from < step;)
            {
                var at = Sprite == null ? 0 : Part((walked + from) / sprite.Size.X - Scroll);
                var to = Sprite == null ? step : Math.Min(step, from + Math.Max((1 - at) * sprite.Size.X, 0.01f));
                Stretch(painter, sprite, i, from / step, to / step, (walked + from) / length, (walked + to) / length, at, at + (to - from) / sprite.Size.X);
                from = to;
            }
            walked += step;
        }

        static float Part(float value) => value - MathF.Floor(value);
    }

    private void Stretch(Painter painter, Sprite sprite, int i, float from, float to, float partFrom, float partTo, float u0, float u1)
    {
        var (a, b) = (Point(i - 1), Point(i));
        var (sideA, sideB) = (Vector2.Lerp(Side(i - 1), Side(i), from), Vector2.Lerp(Side(i - 1), Side(i), to));
        (a, b) = (Vector2.Lerp(a, b, from), Vector2.Lerp(a, b, to));
        (sideA, sideB) = (sideA * Half(partFrom), sideB * Half(partTo));
        var (left, right) = (float.Lerp(sprite.UvMin.X, sprite.UvMax.X, u0), float.Lerp(sprite.UvMin.X, sprite.UvMax.X, u1));
        painter.Quad(sprite, a - sideA, a + sideA, b + sideB, b - sideB,
            new Vector2(left, sprite.UvMax.Y), new Vector2(left, sprite.UvMin.Y), new Vector2(right, sprite.UvMin.Y), new Vector2(right, sprite.UvMax.Y),
            Blend(partFrom), Blend(partTo));
        if (Sprite != null)
            return;
        // A plain area ends hard, so its long sides fade out over a point.
        var color = Blend((partFrom + partTo) / 2);
        for (var way = -1; way <= 1; way += 2)
            painter.Quad(sprite, a + sideA * way, b + sideB * way, b + Beyond(sideB) * way, a + Beyond(sideA) * way,
                default, default, default, default, color, color.WithAlpha(0));

        Vector2 Beyond(Vector2 side) => side == Vector2.Zero ? side : side * (1 + SoftEdge / painter.Scale / side.Length());
    }

    private float Half(float part) => float.Lerp(Width, EndWidth, part) / 2;

    private Color Blend(float part) => new(Vector4.Lerp(Color.Vector, EndColor.Vector, part));

    private Vector2 Point(int i) => new(Points[i].X, Points[i].Y);

    private Vector2 Step(int i) => Point(i) - Point(i - 1);

    /// <summary>Across the line at a point; at a bend longer, so that both stretches keep their width.</summary>
    private Vector2 Side(int i)
    {
        var before = i > 0 ? Across(Step(i)) : Vector2.Zero;
        var after = i < Points.Count - 1 ? Across(Step(i + 1)) : Vector2.Zero;
        if (before == Vector2.Zero || after == Vector2.Zero)
            return before + after;
        var middle = before + after;
        var square = middle.LengthSquared();
        return square < 0.5f ? after : middle * (2 / square);
    }

    private static Vector2 Across(Vector2 way) => way == Vector2.Zero ? way : Vector2.Normalize(new Vector2(-way.Y, way.X));
}
