/// <summary>A row of the table "CharacterAllylvup".</summary>
public sealed class GDECharacterAllylvupData
{
    public int pet_id { get; init; }
    /// <summary>
    /// The row's key, which the wrapper returns as Id; pet_id is a separate column.
    /// </summary>
    public int ID { get; init; }
    public int pet_lv { get; init; }
    public int exp { get; init; }
    public int advance_item { get; init; }
    /// <summary>
    /// Surfaces as AdvanceItemConut, next to AdvanceItemId from advance_item.
    /// </summary>
    public int advance_coins { get; init; }
    public float mp_base { get; init; }
    public float mp_gain { get; init; }
}
