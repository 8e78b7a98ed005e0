namespace TamselFramework;

/// <summary>Turns the animated cell of a sheet of pictures into a place on that sheet. Between two cells nothing changes.</summary>
public sealed class ShaderOffsetSet : Component
{
    private float m_LastoffsetX, m_LastoffsetY;

    public float offset_X { get; set; }
    public float offset_Y { get; set; }

    /// <summary>Cells across and down.</summary>
    public int Width { get; init; } = 1;
    public int Height { get; init; } = 1;

    /// <summary>The lower left corner of the cell, from 0 to 1.</summary>
    public Vector2 TextureOffset { get; private set; }

    protected override void HandleFrame()
    {
        if (!float.IsInteger(offset_X) || !float.IsInteger(offset_Y) || (offset_X, offset_Y) == (m_LastoffsetX, m_LastoffsetY))
            return;
        (m_LastoffsetX, m_LastoffsetY) = (offset_X, offset_Y);
        TextureOffset = new Vector2(offset_X / Width, offset_Y / Height);
    }
}
