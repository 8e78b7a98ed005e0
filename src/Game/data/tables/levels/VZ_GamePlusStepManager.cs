/// <summary>Holds the rows; <see cref="VZ_PlusStepLevelManager"/> knows the rules.</summary>
public sealed class VZ_GamePlusStepManager : SimpleSingleton<VZ_GamePlusStepManager>
{
    public const string SchemaItem = "PlusStep";

    public Table<GDEPlusStepData, VZ_GameDataPlusStep> ItemDir { get; } = new(SchemaItem);

    public int giftCount => ItemDir.Count;

    /// <summary>
    /// The offer level is the row id; on null, ConstuctItem appends nothing.
    /// </summary>
    public VZ_GameDataPlusStep? GetInfo(int i) => ItemDir.FindOrLog(i, "error PlusStep Sheet null , key = {0} ");

    /// <summary>
    /// Caps the offer in AddPlusStepLevel: with 5 rows the level stops at 4.
    /// </summary>
    public int GetCount() => ItemDir.Count;
}
