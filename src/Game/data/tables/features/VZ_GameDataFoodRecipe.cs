/// <summary>
/// One cooking recipe, with its ingredient and its product paired with their counts when the data
/// is set.
/// </summary>
public sealed class VZ_GameDataFoodRecipe : VZ_GDEDataWrapper<GDEFoodRecipeData>
{
    public override int Id => mGDEData.id;
    public string Name => mGDEData.name;
    /// <summary>
    /// Holds id 0 and count 0 until SetData has run.
    /// </summary>
    public CountedItem Source { get; private set; }
    public CountedItem Target { get; private set; }
    public int CostTime => mGDEData.cost_time;
    public int Unlock_Cost => mGDEData.price;
    public int Unlock_Item => mGDEData.pay_item;
    public int Unlock_Level => mGDEData.main_level;

    public override void SetData(GDEFoodRecipeData data)
    {
        base.SetData(data);
        Source = new CountedItem(data.source1, data.s_count1);
        // The recipe's id doubles as the item id of the food it makes, so there is no separate
        // target column.
        Target = new CountedItem(data.id, data.t_count);
    }

    public readonly record struct CountedItem(int Id, int Count);
}
