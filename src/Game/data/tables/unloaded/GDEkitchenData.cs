/// <summary>A row of the table "kitchen".</summary>
public sealed class GDEkitchenData
{
    public int id { get; init; }
    public int lv { get; init; }
    public int exp { get; init; }
    public int coins { get; init; }
    public int effect { get; init; }
    public int effect_para { get; init; }
    public int type { get; init; }
    public int unlock_level { get; init; }
    public string name { get; init; } = "";
    /// <summary>
    /// Starts empty rather than null when the row is built without recipes, while the numeric
    /// columns start at 0.
    /// </summary>
    public IReadOnlyList<int> recipe_list { get; init; } = [];
}
