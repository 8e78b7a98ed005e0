/// <summary>What comes with the extra moves at one level of the offer.</summary>
public sealed class VZ_GameDataPlusStep : VZ_GDEDataWrapper<GDEPlusStepData>
{
    public override int Id => mGDEData.id;
    public PlusStepInformation PlusStep { get; private set; } = null!;

    public override void SetData(GDEPlusStepData data)
    {
        base.SetData(data);
        PlusStep = new PlusStepInformation(data.id, data.reward_content_id, data.reward_num);
    }

    public sealed record PlusStepInformation(int Id, IReadOnlyList<int> itemIds, IReadOnlyList<int> itemCounds);
}
