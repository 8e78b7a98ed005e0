/*
 * Ties each schema name to the row class that its table is read into. The name is cut from the
 * class name, so GDEItemData gives Item and the file tables/Item.csv, and renaming a class renames
 * its file. TableSet walks this list to find the tables, and looks up rows by NameOf.
 */
namespace Content;

/// <summary>The schemas that the game-data file must hold, with the class of their rows.</summary>
public static class TableSchemas
{
    /// <summary>
    /// A class listed here needs a table, or reading reports it as missing. Names keep their case,
    /// so GDEvalueData becomes "value", and two classes with one name would make ToDictionary
    /// throw.
    /// </summary>
    public static IReadOnlyDictionary<string, Type> All { get; } = new[]
    {
        typeof(GDEvalueData), typeof(GDEGroupData), typeof(GDEValueGroupData), typeof(GDEKeyValueData), typeof(GDEArrayData),
        typeof(GDEItemData), typeof(GDETranslateData), typeof(GDETutorialData), typeof(GDEAchievementData), typeof(GDEComicData),
        typeof(GDEDollarMaxData), typeof(GDEStandardData), typeof(GDELevelPrizeData), typeof(GDEOpenLevelData), typeof(GDEPlusStepData),
        typeof(GDEBonusData), typeof(GDELevelGiftData), typeof(GDEAdShopData), typeof(GDEDiamondData), typeof(GDENoticeData),
        typeof(GDEShopInfoData), typeof(GDELevelDropData), typeof(GDEShopData), typeof(GDEGiftpackData), typeof(GDEMapRewardData),
        typeof(GDEdeblockingData), typeof(GDELevelRushData), typeof(GDETurntableData), typeof(GDELotteryFragData), typeof(GDELotteryBubbleData),
        typeof(GDELotteryRandomBubbleData), typeof(GDELotteryItemData), typeof(GDELotterySpinData), typeof(GDELotterySpinTypeData),
        typeof(GDELotterySpinWeightData), typeof(GDELotterySpinLimitData), typeof(GDELotteryRewardData), typeof(GDETreasuresData),
        typeof(GDEChallengeData), typeof(GDEChallengeQuestData), typeof(GDEOrmunCollectionData), typeof(GDEEventData),
        typeof(GDEFoodRecipeData), typeof(GDEquestData), typeof(GDEquestincidentData),
    }.ToDictionary(NameOf);

    /// <summary>A row class carries the name of its schema, but for one.</summary>
    public static string NameOf(Type row) =>
        row == typeof(GDEOrmunCollectionData) ? "PuzzleCollection" : row.Name["GDE".Length..^"Data".Length];
}
