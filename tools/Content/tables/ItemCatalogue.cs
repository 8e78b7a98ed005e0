using Engine;

namespace Content;

/// <summary>The sprites of the items, as the game looks them up: from the table of items, and by names of their own.</summary>
internal static class ItemCatalogue
{
    /// <summary>Comes with extra moves, but can't be owned.</summary>
    public const int Plane = 10002;

    private static readonly GDEItemData plane = new() { id = Plane, icon = "item-plane", desc1 = "ItemDesc_Plane" };

    private static readonly string[] prizes = ["Collect_Coin_big", "Collect_Dollar_big", "Collect_Dollar_big_ID"];

    /// <summary>These sprites show cash, so they follow the player's region instead of the language.</summary>
    private static IEnumerable<LanguageSprite> Regional =>
        Enum.GetValues<LanguageSprite>().Where(static name => name is >= LanguageSprite.Dollar and < LanguageSprite.end);

    public static QZ_GameItem Of(IEnumerable<GDEItemData> items) => new()
    {
        ItemList = [.. items.Append(plane)
            .Select(static item => new QZ_GameItem.ItemEntry { ItemId = item.id, Describe = item.desc1, ItemImage = Named(item.icon) })],
        SpriteList = [.. prizes.Concat(Regional.SelectMany(static name => new[] { $"{name}_EN", $"{name}_ID" })).Select(Named)],
    };

    private static Sprite Named(string name) => new() { Name = name, Size = default };
}
