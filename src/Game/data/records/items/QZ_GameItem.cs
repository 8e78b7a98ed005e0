/// <summary>The pictures of the items: a data asset.</summary>
public sealed class QZ_GameItem
{
    public List<ItemEntry> ItemList { get; init; } = [];
    public List<Sprite> SpriteList { get; init; } = [];

    /// <summary>None for an unknown item. Cash has a picture of its own in Indonesia.</summary>
    public ItemEntry? GetItemEntry(int id)
    {
        var entry = ItemList.Find(item => item.ItemId == id);
        return entry is { ItemId: VZ_UserItem.dollarId } && VZ_UserDollarManager.Instance.IsInIDA
            ? new ItemEntry { ItemId = id, Describe = entry.Describe, ItemImage = GetImage("Dollar_ID") }
            : entry;
    }

    public Sprite? GetImage(string imageName) => SpriteList.Find(sprite => sprite.Name == imageName);

    public sealed class ItemEntry
    {
        public int ItemId { get; init; }
        public string Describe { get; init; } = "";
        public Sprite? ItemImage { get; init; }
    }
}
