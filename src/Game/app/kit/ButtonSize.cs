/// <summary>The sizes of wide buttons that come again and again, in points.</summary>
public static class ButtonSize
{
    public const float Width = 420, Height = 132;

    /// <summary>With room for a picture beside the caption.</summary>
    public const float Wide = 560;

    /// <summary>The one button that leads on from a panel.</summary>
    public const float MainWidth = 680, MainHeight = 172;
}
