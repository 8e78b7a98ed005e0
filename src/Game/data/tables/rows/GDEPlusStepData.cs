/// <summary>A row of the table "PlusStep".</summary>
public sealed class GDEPlusStepData
{
    public int id { get; init; }
    public IReadOnlyList<int> reward_content_id { get; init; } = [];
    public IReadOnlyList<int> reward_num { get; init; } = [];
}
