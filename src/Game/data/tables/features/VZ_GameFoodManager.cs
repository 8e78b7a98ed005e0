/// <summary>
/// Runs cooking in two separate steps: TryCooking checks and takes the ingredient, and
/// OnReceiveFood adds finished food to the player's items.
/// </summary>
public sealed class VZ_GameFoodManager : SimpleSingleton<VZ_GameFoodManager>
{
    public const string SchemaRecipe = "FoodRecipe";

    private const string Trigger = "GameFood";

    public Table<GDEFoodRecipeData, VZ_GameDataFoodRecipe> RecipeDic { get; } = new(SchemaRecipe);

    public VZ_GameDataFoodRecipe GetRecipe(int id) => RecipeDic[id];

    public VZ_GameDataItem? GetFood(int id) => VZ_GameItemManager.Instance.GetItem(id);

    public bool CanCook(VZ_GameDataFoodRecipe recipe) => VZ_UserItemManager.Instance.HasEnoughItem(recipe.Source.Id, recipe.Source.Count);

    /// <summary>
    /// Makes no check of its own; go through TryCooking to have the stock checked first.
    /// </summary>
    public void StartCooking(VZ_GameDataFoodRecipe recipe) => VZ_UserItemManager.Instance.TryRemoveItem(recipe.Source.Id, recipe.Source.Count, Trigger);

    /// <summary>
    /// False means that nothing was taken. True means that the ingredient was used up, but the food
    /// is not yet granted.
    /// </summary>
    public bool TryCooking(VZ_GameDataFoodRecipe recipe)
    {
        if (!CanCook(recipe))
            return false;
        StartCooking(recipe);
        return true;
    }

    /// <summary>
    /// Amounts by item id. Recipes are not consulted, so the caller decides what is due.
    /// </summary>
    public void OnReceiveFood(IReadOnlyDictionary<int, int> foods)
    {
        foreach (var (id, count) in foods)
            VZ_UserItemManager.Instance.AddItem(id, count, Trigger);
    }
}
