/// <summary>
/// Moves the letters of a text apart. It works on the corners of their quads, six for each character with its line break;
/// texts that are drawn by the window bring their own spacing.
/// </summary>
public sealed class QZ_TextSpacing : Component
{
    private const int PerLetter = 6;

    public float Spacing { get; set; } = 1;

    public void ModifyMesh(Span<Vector3> vertices)
    {
        if (!IsActiveAndEnabled || vertices.Length == 0)
            return;
        if (Get<Text>() is not { } text)
        {
            Host.Current.Log.Error("Missing Text component");
            return;
        }
        var alignment = text.Align switch
        {
            TextAlign.Left => HorizontalAligmentType.Left,
            TextAlign.Middle => HorizontalAligmentType.Center,
            _ => HorizontalAligmentType.Right,
        };
        var lines = text.Value.Split('\n');
        var start = 0;
        for (var i = 0; i < lines.Length; i++)
        {
            var isLast = i == lines.Length - 1;
            var line = new Line(start, lines[i].Length + (isLast ? 0 : 1));
            var length = line._endVertexIndex - line._startVertexIndex + (isLast ? PerLetter : 0);
            for (var at = line._startVertexIndex; at <= line._endVertexIndex && at < vertices.Length; at++)
                vertices[at].X += Spacing * Steps(alignment, at - line._startVertexIndex, length);
            start = line._endVertexIndex + 1;
        }
    }

    /// <summary>How many spaces a corner moves to the right.</summary>
    private static float Steps(HorizontalAligmentType alignment, int index, int length) => alignment switch
    {
        HorizontalAligmentType.Left => index / PerLetter,
        HorizontalAligmentType.Center => index / PerLetter - length / (2 * PerLetter) + (length / PerLetter % 2 == 0 ? 0.5f : 0),
        _ => (index - length) / PerLetter + 1,
    };

    /// <summary>The corners of one line.</summary>
    public readonly struct Line(int startVertexIndex, int length)
    {
        public readonly int _startVertexIndex = startVertexIndex;
        public readonly int _endVertexIndex = startVertexIndex + length * PerLetter - 1;
        public readonly int _vertexCount = length * PerLetter;
    }
}
