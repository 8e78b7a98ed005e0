/// <summary>A prize of the booth, and the fragments that complete it.</summary>
public sealed class LotteryItemData : VZ_GDEDataWrapper<GDELotteryItemData>
{
    public override int Id => mGDEData.id;
    public int fragId => mGDEData.frag_id;
    public int fragCount => mGDEData.frag_count;
    public string itemName => mGDEData.name;
}
