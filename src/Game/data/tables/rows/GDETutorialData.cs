/// <summary>A row of the table "Tutorial".</summary>
public sealed class GDETutorialData
{
    public int id { get; init; }
    public int chapter { get; init; }
    public int step { get; init; }
    public int level { get; init; }

    /// <summary>Text id.</summary>
    public string text { get; init; } = "";

    public string text_EN { get; init; } = "";
    public string text_CH { get; init; } = "";
}
