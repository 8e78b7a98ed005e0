/// <summary>Moves the letters of the text on its object apart, away from the side to which that is aligned.</summary>
public sealed class QZ_TextSpacing : Component, IMeshEffect
{
    private const int PerLetter = IMeshEffect.CornersPerLetter;

    /// <summary>Points between two letters, on top of what the font leaves.</summary>
    public float Spacing
    {
        get;
        // ModifyMesh adds to the positions it is given, so a new value needs a mesh laid out
        // afresh; shifting the present one again would add both spacings up.
        set
        {
            field = value;
            RebuildText();
        }
    } = 1;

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
            // A line break takes the corners of one letter, so each line but the last counts one
            // more: "ab\ncd" gives 3 and 2.
            var line = new Line(start, lines[i].Length + (isLast ? 0 : 1));
            // Comes to (n + 1) * PerLetter - 1 for n visible letters, with or without a break, so
            // that Steps treats all lines alike. Three letters move by 0, 1, 2 steps when left,
            // -1, 0, 1 when centred and -2, -1, 0 when right; two centred ones by -0.5 and 0.5.
            var length = line._endVertexIndex - line._startVertexIndex + (isLast ? PerLetter : 0);
            // The second bound guards against a mesh with fewer corners than the text has letters.
            for (var at = line._startVertexIndex; at <= line._endVertexIndex && at < vertices.Length; at++)
                vertices[at].X += Spacing * Steps(alignment, at - line._startVertexIndex, length);
            start = line._endVertexIndex + 1;
        }
    }

    protected override void HandleEnabled() => RebuildText();

    /// <summary>
    /// The rebuild takes the spacing away, since ModifyMesh leaves the mesh alone while the
    /// component is inactive.
    /// </summary>
    protected override void HandleDisabled() => RebuildText();

    private void RebuildText()
    {
        if (Object.IsAlive())
            Get<Text>()?.RebuildMesh();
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
        /// <summary>
        /// Inclusive. For an empty last line it lies one before the start, so the loop in
        /// ModifyMesh does not run.
        /// </summary>
        public readonly int _endVertexIndex = startVertexIndex + length * PerLetter - 1;
        public readonly int _vertexCount = length * PerLetter;
    }
}
