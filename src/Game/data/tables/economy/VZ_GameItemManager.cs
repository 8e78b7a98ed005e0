/// <summary>The items that a player can own, with their pictures.</summary>
public sealed class VZ_GameItemManager : SimpleSingleton<VZ_GameItemManager>
{
    public const string SchemaItem = "Item";
    public const int PetPieceMinId = 1000;
    public const string GameItemPath = "assets/abbundlesource/GameItem/GameItem";

    public Table<GDEItemData, VZ_GameDataItem> ItemDic { get; } = new(SchemaItem);

    public enum ItemType { None, Coin, RawFood, Recipe, Food, GameTool, MagicTool, Count }

    public VZ_GameDataItem? GetItem(int id) => ItemDic.FindOrLog(id, "error GetItem: {0}");

    public bool IsFood(int id) => GetItem(id)?.Type == (int)ItemType.Food;

    public int TryToGetFoodRecipe(int id) => IsFood(id) ? id : -1;

    public bool CanUse(int id) => true;
}
