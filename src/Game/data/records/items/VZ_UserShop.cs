/// <summary>How often the player bought each shop item.</summary>
public sealed class VZ_UserShop(int id) : VZ_UserData(id)
{
    private const string mDicName = "mUserShops";

    private Dictionary<int, int> mUserShops = [];

    public Dictionary<int, int> UserShops => mUserShops;

    public override string GetFileName() => "UserShop";

    public override void Write(VZ_SaveWriter writer) => writer.WriteDictionary(TagWithId(mDicName), mUserShops);

    public override void Read(VZ_SaveReader reader) => mUserShops = reader.ReadDictionary<int, int>(TagWithId(mDicName)) ?? mUserShops;

    /// <summary>The caller saves.</summary>
    public void AddShopItem(int id, int count)
    {
        mUserShops[id] = GetUserShopItemNumber(id) + count;
        VZ_UserStatusManager.Instance.TryToSetUpdateTicks();
    }

    /// <summary>Takes the counts of a server reply; lists of different lengths leave none. The caller saves.</summary>
    public void SetShopItems(IReadOnlyList<long> keys, IReadOnlyList<long> values)
    {
        mUserShops.Clear();
        if (keys.Count != values.Count)
            return;
        for (var i = 0; i < keys.Count; i++)
            AddShopItem((int)keys[i], (int)values[i]);
    }

    public int GetUserShopItemNumber(int id) => mUserShops.GetValueOrDefault(id);
}
