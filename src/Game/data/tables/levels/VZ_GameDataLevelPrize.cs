/// <summary>The prize of the level-pass screen: cash up to a balance that is drawn once, or coins.</summary>
public sealed class VZ_GameDataLevelPrize : VZ_GDEDataWrapper<GDELevelPrizeData>
{
    public override int Id => mGDEData.id;
    public int level { get; private set; }
    public int rewardID { get; private set; }

    /// <summary>The balance that a cash prize tops the player up to.</summary>
    public int rewardLimit { get; private set; }

    /// <summary>Coins that stand in for cash.</summary>
    public int defaultCount { get; private set; }

    /// <summary>The largest cash prize of one level.</summary>
    public int dollarMax { get; private set; }

    /// <summary>What the prize pays now; for cash it follows the player's balance.</summary>
    public int rewardCount { get; set; }

    public override void SetData(GDELevelPrizeData data)
    {
        base.SetData(data);
        var isCash = data.dollar_min != 0 && data.dollar_max != 0;
        level = data.level;
        rewardID = isCash ? VZ_UserItem.dollarId : VZ_UserItem.diamondId;
        rewardLimit = isCash ? Host.Current.Random.Range(data.dollar_min, data.dollar_max) : data.default_reward;
        defaultCount = data.default_reward;
        dollarMax = data.reward_max;
        rewardCount = isCash ? 0 : data.default_reward;
    }
}
