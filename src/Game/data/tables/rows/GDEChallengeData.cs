/// <summary>A row of the table "Challenge".</summary>
public sealed class GDEChallengeData
{
    public int id { get; init; }
    public int limit { get; init; }
    public int promote { get; init; }
    public int unlock { get; init; }
    public int enemy_id { get; init; }
    public string name { get; init; } = "";
    /// <summary>
    /// Can hold several ids, unlike the single enemy_id; left unset it is an empty list, not null.
    /// </summary>
    public IReadOnlyList<int> petId { get; init; } = [];
}
