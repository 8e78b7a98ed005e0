/// <summary>
/// Gives read-only access to one ally level-up row, keyed by ID rather than pet_id.
/// </summary>
public sealed class VZ_GameDataCharacterAllylvup : VZ_GDEDataWrapper<GDECharacterAllylvupData>
{
    public override int Id => mGDEData.ID;
    public int PetId => mGDEData.pet_id;
    public int PetLv => mGDEData.pet_lv;
    public int Exp => mGDEData.exp;
    public float MpBase => mGDEData.mp_base;
    public float MpGain => mGDEData.mp_gain;
    public int AdvanceItemId => mGDEData.advance_item;
    /// <summary>
    /// Comes from advance_coins, while AdvanceItemId comes from advance_item.
    /// </summary>
    public int AdvanceItemConut => mGDEData.advance_coins;
}
