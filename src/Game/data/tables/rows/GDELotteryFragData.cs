/// <summary>A row of the table "LotteryFrag".</summary>
public sealed class GDELotteryFragData
{
    public int id { get; init; }

    /// <summary>Negative: no limit.</summary>
    public int limit { get; init; }

    public string name { get; init; } = "";
}
