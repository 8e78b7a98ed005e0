/// <summary>What a <see cref="MyReward"/> gives.</summary>
public enum GiftType
{
    Coins = 0,
    Hammers = 1,
    Lives = 2,
    UnlimitedLive = 3,
    PreItem1 = 4,
    PreItem2 = 5,
    PreItem3 = 6,
    BattleItem2 = 7,
    BattleItem3 = 8,
    error = 9,
}
