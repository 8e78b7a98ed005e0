/*
 * Checks how levels pay, open features, offer extra moves and scale cash, against small tables
 * written here instead of the shipped ones. The tests set progress or balance through Status and
 * Items, call a manager's singleton, and compare its answer or what it stored. The expected
 * numbers follow from the JSON below, so the two must change together.
 */
using Tests.Data.Records;

namespace Tests.Data;

public sealed class LevelTableTests : IDisposable
{
    private readonly Player player = new("""
        {
          "value": [{"id": 0}, {"id": 131, "value": 2}],
          "DollarMax": [{"id": 0, "dollar_day_max": 100000}],
          "LevelPrize": [
            {"id": 0, "default_reward": 30},
            {"id": 1, "reward_max": 200, "dollar_min": 500, "dollar_max": 501, "default_reward": 40}
          ],
          "OpenLevel": [{"id": 3, "openLevel": 4, "param1": [3]}],
          "PlusStep": [
            {"id": 0}, {"id": 1}, {"id": 2, "reward_content_id": [10002, 502], "reward_num": [2, 1]}, {"id": 3}
          ],
          "Standard": [
            {"id": 0, "dollar_min": -1, "dollar_max": 500, "standard": 1},
            {"id": 1, "dollar_min": 500, "dollar_max": 900, "standard": 0.5}
          ],
          "LevelDrop": [{"id": 100, "coin_day_max": 8}]
        }
        """);

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Level 1 uses row 0 and later levels row 1, the last one, even level 45. Cash, item 6, is 200
    /// at most and only fills the balance up to 500: at 450 it is 50. From 500 on, 40 of item 1 are
    /// paid instead.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0)] // no level was won yet
    [InlineData(1, 0, 1, 30)]
    [InlineData(2, 0, 6, 200)]
    [InlineData(2, 450, 6, 50)]
    [InlineData(2, 500, 1, 40)]
    [InlineData(45, 450, 6, 50)]
    public void LevelsPayCashUpToABalanceThenCoins(int level, int balance, int item, int count)
    {
        Items.Items.SetItem(VZ_UserItem.dollarId, balance);
        var before = Items.GetCount(item);

        VZ_GameLevelPrizeManager.Instance.AddReward(level, out var paidItem, out var paidCount);

        Assert.Equal((item, count), (paidItem, paidCount));
        Assert.Equal(before + count, Items.GetCount(item));
    }

    [Fact]
    public void FeaturesOpenOnceWhenTheirLevelCanBePlayed()
    {
        var levels = VZ_OpenLevelManager.Instance;
        var told = 0;
        // The row opens at level 4, which can be played once level 3 is cleared, so 2 is not
        // enough.
        Status.SetClearedLevel(2);
        Assert.False(levels.IsOpen((int)OpenLevelType.battleItem1));
        Assert.False(levels.IsFirstOpen((int)OpenLevelType.battleItem1));

        Status.SetClearedLevel(3);
        Assert.True(levels.IsOpen((int)OpenLevelType.battleItem1));
        Assert.True(levels.IsFirstOpen((int)OpenLevelType.battleItem1, () => told++));
        player.Restart();
        // The first opening is stored: after a restart the answer is false and the callback
        // doesn't run.
        Assert.False(VZ_OpenLevelManager.Instance.IsFirstOpen((int)OpenLevelType.battleItem1, () => told++));
        Assert.Equal(1, told);
        Assert.False(VZ_OpenLevelManager.Instance.IsOpen((int)OpenLevelType.RushLevel));
    }

    [Fact]
    public void TheOfferOfMovesRisesWhenTakenAndAfterRefusals()
    {
        var offer = VZ_PlusStepLevelManager.Instance;
        var levels = new List<int>();
        for (var i = 0; i < 5; i++)
        {
            levels.Add(Status.GetPlusStepLevel());
            offer.AddPlusStepLevel(true);
        }
        // The level is read before each step and stops at 3, the last of the four rows.
        Assert.Equal([0, 1, 2, 3, 3], levels);

        offer.ClearPlusStepLevel();
        levels.Clear();
        for (var i = 0; i < 3; i++)
        {
            offer.AddPlusStepLeaveTimes();
            levels.Add(Status.GetPlusStepLevel());
        }
        // The first refusal changes nothing; each of the next two raises the level by one.
        Assert.Equal([0, 1, 2], levels);

        List<int> items = [7];
        offer.ConstuctItem(2, ref items);
        // Items are appended once per count, two of 10002 and one of 502, after those already in
        // the list. Level 9 has no row and adds nothing.
        offer.ConstuctItem(9, ref items);
        Assert.Equal([7, 10002, 10002, 502], items);
    }

    /// <summary>
    /// A range excludes its lower end and includes its upper one: 500 still gives 1, 501 gives 0.5.
    /// Beginning at -1 lets the first range include 0, and a balance above the last range gives 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(500, 1)]
    [InlineData(501, 0.5)]
    [InlineData(901, 0)]
    public void CashIsScaledByTheBalance(int balance, float expected)
    {
        Items.Items.SetItem(VZ_UserItem.dollarId, balance);

        Assert.Equal(expected, VZ_GameStandardManager.Instance.GetStandardNumber());
    }

    [Fact]
    public void DaysWithoutDropLimitsShareOneRow() => Assert.Equal(8, VZ_GameLevelDropManager.Instance.GetLevelDropData(7).DayCoinMax);
}
