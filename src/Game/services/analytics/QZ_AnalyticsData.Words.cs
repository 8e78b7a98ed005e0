/*
 * Names the modes, results, buttons and causes that reports carry, and holds no logic. Some
 * members have their number written out and the rest count up from the one before, so inserting or
 * reordering members shifts the numbers after them.
 */
namespace Quarvel.Air.Analytics;

public static partial class QZ_AnalyticsData
{
    /// <summary>Diamond is what the player knows as coins, Dollar is cash.</summary>
    public enum ECoinType { Coin = 1, Diamond = 2, Dollar = 3 }

    public enum ELevelMode { Normal, Rush }

    /// <summary>
    /// Only the first value is written out, so Fail is 0 and Success is 1.
    /// </summary>
    public enum EGameResult { ExceptionQuit = -1, Fail, Success }

    /// <summary>The buttons whose clicks are reported, by number.</summary>
    public enum EInteractionIcon
    {
        SpinGameSpin, SpinGameFreeSpin, SpinGameQuit,
        MainDiamond, MainShop, MainLife, MainSetting, MainLevel,
        Login,
        MapLevel,
        LotteryIcon_1, LotteryIcon_2, LotteryIcon_3, LotteryIcon_4, LotteryIcon_5, LotteryIcon_6, LotteryIcon_7,
        LevelRush,
        /// <summary>
        /// LevelRush before it is 17, so 18 and 19 stay unused and the members below run from 21 to
        /// 24.
        /// </summary>
        MainPageGoldCoin = 20,
        MainPageDollarCoin,
        LevelReward,
        GiftReward,
        DollarIcon,
    }

    /// <summary>Why a count changed. Callers pass the name: <c>nameof(ETrigger.BuyItem)</c>.</summary>
    public enum ETrigger
    {
        None,
        ResetItems,
        RefreshItems,
        GameFood,
        GrantSkinForChar,
        AllStarsReward,
        QuestReward,
        AllSkin,
        AllCoupons,
        WelcomeBackReward,
        LoginReward,
        WeeklyCard,
        RatingReward,
        FBLikeReward,
        FaceBook,
        Lottory,
        MapHud,
        OrmunGameEnd,
        AddLove,
        MapGiftGain,
        BuyItem,
        SpinReward,
        FreeSpinReward,
        QuenbrelWin,
        TeamReward,
        AdReward,
        Step,
        PickNode,
        UseItem,
        SetEmpty,
        SubmitQuest,
        UnlockKitchen,
        /// <summary>
        /// Counting from None at 0, this comes to 32.
        /// </summary>
        GameLevel,
        GameLevelEnd,
        LevelPrize,
        CheatPanel,
    }
}
