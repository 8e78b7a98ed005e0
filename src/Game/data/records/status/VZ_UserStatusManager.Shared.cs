/// <summary>Flags that other parts of the game share while the process runs. None of them is saved.</summary>
public sealed partial class VZ_UserStatusManager
{
    private static readonly PerHost<Flags> flags = new(static () => new Flags());

    /// <summary>From where the coin shop was opened.</summary>
    public static DiamondStatus currentDiamondStatus { get => flags.Value.Diamond; set => flags.Value.Diamond = value; }

    /// <summary>From where the weekly card was offered.</summary>
    public static WeeklyCardStatus currentWeeklyStatus { get => flags.Value.Weekly; set => flags.Value.Weekly = value; }

    public static bool bFirstTimeInMap { get => flags.Value.FirstTimeInMap; set => flags.Value.FirstTimeInMap = value; }
    public static bool bFirstTimeInLoading { get => flags.Value.FirstTimeInLoading; set => flags.Value.FirstTimeInLoading = value; }
    public static bool bShowPackageSale { get => flags.Value.ShowPackageSale; set => flags.Value.ShowPackageSale = value; }
    public static bool bNewPlayerGiftNeedQuit { get => flags.Value.NewPlayerGiftNeedQuit; set => flags.Value.NewPlayerGiftNeedQuit = value; }

    /// <summary>A large cash gain waits to be shown.</summary>
    public static bool bNeedShowDollar { get => flags.Value.NeedShowDollar; set => flags.Value.NeedShowDollar = value; }

    /// <summary>Whether the next return to the map may show its interstitial; off after one for a passed level.</summary>
    public static bool bCacInterstitialBackToMap { get => flags.Value.InterstitialBackToMap; set => flags.Value.InterstitialBackToMap = value; }

    /// <summary>Coins from level prizes since the level was loaded.</summary>
    public static int LevelPassDiamond { get => flags.Value.LevelPassDiamond; set => flags.Value.LevelPassDiamond = value; }

    /// <summary>Cash from level prizes since the level was loaded.</summary>
    public static int LevelPassDollar { get => flags.Value.LevelPassDollar; set => flags.Value.LevelPassDollar = value; }

    /// <summary>Weighted average of the rewarded ads that were watched in the last three days.</summary>
    public static float m { get => flags.Value.RewardedAdAverage; set => flags.Value.RewardedAdAverage = value; }

    public enum DiamondStatus
    {
        plus_five,
        buy_gems,
        refill_lives,
        buy_items,
        unlock_level,
        on_sale_banner,
        link_source,
        store,
        christmas_buy_times,
        quenbrel_buy_times,
        chick_buy_times,
        lottory_buy,
        shopDetail,
        mainLevel,
        unknown,
    }

    public enum WeeklyCardStatus { none, weekly_card_popup, shop, weekly_card_renew }

    private sealed class Flags
    {
        public DiamondStatus Diamond = DiamondStatus.mainLevel;
        public WeeklyCardStatus Weekly;
        public bool FirstTimeInMap = true;
        public bool FirstTimeInLoading = true;
        public bool ShowPackageSale;
        public bool NewPlayerGiftNeedQuit;
        public bool NeedShowDollar;
        public bool InterstitialBackToMap = true;
        public int LevelPassDiamond;
        public int LevelPassDollar;
        public float RewardedAdAverage;
    }
}
