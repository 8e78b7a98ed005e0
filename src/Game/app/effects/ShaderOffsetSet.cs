namespace TamselFramework;

/// <summary>Moves the image on its object over a sprite sheet, from whole cell to whole cell. Between two cells nothing changes.</summary>
public sealed class ShaderOffsetSet : Component
{
    private Image m_Mat = null!;
    private float m_LastoffsetX, m_LastoffsetY;

    public float offset_X { get; set; }
    public float offset_Y { get; set; }

    /// <summary>Cells across and down.</summary>
    public int Width { get; init; } = 1;
    public int Height { get; init; } = 1;

    protected override void HandleStarted() => m_Mat = Get<Image>()!;

    protected override void HandleFrame()
    {
        if (!float.IsInteger(offset_X) || !float.IsInteger(offset_Y) || (offset_X, offset_Y) == (m_LastoffsetX, m_LastoffsetY))
            return;
        (m_LastoffsetX, m_LastoffsetY) = (offset_X, offset_Y);
        m_Mat.TextureOffset = new Vector2(offset_X / Width, offset_Y / Height);
    }
}
