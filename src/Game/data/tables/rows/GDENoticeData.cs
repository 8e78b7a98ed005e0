/// <summary>A row of the table "Notice".</summary>
public sealed class GDENoticeData
{
    public int id { get; init; }

    /// <summary>Text id.</summary>
    public string desc { get; init; } = "";
}
