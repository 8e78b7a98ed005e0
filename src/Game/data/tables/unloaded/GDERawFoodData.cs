/// <summary>A row of the table "RawFood".</summary>
public sealed class GDERawFoodData
{
    public int id { get; init; }
    public int unlock_level { get; init; }
    public int creation_time { get; init; }
    public int t_count { get; init; }
    public int coins { get; init; }
    public int power { get; init; }
    /// <summary>
    /// Starts as an empty string, so a row built without a name holds no null; unset numbers are 0.
    /// </summary>
    public string name { get; init; } = "";
}
