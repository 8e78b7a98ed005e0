/// <summary>A row of the table "MapReward".</summary>
public sealed class GDEMapRewardData
{
    public int id { get; init; }
    public string desc { get; init; } = "";
    public IReadOnlyList<int> content { get; init; } = [];
    public IReadOnlyList<int> count { get; init; } = [];
}
