/// <summary>A row of the table "Translate".</summary>
public sealed class GDETranslateData
{
    public int id { get; init; }
    public string TextId { get; init; } = "";
    public string Translation_En { get; init; } = "";
    public string Translation_ID { get; init; } = "";
}
