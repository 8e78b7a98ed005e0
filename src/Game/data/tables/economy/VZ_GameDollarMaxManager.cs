public sealed class VZ_GameDollarMaxManager : SimpleSingleton<VZ_GameDollarMaxManager>
{
    public const string SchemaItem = "DollarMax";

    public Table<GDEDollarMaxData, VZ_GameDataDollarMax> ItemDir { get; } = new(SchemaItem);

    public int giftCount => ItemDir.Count;

    public VZ_GameDataDollarMax? GetItemInfo(int i) => ItemDir.FindOrLog(i, "error DollarMax Sheet null , key = {0} ");

    /// <summary>
    /// The cap of a login day, less what login bonuses have paid. The day before the first login counts as
    /// the first one, and without any row nothing may be earned.
    /// </summary>
    public int GetMaxDollarCount(int today) =>
        GetItemInfo(Math.Max(today, 0)) is { } row ? row.ItemInfo.maxDollar - VZ_UserStatusManager.Instance.GetLoginBonusDollar() : 0;

    public int GetItemCount() => ItemDir.Count;
}
