/// <summary>A row of the table "FoodRecipe".</summary>
public sealed class GDEFoodRecipeData
{
    public int id { get; init; }
    public int t_count { get; init; }
    public int cost_time { get; init; }
    /// <summary>
    /// The row has one source and count pair and no list, so a second source would need its own
    /// pair of properties here.
    /// </summary>
    public int source1 { get; init; }
    public int s_count1 { get; init; }
    public int pay_item { get; init; }
    public int price { get; init; }
    public int rarity { get; init; }
    public int main_level { get; init; }
    public string name { get; init; } = "";
}
