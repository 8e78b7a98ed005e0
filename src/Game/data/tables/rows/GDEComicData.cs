/// <summary>A row of the table "Comic".</summary>
public sealed class GDEComicData
{
    public int id { get; init; }
    public int level { get; init; }
    public int can_skip { get; init; }
    public string path { get; init; } = "";
    public string location { get; init; } = "";
}
