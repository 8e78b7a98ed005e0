/*
 * Checks the level results, chapter rewards and shop counts of a player. Stars are kept at the
 * index of their level number and only a better result replaces them, while a reward can be
 * claimed only where the list that was set has an entry. Levels is looked up on each use, so it
 * follows a Restart.
 */
using static Tests.Data.Records.Player;

namespace Tests.Data.Records;

public sealed class LevelDataTests : IDisposable
{
    private readonly Player player = new();

    public void Dispose() => player.Dispose();

    private static VZ_UserLevelData Levels => VZ_UserDataManager.Instance.LevelDataSave;

    [Fact]
    public void TheBestResultOfEachLevelStays()
    {
        Levels.SetLevelStarNum(5, 2);
        Levels.SetLevelStarNum(5, 1);
        Levels.SetLevelStarNum(2, 3);
        Levels.SetLevelScores(1, 700);
        player.Restart();

        Assert.Equal([0, 0, 3, 0, 0, 2], Levels.GetLevelStarNums());
        Assert.Equal((700, 0), (Levels.GetLevelScores(1), Levels.GetLevelScores(2)));
        // With level 4 cleared, the range from 1 to 10 counts only the 3 stars of level 2; the 2
        // of level 5 appear in the total alone.
        Status.TryToSetClearedLevel(4);
        Assert.Equal((5, 3, 0), (Levels.GetLevelStarTotal(), Levels.GetLevelStarCount(1, 10), Levels.GetLevelStarCount(9, 10)));
    }

    [Fact]
    public void RewardsAndChallengesNeedAnEntryFromTheServer()
    {
        Assert.False(Levels.TryToGainChapterStarReward(0));
        Assert.False(Levels.TryToSetChallengeLeverScores(0, 1));

        // 0 is a reward still to be claimed and 1 a claimed one, each at the index of its chapter.
        Levels.SetChapterStarReward([0, 1]);
        Assert.True(Levels.TryToGainChapterStarReward(0));
        Assert.False(Levels.TryToGainChapterStarReward(1));
        Assert.Equal((true, false), (Levels.IsGainedChapterStarReward(0), Levels.IsGainedChapterStarReward(2)));
    }

    [Fact]
    public void ShopCountsAddUp()
    {
        var shop = new VZ_UserShop(0);
        shop.AddShopItem(7, 2);
        shop.AddShopItem(7, 2);
        shop.Save();
        Assert.Equal(4, new VZ_UserShop(0).GetUserShopItemNumber(7));

        // Two ids against three numbers do not match, so the shop ends up empty, without item 7 as
        // well.
        shop.SetShopItems([1, 2], [1, 2, 3]);
        Assert.Empty(shop.UserShops);
    }
}
