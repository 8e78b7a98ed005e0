/*
 * Checks that whatever is due on the map comes as one popup at a time: the bonus, the level gift,
 * queued rewards, cash and the level rush. It also covers the checks of stored purchases and cloud
 * saves, which shield the map while they run. A test sets what is due, then WatchPopups steps the
 * game, notes each panel, closes it and fails when two show at once. Some tests restart the game,
 * to see that a debt is settled once and that stored work is taken up again.
 */
using StandIns;
using static Tests.Home.MapGame;
using IAPState = IAPData.IAPState;
using StatusType = VZ_UserStatus.StatusType;

namespace Tests.Home;

public sealed class PopupChainTests
{
    /// <summary>
    /// The panel names are constants because the attributes below need constant arguments.
    /// </summary>
    private const string Bonus = VZ_UILoginBonusView.Panel, Gift = LevelGiftClaimView.Panel, Reward = VZ_UIRewardView.Panel;
    private const string Unlimited = VZ_UIUnlimitedView.Panel, Cash = VZ_UIDollarShow.MapPanel, Rush = VZ_UILevelRushView.Panel;

    private static Dictionary<string, IAPData> Receipts => VZ_UserSocialManager.Instance.SocialSave.VerityIAPDic;

    /// <summary>
    /// The level gift comes at level 5 but not at 2, and it makes the cash wait. Each queued reward
    /// has its own view, and unlimited lives add a second one after it.
    /// </summary>
    [Theory]
    [InlineData(2, "")]
    [InlineData(5, "bonus", Bonus)]
    [InlineData(5, "cash", Gift)]
    [InlineData(2, "cash", Cash)]
    [InlineData(2, "queue", Reward, Unlimited, Reward)]
    [InlineData(20, "bonus queue cash rush", Bonus, Reward, Unlimited, Reward, Rush)]
    public void What_is_due_comes_one_popup_after_the_other(int level, string due, params string[] popups)
    {
        using var game = HeadlessGame.OnMap(level);
        // OnMap leaves the bonus due, so it is taken here unless the row asks for it.
        if (!due.Contains("bonus"))
            TakeTodaysBonus();
        VZ_UserStatusManager.bNeedShowDollar = due.Contains("cash");
        if (due.Contains("rush"))
            UnlockRush();
        if (due.Contains("queue"))
            Status.GetRewardList().AddRange(new RewardList([GiftType.UnlimitedLive], [1]), new RewardList([GiftType.Coins], [5]));

        Assert.Equal(popups, game.WatchPopups(9));
        // Cash that was due but not shown must keep its flag, so that it is not lost.
        Assert.Equal(due.Contains("cash") && !popups.Contains(Cash), VZ_UserStatusManager.bNeedShowDollar);
        Assert.Empty(Status.GetRewardList());
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Queued_hours_of_unlimited_lives_are_shown_as_hours()
    {
        using var game = Quiet();
        Status.GetRewardList().Add(new RewardList([GiftType.UnlimitedLive, GiftType.UnlimitedLive], [1, 2]));
        List<string> texts = [];
        game.WatchPopups(4, view => texts.AddRange(TextsOf(view.Object)));
        // The reward view lists the two entries as 1h and 2h, and the unlimited view adds them up
        // to 3H. Texts that do not begin with a digit are left out.
        Assert.Equal(["1h", "2h", "3H"], texts.Where(text => text != "" && char.IsDigit(text[0])));
    }

    [Fact]
    public void Coins_that_are_owed_for_a_rating_and_a_like_are_paid_once()
    {
        using var game = Quiet();
        Status.SetStatus(StatusType.RatingReward, 30);
        Status.SetStatus(StatusType.FBLikeReward, 12);
        game.Pass(2);
        // 30 for the rating and 12 for the like make 42. After the restart it must still be 42, so
        // paying has to clear both debts.
        Assert.Equal(["42"], TextsOf(Map.IOSHideCoin));
        game.Restart();
        game.Pass(3);
        Assert.Equal(42, Items.GetCount(VZ_UserItem.diamondId));
    }

    [Theory]
    [InlineData("PlayButton")]
    [InlineData("Settings")]
    [InlineData("LottoIcon")]
    public void The_bonus_waits_for_what_the_player_has_opened(string button)
    {
        using var game = HeadlessGame.OnMap();
        game.Tap(button);
        game.Pass(3);
        Assert.NotEqual(Bonus, Assert.Single(OpenPanels));
        game.Tap("round-close");
        game.Until<VZ_UILoginBonusView>(2);
        Assert.Equal([Bonus], OpenPanels);
    }

    [Fact]
    public void The_bonus_follows_no_player_into_a_level_and_comes_at_the_next_visit()
    {
        using var game = HeadlessGame.OnMap();
        // The player leaves the map before the bonus has come. The -1 below says that it did not
        // show within four seconds in the level.
        game.Pass(0.9f);
        VZ_UILoadLevelManager.LoadLevel();
        Assert.Equal(-1, game.Wait(() => OpenPanels.Contains(Bonus), 4));
        VZ_UILoadLevelManager.LoadLoading();
        game.Until<VZ_UILoginBonusView>();
    }

    [Fact]
    public void A_player_who_keeps_clicking_never_gets_a_popup_of_the_chain_over_another()
    {
        using var game = HeadlessGame.OnMap(20);
        UnlockRush();
        Status.GetRewardList().AddRange(new RewardList([GiftType.UnlimitedLive], [1]), new RewardList([GiftType.Coins], [5]));
        // A fixed seed gives the same clicks in each run. They go to the place where the settings
        // button lies, whatever covers it at that moment.
        var (random, settings) = (new Random(3), Map.SettingButton.OnScreen());
        HashSet<string> seen = [];
        for (var frame = 0; frame < 900; frame++)
        {
            if (random.Next(4) == 0)
            {
                game.Host.Input.Press(settings);
                game.Host.Input.Release(settings);
            }
            // Every 25th frame closes the open view, since the chain could not go on behind it.
            if (frame % 25 == 0)
                VZ_UIManager.Instance.Find<VZ_UIMoveAnimationView>()?.Close();
            game.Step();
            Assert.True(OpenPanels.Count <= 1, string.Join(", ", OpenPanels));
            seen.UnionWith(OpenPanels);
        }
        // Without this the test could pass on a run in which the chain hardly showed anything.
        Assert.Superset(new HashSet<string> { Bonus, Reward, Unlimited, Rush, VZ_UISettingView.Panel }, seen);
    }

    /// <summary>
    /// An answer pays the coins and removes the receipt. A failure or silence pays nothing and
    /// keeps the receipt for a later try.
    /// </summary>
    [Theory]
    [InlineData(Manner.Answers, 100, 0)]
    [InlineData(Manner.Fails, 0, 1)]
    [InlineData(Manner.Silent, 0, 1)]
    public void A_stored_purchase_is_checked_once_and_gives_the_map_back(Manner server, int coins, int stillStored)
    {
        using var game = Quiet();
        var (id, tokens) = StoreStandIn.Issue("coins_100");
        VZ_UserSocialManager.Instance.SocialSave.SetIAPData(new IAPData(id, "coins_100", IAPState.FinishPurchase, extra: tokens));
        game.Restart();
        game.World.Server.Manner = server;
        game.UntilMap();
        game.Until(() => Map.BlockInputView.Active);
        // While the check runs the shield counts as a popup, which holds back the chain.
        Assert.False(Map.HaveNoPopups());
        game.Until(() => !Map.BlockInputView.Active, 10.1f);
        game.WatchPopups(2);
        Assert.True(HeadlessGame.IsOnMap);
        Assert.Equal((coins, stillStored), (Items.GetCount(VZ_UserItem.diamondId), Receipts.Count));

        // A second visit in the same run must not raise the shield again, even when the receipt is
        // still stored.
        VZ_UILoadLevelManager.LoadLoading();
        game.UntilMap();
        Assert.Equal(-1, game.Wait(() => !HeadlessGame.IsOnMap, 2));
    }

    [Fact]
    public void Receipts_that_need_no_check_are_dropped_whatever_their_key()
    {
        using var game = Quiet();
        // The first receipt is already verified and lies under a key that differs from its own id,
        // so dropping it by id would miss it. The second carries no extra data. Both go without a
        // popup or a payment.
        Receipts["one key"] = new IAPData("another receipt", "coins_100", IAPState.Verified, extra: new() { ["signature"] = "" });
        Receipts["bare"] = new IAPData("bare", "coins_100", IAPState.FinishPurchase);
        Assert.Empty(game.WatchPopups(2));
        Assert.Equal((0, 0), (Receipts.Count, Items.GetCount(VZ_UserItem.diamondId)));
    }

    [Fact]
    public void A_silent_cloud_shields_the_map_for_ten_seconds_at_most()
    {
        using var game = Quiet();
        Status.SetCurrentUserFBId("100001");
        game.Restart();
        game.World.Server.Manner = Manner.Silent;
        game.UntilMap();
        game.Until(() => Map.BlockInputView.Active);
        // The tenth of a second above ten is slack for the frames.
        game.UntilMap(10.1f);
    }

    [Fact]
    public void A_welcome_back_package_is_granted_and_shown_with_its_hours()
    {
        using var game = Quiet();
        Map.StartRoutine(Map.crProcessClaimPackage(6));
        // No step has run yet, so the routine must grant everything before its first wait. The
        // popups only report it.
        Assert.Equal((50, 2, true), (Items.GetCount(VZ_UserItem.diamondId), Items.GetCount(VZ_UserItem.hammerId), Status.HaveUnlimitedStamina()));
        Assert.Equal([VZ_UIWelcomebackView.Panel, Unlimited], game.WatchPopups(3));
    }

    /// <summary>As a save from the cloud does that has passed the level which opens it.</summary>
    private static void UnlockRush()
    {
        // The level is stored before the event is raised, since its listeners read the stored
        // value.
        Status.SetClearedLevel(QZ_LevelRushActivity.UnlockLevel);
        Raise(new UpdateLevelEvent());
    }
}
