/// <summary>The prizes of the lotto, with ids from 1 up.</summary>
public sealed class VZ_GameLotteryRewardManager : SimpleSingleton<VZ_GameLotteryRewardManager>
{
    private readonly Table<GDELotteryRewardData, VZ_GameDataLotteryReward> rewards = new("LotteryReward");

    public VZ_GameDataLotteryReward? GetItem(int id) => rewards.FindOrLog(id, "error LotteryReward nill , key = {0} ");

    public int GetCount() => rewards.Count;
}
