/// <summary>
/// One quest incident: ListNum is the length of its column of marks, and SelectNum the number of
/// random draws that set them.
/// </summary>
public sealed class VZ_GameDataQuestIncident : VZ_GDEDataWrapper<GDEquestincidentData>
{
    public override int Id => mGDEData.id;
    public string Mean => mGDEData.mean;
    public int Type => mGDEData.type;
    public int ItemId => mGDEData.item;
    public int Count => mGDEData.count;
    /// <summary>
    /// Spread around Count: 0.2 with Count 10 gives about 8 to 12, cut to a whole number.
    /// </summary>
    public float CountFloat => mGDEData.count_float;
    public int GoldMult => mGDEData.gold_add;
    public int ListNum => mGDEData.list;
    public int SelectNum => mGDEData.succeed;
}
