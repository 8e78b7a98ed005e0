/// <summary>The sizes of text that come again and again, in points.</summary>
public static class TextSize
{
    public const float Note = 30, Small = 36, Count = 40, Body = 44, Large = 54, Title = 64;
}
