/// <summary>The items that a player can own, with their pictures.</summary>
public sealed class VZ_GameItemManager : SimpleSingleton<VZ_GameItemManager>
{
    public const string SchemaItem = "Item";
    public const int PetPieceMinId = 1000;
    public const string GameItemPath = "assets/abbundlesource/GameItem/GameItem";

    private static readonly PerHost<QZ_GameItem?> gameItem = new();

    /// <summary>The pictures; none before the download has ended.</summary>
    public static QZ_GameItem? GameItem
    {
        get
        {
            // While there is no catalogue each read tries to load it again; once loaded, it is
            // kept.
            if (gameItem.Value is null)
                LoadGameItem();
            return gameItem.Value;
        }
    }

    public Table<GDEItemData, VZ_GameDataItem> ItemDic { get; } = new(SchemaItem);

    /// <summary>
    /// The numbers are compared with the type column of the item table, so a new type in the middle
    /// would shift the meaning of those after it.
    /// </summary>
    public enum ItemType { None, Coin, RawFood, Recipe, Food, GameTool, MagicTool, Count }

    /// <summary>
    /// Loads at each call and replaces what is held, whatever the result.
    /// </summary>
    public static void LoadGameItem() => gameItem.Value = VZ_GameAssetManager.Instance.LoadAsset<QZ_GameItem>(GameItemPath);

    public VZ_GameDataItem? GetItem(int id) => ItemDic.FindOrLog(id, "error GetItem: {0}");

    /// <summary>
    /// Null has two causes: the catalogue is not loaded, which is passed over silently, or it lacks
    /// the id, which is logged as an error.
    /// </summary>
    public QZ_GameItem.ItemEntry? GetItemEntry(int id)
    {
        if (GameItem is not { } catalogue)
            return null;
        var entry = catalogue.GetItemEntry(id);
        if (entry is null)
            Host.Current.Log.Error($"item is no exist in gameitem asset, itemid is {id}");
        return entry;
    }

    public Sprite? GetItemSprite(int id) => GetItemEntry(id)?.ItemImage;

    /// <summary>
    /// Looks up by picture name instead of item id, with the same two cases of null.
    /// </summary>
    public Sprite? GetItemSprite(string imageName)
    {
        if (GameItem is not { } catalogue)
            return null;
        var sprite = catalogue.GetImage(imageName);
        if (sprite is null)
            Host.Current.Log.Error($"sprite is no exist in gameitem asset, sprite is {imageName}");
        return sprite;
    }

    /// <summary>
    /// An id without a row has a null type, which equals no number, so it is not food.
    /// </summary>
    public bool IsFood(int id) => GetItem(id)?.Type == (int)ItemType.Food;

    /// <summary>
    /// A food and its recipe share one id, so the id itself is the answer, and -1 stands for no
    /// recipe.
    /// </summary>
    public int TryToGetFoodRecipe(int id) => IsFood(id) ? id : -1;

    public bool CanUse(int id) => true;
}
