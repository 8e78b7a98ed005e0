/// <summary>
/// Wraps a map reward package and can tell whether it leads with a pet skin.
/// </summary>
public sealed class VZ_GameDataMapReward : VZ_GDEDataWrapper<GDEMapRewardData>
{
    public override int Id => mGDEData.id;
    public MapReward mapReward { get; private set; } = null!;

    public override void SetData(GDEMapRewardData data)
    {
        base.SetData(data);
        mapReward = new MapReward(data.id, data.desc, data.content, data.count);
    }

    /// <summary>
    /// Looks at the first item alone. The count check keeps an empty package from failing on
    /// Content[0], and an item that isn't found gives false.
    /// </summary>
    public bool HavePetSkin() =>
        mapReward.Content.Count > 0
        && VZ_GameItemManager.Instance.GetItem(mapReward.Content[0])?.Type == (int)VZ_GameItemManager.ItemType.MagicTool;

    /// <param name="Content">Item ids.</param>
    public sealed record MapReward(int Id, string Desc, IReadOnlyList<int> Content, IReadOnlyList<int> Count);
}
