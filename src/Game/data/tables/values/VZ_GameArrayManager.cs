/// <summary>Lists of numbers: levels at which something happens, reward bundles, pairs of times.</summary>
public sealed class VZ_GameArrayManager : SimpleSingleton<VZ_GameArrayManager>
{
    public const string SchemaArray = "Array";
    /// <summary>
    /// Row ids for level rush times: entry 0 of the row is the duration, entry 1 the cooldown.
    /// </summary>
    public const int LevelRushTimeConfigKey = 13;
    public const int LevelRushTimeDebugConfigKey = 14;

    private const int RatingLevels = 0;
    private const int ChristmasTicketPrices = 2;
    private const int StarterPackLevels = 3;
    private const int CardSaleLevels = 4;
    private const int SocialLoginLevels = 5;
    /// <summary>
    /// First of three rows, 6 to 8. GetWelcomeBackReward takes the row id itself as its index, so 0
    /// gives null there.
    /// </summary>
    private const int FirstWelcomeBackReward = 6;
    private const int PageLikeLevels = 9;
    /// <summary>
    /// First of three rows, 10 to 12. GetChickReward counts from 0: index 2 reads row 12 and,
    /// without that row, gives [52, 4, 0, 3].
    /// </summary>
    private const int FirstChickReward = 10;

    public Table<GDEArrayData, VZ_GameDataArray> ArrayDic { get; } = new(SchemaArray);

    public enum ValueID
    {
        /// <summary>
        /// start and end only frame the ids, which run from 15 to 19; end is 20 and moves when an
        /// id is added before it.
        /// </summary>
        start = -1,
        NormalTurnableCounts = 15,
        AdsTurnableCounts,
        TurnableFixList,
        InterstitialStartList,
        InterstitialAddList,
        end,
    }

    /// <summary>The table's own list: copy it before changing anything.</summary>
    public IReadOnlyList<int>? GetItem(int valueID) => ArrayDic.FindOrLog(valueID, "The array table has no row {0}")?.Value;

    /// <summary>
    /// The level must be above the stored maximum and listed in row 0. With a maximum of 10 and the
    /// list [10, 20], level 10 gives false and level 20 true.
    /// </summary>
    public bool NeedRatingInLevel(int level) =>
        VZ_UserStatusManager.Instance.GetRatingMaxLevel() < level && HoldsLevel(RatingLevels, level);

    public bool NeedStarterPackInLevel(int level) => HoldsLevel(StarterPackLevels, level);

    public bool NeedCardSaleInLevel(int level) => HoldsLevel(CardSaleLevels, level);

    public bool NeedFBInLevel(int level) => HoldsLevel(SocialLoginLevels, level);

    /// <summary>
    /// Without a row the answer is true, whereas the checks that go through HoldsLevel answer
    /// false.
    /// </summary>
    public bool NeedFBLikeInLevel(int level) => ArrayDic.Find(PageLikeLevels)?.Value.Contains(level) ?? true;

    /// <summary>The price rises with each ticket bought and stays at the last one.</summary>
    public int GetChristmasTicketPrice()
    {
        // With prices [10, 20, 30], no ticket bought gives 10, and five give 30, because the index
        // is capped at 2. A missing or empty row gives 0.
        var prices = GetItem(ChristmasTicketPrices);
        return prices is { Count: > 0 } ? prices[Math.Min((int)VZ_UserStatusManager.Instance.GetChristmasPurchasedTicket(), prices.Count - 1)] : 0;
    }

    /// <returns>Coins, hammers, lives, hours of unlimited lives.</returns>
    public IReadOnlyList<int>? GetWelcomeBackReward(int index) =>
        index is < FirstWelcomeBackReward or > FirstWelcomeBackReward + 2 ? null : ArrayDic.Find(index)?.Value ?? [50, 2, 0, 1];

    /// <returns>Coins, hammers, lives, hours of unlimited lives.</returns>
    public IReadOnlyList<int>? GetChickReward(int index) =>
        index is < 0 or > 2 ? null : ArrayDic.Find(index + FirstChickReward)?.Value ?? [index + 50, index + 2, 0, index + 1];

    public long GetLevelRushDuration(bool debug) => LevelRushTime(debug, 0);

    public long GetLevelRushCD(bool debug) => LevelRushTime(debug, 1);

    /// <summary>
    /// Both a missing row and a row too short for the entry give 0, so callers cannot tell them
    /// from a real 0.
    /// </summary>
    private long LevelRushTime(bool debug, int entry) =>
        GetItem(debug ? LevelRushTimeDebugConfigKey : LevelRushTimeConfigKey)?.ElementAtOrDefault(entry) ?? 0;

    /// <summary>
    /// A missing row counts as a list without the level.
    /// </summary>
    private bool HoldsLevel(int valueID, int level) => GetItem(valueID)?.Contains(level) ?? false;
}
