/*
 * Checks how item counts are granted, spent, limited, saved and replaced. Items.Items.SetItem sets
 * a starting count directly, where a test must get round the rules of a grant, and Restart shows
 * what comes back from the save folder. Unlimited lives are the exception among the items: they
 * are kept as an end time in Status.
 */
using static Tests.Data.Records.Player;

namespace Tests.Data.Records;

public sealed class ItemTests : IDisposable
{
    private readonly Player player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void ANewPlayerHasAnEntryForEveryItem()
    {
        Assert.Equal(
            [(0, 0), (1, 0), (4, 5), (6, 0), (501, 0)],
            Items.GetCurrentUserItems().Select(static item => (item.Key, item.Value)).Order());
    }

    [Fact]
    public void CountsAreSavedAtOnce()
    {
        Items.AddItem(501, 3);
        Items.AddItem(1, 50);
        Assert.True(Items.TryRemoveItem(1, 20));
        Assert.False(Items.TryRemoveItem(1, 31));
        // Taking 0 of an unknown item succeeds but must not create an entry for it. The 20 in
        // GetTotalCoins below is the amount taken, not the 30 left.
        Assert.True(Items.TryRemoveItem(999, 0));
        player.Restart();

        Assert.Equal((3, 30, 20), (Items.GetCount(501), Items.GetCount(1), Status.GetTotalCoins()));
        Assert.DoesNotContain(999, Items.GetCurrentUserItems().Keys);
    }

    [Fact]
    public void UnlimitedLivesAreMinutesNeverACount()
    {
        Items.AddItem(VZ_UserItem.infiniteId, 30);
        Items.AddItem(VZ_UserItem.infiniteId, 30, DollarSource.LoginBonus);
        // The two items bring 30 minutes each, so the reward of 1 brings the other 60.
        Items.AddReward(new MyReward(GiftType.UnlimitedLive, 1));

        Assert.Equal(player.Clock.Now.AddMinutes(120).Ticks, Status.GetUnlimitedStaminaTicks());
        Assert.Equal(0, Items.GetCount(VZ_UserItem.infiniteId));
    }

    /// <summary>
    /// 2001 has a limit of 3, so 2 plus 5 stops there, but a count of 4 already above it is not cut
    /// back. A limit of -1 and a missing row both mean no limit.
    /// </summary>
    [Theory]
    [InlineData(2001, 2, 5, 3)]
    [InlineData(2001, 4, 5, 4)]
    [InlineData(2002, 2, 5, 7)]
    [InlineData(2003, 2, 5, 7)] // has no row
    public void FragmentsStopAtTheirLimit(int fragment, int held, int granted, int expected)
    {
        Items.Items.SetItem(fragment, held);
        Items.AddFrag(fragment, granted);

        Assert.Equal(expected, Items.GetCount(fragment));
    }

    [Fact]
    public void ACloudSaveReplacesAllCountsOrNone()
    {
        Items.AddItem(501, 3);
        // The 9 can be read before "many" fails, yet item 1 must still be 0 afterwards.
        Assert.Throws<FormatException>(() => Items.SetCurrentUserItems(new() { ["1"] = "9", ["501"] = "many" }, true));
        Assert.Equal((0, 3, 5), (Items.GetCount(1), Items.GetCount(501), Items.GetCount(4)));

        // Item 501 is absent and so falls to 0. With bSyncStamina false the 5 lives stay instead
        // of becoming 2, but they too fall to 0 if the cloud save has no entry for them, as the
        // next call shows.
        Items.SetCurrentUserItems(new() { ["1"] = "9", ["4"] = "2" }, bSyncStamina: false);
        Assert.Equal((9, 0, 5), (Items.GetCount(1), Items.GetCount(501), Items.GetCount(4)));
        Items.SetCurrentUserItems(new() { ["1"] = "9" }, bSyncStamina: false);
        Assert.Equal(0, Items.GetCount(4));
    }

    [Theory]
    [InlineData("UserItems_0", 70)]
    [InlineData("Other_0", 3)] // the file says nothing, so the player keeps what the status record holds
    public void TheItemFileOfAnOlderVersionIsTakenOverOnce(string tag, int expected)
    {
        Items.AddItem(1, 3);
        player.Restart(() =>
        {
            // Closed at the end of this block, before the next session opens the same folder.
            using var host = new Host(new HostOptions { Storage = new Storage(player.PathOf("")) });
            var writer = new VZ_SaveWriter("UserItem");
            writer.WriteDictionary(tag, new Dictionary<int, int> { [1] = 70, [4] = 5 });
            writer.Commit();
        });

        Assert.Equal(expected, Items.GetCount(1));
        Items.AddItem(1, 1);
        // The old file is gone after the first start, so it cannot put the 70 back over a newer
        // count.
        player.Restart(() => Assert.False(File.Exists(player.PathOf("UserItem"))));
        Assert.Equal(expected + 1, Items.GetCount(1));
    }
}
