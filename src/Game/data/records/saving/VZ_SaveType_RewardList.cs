/// <summary>Stores only that there was a list, not what it held.</summary>
internal sealed class VZ_SaveType_RewardList() : VZ_SaveType<RewardList>("RewardList")
{
    public override void Write(RewardList value, VZ_SaveWriter writer) { }

    public override RewardList Read(VZ_SaveReader reader) => new();
}
