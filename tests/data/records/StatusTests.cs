/*
 * Checks the player's status record: its defaults, the rules of its setters, and what survives a
 * restart. Each test works on a fresh Player, which supplies the clock, the log and the folder,
 * while Status comes from the static import of Player. Restart starts the game again on the same
 * folder, and an action passed to it can change the stored data in between. Time moves only when a
 * test advances the clock, so ticks can be compared exactly.
 */
using System.Text.Json.Nodes;
using static Tests.Data.Records.Player;
using StatusType = VZ_UserStatus.StatusType;

namespace Tests.Data.Records;

public sealed class StatusTests : IDisposable
{
    private readonly Player player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void EachStartIsASession()
    {
        var registered = Status.GetRegisterDate();
        // The first start already counts as a session, so the counters begin at 1 and not at 0.
        Assert.Equal((1, 1, 1, 1), (Status.GetSessionCount(), Status.GetTotalSessionToday(), Status.GetABTestId(), Status.GetLevelModification()));
        Assert.True(Status.IsNewPlayer());
        Assert.True(Status.GetMusicToggle());
        Assert.Equal(-1, Status.GetUnlockWorld());
        Assert.Equal(player.Clock.Now.Ticks, registered);

        player.Clock.Advance(TimeSpan.FromHours(1));
        player.Restart();

        Assert.Equal(2, Status.GetSessionCount());
        // Being new depends on the session and not on the time since registering: one hour and one
        // restart end it.
        Assert.False(Status.IsNewPlayer());
        Assert.Equal(registered, Status.GetRegisterDate());
    }

    [Fact]
    public void OlderSlotListsGrowAndKeepWhatTheyHeld()
    {
        // Cuts the list down to slots 0 to 100, since 101 + 146 = 247 is its full length. Loading
        // has to add the rest with their starting values.
        player.Restart(() => Rewrite(static record => record.Status.RemoveRange(101, 146)));

        var slots = Status.GetCurrentUserSave().Status;
        Assert.Equal(247, slots.Count);
        // Added slots that don't start at 0; GetValueOrDefault expects 0 for all others that the
        // loop compares.
        var expected = new Dictionary<int, long> { [103] = 1, [143] = 3, [147] = 5, [165] = 3, [168] = -1 };
        for (var slot = 103; slot < slots.Count; slot++)
            if (slot != (int)StatusType.LevelModification && slot != (int)StatusType.WeeklyCardType && slot != (int)StatusType.TotalLoginDays)
                Assert.Equal(expected.GetValueOrDefault(slot), slots[slot]);
        Assert.Equal(2, Status.GetChristmasTicket());
    }

    [Fact]
    public void AMissingNameIsAnEmptyOne()
    {
        Status.SetName(null);
        // Set after the null name to show that the empty text doesn't disturb the reading of other
        // fields.
        Status.SetPlayCount(3);
        player.Restart();

        Assert.Equal(("", 3), (Status.GetName(), Status.GetPlayCount()));
    }

    [Fact]
    public void AllFieldsComeBackInTheirOwnPlace()
    {
        Status.PurchasedDoubleCoin(1);
        // The two wheels get different values, so that a mix-up of their lists would show.
        Status.SetTurnableLowCountList(SpinMode.Normal, [2]);
        Status.SetTurnableLowCountList(SpinMode.Ads, [3]);
        Status.SetIconData("[1,2,3]");
        Status.SetIconUrl("x");
        Status.AddRewardList(new RewardList([5]));
        Status.SetLastWatchRewardAdTime(new DateTime(2026, 3, 5, 14, 30, 15));
        var id = Status.GetDataId();
        player.Restart();

        Assert.Equal([1], Status.GetAllDoubleCoin());
        Assert.Equal([2], Status.GetTurnableLowCountList(SpinMode.Normal)!);
        Assert.Equal([3], Status.GetTurnableLowCountList(SpinMode.Ads)!);
        Assert.Equal("[1,2,3]", Status.GetIconData());
        // The icon's address and the reward list last only as long as the session, unlike the icon
        // data above.
        Assert.Equal("", Status.GetIconUrl());
        Assert.Empty(Status.GetRewardList());
        Assert.Equal(new DateTime(2026, 3, 5, 14, 30, 15), Status.GetLastWatchRewardAdTime());
        Assert.Equal(id, Status.GetDataId());
        Assert.Equal(36, id.Length);
    }

    [Fact]
    public void ATextThatIsNoDateGivesTheFirstDate()
    {
        player.Restart(() =>
        {
            // A host of its own on the player's folder, disposed when the action ends and so
            // before the game starts again.
            using var host = new Host(new HostOptions { Storage = new Storage(player.PathOf("")) });
            var writer = new VZ_SaveWriter("UserStatus");
            // A text that can't be parsed must not stop the loading; the getter answers
            // DateTime.MinValue.
            writer.Write("LastWatchRewardAdTime_0", "31.12.2025 gestern");
            writer.Commit();
        });

        Assert.Equal(DateTime.MinValue, Status.GetLastWatchRewardAdTime());
    }

    [Fact]
    public void TheFileIsOneChangeBehindWithItsChangeTime()
    {
        player.Clock.Advance(TimeSpan.FromMinutes(1));
        Status.SetPlayCount(1);
        Assert.Equal(player.Clock.Now.Ticks, Status.GetUpdateTicks());

        // With the clock set back an hour, the next change must still leave a stamp later than the
        // clock shows, so the stamp doesn't simply follow the device time.
        player.Clock.Advance(-TimeSpan.FromHours(1));
        Status.SetPlayCount(2);
        Assert.True(Status.GetUpdateTicks() > player.Clock.Now.Ticks);
    }

    [Fact]
    public void EveryChapterHasATutorialAlsoAfterACloudRestore()
    {
        Assert.Equal([-1, -1, -1], Status.GetTutorials());
        Assert.True(Status.TryToStartTutorial(2));
        // A tutorial starts once; the second try is refused because the first one changed its
        // state from -1.
        Assert.False(Status.TryToStartTutorial(2));

        // The restored list replaces the present states. 1.7 is cut to 1, not rounded to 2, and
        // the missing third entry becomes -1.
        Status.SetAllTutors(new JsonArray(1, 1.7));
        Assert.Equal([1, 1, -1], Status.GetTutorials());
        Assert.True(Status.TryToFinishTutorial(2));
        Assert.False(Status.TryToFinishTutorial(3));
        Assert.Contains(player.Log.Lines, static line => line.Kind == LogKind.Error && line.Text.Contains("tutorial 3"));

        Status.ResetAllTutors();
        Assert.Equal([-1, -1, -1], Status.GetTutorials());
    }

    [Fact]
    public void ListsGrowToTheIndexThatIsAskedFor()
    {
        // Setting index 3 of a shorter list fills the places before it with false.
        Status.SetTeamRewards(3, true);
        Assert.Equal([false, false, false, true], Status.GetTeamRewards());
        Assert.False(Status.GetTeamRewards(9));
        // Reading grows the list too: asking for index 2 leaves three zeros behind.
        Assert.Equal(0, Status.GetThemeTimerAtIndex(2));
        Assert.Equal([0, 0, 0], Status.GetAllThemeTimers());
    }

    [Fact]
    public void GuardedSlotsKeepTheirRules()
    {
        Assert.True(Status.TryToSetClearedLevel(5000));
        Assert.False(Status.TryToSetClearedLevel(5000));
        // 5001 is refused although it is higher than the stored 5000, so there is an upper limit
        // besides the rule against repeats.
        Assert.False(Status.TryToSetClearedLevel(5001));
        // -1 is already the value of a new player and is still accepted; only lower values are
        // refused.
        Assert.True(Status.TryToSetUnlockWorld(-1));
        Assert.False(Status.TryToSetUnlockWorld(-2));

        Assert.Equal(-1, Status.GetUnfinishedClawRewardId());
        Status.SetUnfinishedClawRewardId(0);
        // The slot holds the id plus one, so that 0 in the slot can mean none, which reads as -1.
        Assert.Equal((0, 1), (Status.GetUnfinishedClawRewardId(), Status.GetStatus(StatusType.UnfinishedClawRewardId)));

        Status.SetQuenbrelTicket(2);
        // The sum stops at the limit: 2 + 5 gives 3.
        Status.TryAddQuenbrelTicket(5);
        Assert.Equal(3, Status.GetQuenbrelTicket());
        Status.SetChristmasTicket(0);
        // Taking one from 0 stays at 0.
        Status.TryAddChristmasTicket(-1);
        Assert.Equal((0, player.Clock.Now.Ticks), (Status.GetChristmasTicket(), Status.GetChristmasTick()));

        Assert.Equal((-1, -1), (Status.GetTurnableMaxDollar(SpinMode.Start), Status.GetTurnableLowCount(SpinMode.end)));
        Assert.Equal([4, 5, 6], Status.GetTurnableLowCountList(SpinMode.Normal)!);
        // Two reads give two list objects, so callers can't count on sharing one.
        Assert.NotSame(Status.GetTurnableLowCountList(SpinMode.Normal), Status.GetTurnableLowCountList(SpinMode.Normal));

        Status.SetPlayerYinNi(1);
        // The flag can't be taken back: setting 0 after 1 has no effect.
        Status.SetPlayerYinNi(0);
        Assert.True(Status.IsPlayerInYinNi());
        // The play count keeps 64 bits, but the purchase count is cut to 32, so 4294967297 reads
        // as 1.
        Status.SetPlayCount((1L << 32) + 1);
        Status.SetIAPCount((1L << 32) + 1);
        Assert.Equal(((1L << 32) + 1, 1), (Status.GetPlayCount(), Status.GetIAPCount()));
    }

    /// <summary>Changes the record in the player's folder while the game doesn't run.</summary>
    private void Rewrite(Action<VZ_UserStatus> change)
    {
        // The host must exist before the record is made, because the record and its Save are given
        // no storage and work on that of the running host.
        using var host = new Host(new HostOptions { DeviceClock = player.Clock, Storage = new Storage(player.PathOf("")) });
        var record = new VZ_UserStatus(0);
        change(record);
        record.Save();
    }
}
