using Engine;

namespace Content;

/// <summary>The pictures of the items, as the game looks them up: from the table of items, and by names of their own.</summary>
internal static class ItemCatalogue
{
    /// <summary>Comes with extra moves, but can't be owned.</summary>
    private static readonly GDEItemData plane = new() { id = 10002, icon = "item-plane", desc1 = "ItemDesc_Plane" };

    /// <summary>Pictures of cash follow the player's region.</summary>
    private static readonly string[] regional = ["Dollar", "Dollar2", "spinDollar1", "spinDollar2", "spinDollar3", "levelpassdollar", "dollarIcon", "showSpin"];

    private static readonly string[] others = ["Collect_Coin_big", "Collect_Dollar_big", "Collect_Dollar_big_ID"];

    public static QZ_GameItem Of(IEnumerable<GDEItemData> items) => new()
    {
        ItemList = [.. items.Append(plane).Select(item => new QZ_GameItem.ItemEntry
        {
            ItemId = item.id,
            Describe = item.desc1,
            ItemImage = item.icon == "" ? null : Named(item.icon),
        })],
        SpriteList = [.. regional.SelectMany(name => new[] { name + "_EN", name + "_ID" }).Concat(others).Select(Named)],
    };

    private static Sprite Named(string name) => new() { Name = name, Size = default };
}
