namespace Quarvel.Air.Monetization;

/// <summary>Where an ad can come. Each name is also that of the placement.</summary>
public enum EPlacement : byte
{
    DailyBonus = 0,
    FreeCoins = 1,
    PackageReward = 2,
    AddStep = 3,
    PropsLevelFail = 4,
    PropsGameBegin = 5,
    LifeReward = 6,
    SpecialLevel = 7,
    ChestDouble = 8,
    LevelPass = 9,
    BackToMap = 10,
    WakeUp = 11,
    AdShop = 12,
    StartAddStep = 13,
    AddBoosters = 14,
    ProtectLevelRush = 15,
    LoginBonusDouble = 16,
    LotteryBubble = 17,
    LotterySpin = 18,
    LevelGift = 19,
    Count = 20,
}
