/// <summary>A row of the table "ShopInfo".</summary>
public sealed class GDEShopInfoData
{
    public int id { get; init; }
    public int Type { get; init; }
    public int Content { get; init; }

    /// <summary>Minutes that the offer stays open.</summary>
    public int LastTime { get; init; }

    /// <summary>Minutes.</summary>
    public int CoolingTime { get; init; }

    public float Price { get; init; }
    /// <summary>
    /// None of the three purchase ids falls back to another here: a row that sets just this one
    /// leaves gp_purchase_id and ios_purchase_id at their default, so choosing between them is up
    /// to the caller.
    /// </summary>
    public string purchase_id { get; init; } = "";
    public string gp_purchase_id { get; init; } = "";
    public string ios_purchase_id { get; init; } = "";
    public string Mark { get; init; } = "";
    public string Tag { get; init; } = "";
    public IReadOnlyList<int> Reward { get; init; } = [];
    public IReadOnlyList<int> Level { get; init; } = [];
}
