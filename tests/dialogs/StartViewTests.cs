/*
 * Checks the view shown before a level: picking boosts, the free boost for a video, buying a
 * missing boost, and the reminder of the free offer. Open shows the view with two callbacks that
 * write "enter" or "close" to endings, so a test can tell how the view was left. Picks are handed
 * on through static state in QZ_NerraBoostManager and the level manager, and the stock is reduced
 * only when the level is actually played.
 */
using StandIns;
using Tests.Puzzle;
using static Tests.Dialogs.DialogRig;
using static VZ_UserItem;

namespace Tests.Dialogs;

public sealed class StartViewTests
{
    /// <summary>
    /// Both buttons have the same name, so the parent in the path tells them apart.
    /// </summary>
    private const string Play = "Play/UI_Common_Play", Video = "Offer/UI_Common_Play", Cross = $"{VZ_UIStartLevelView.Panel}/round-close";

    private readonly List<string> endings = [];

    private static VZ_GameLevelManager Levels => VZ_GameLevelManager.Instance;

    /// <summary>
    /// Slots 0, 1 and 2 count 1, 2 and 4: "0 2" gives 5, and in "0 1 0" the second tap takes slot 0
    /// back, which leaves 2. Leaving by the cross hands over nothing, even with a slot picked.
    /// </summary>
    [Theory]
    [InlineData("", Play, "enter", 0)]
    [InlineData("0 2", Play, "enter", 5)]
    [InlineData("0 1 0", Play, "enter", 2)]
    [InlineData("0 1 2", Video, "enter", 7)]
    [InlineData("1", Cross, "close", 0)]
    public void What_is_picked_is_handed_to_the_level_and_nothing_is_taken_yet(string slots, string button, string ending, int boosts)
    {
        using var rig = new DialogRig(stock: 1);
        rig.World.Ads.Script(AdEnding.Reward);
        var view = Open();
        foreach (var slot in slots.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            rig.Tap($"Booster{slot}");
        rig.Tap(button);
        // Read before the view is gone: the position of the shown sprite among the images gives
        // the id of the boost on offer.
        var offered = BoostIds[view.boosterImages.IndexOf(view.freeBoosterIcon.Sprite)];
        rig.Until(() => !view.IsAlive());

        Assert.Equal([ending], endings);
        Assert.Equal(boosts, QZ_NerraBoostManager.sBoost);
        Assert.Equal(button == Video, Levels.FreeBoostItemType != null && Levels.FreeGoLevelItem == offered);
        // One of each was in stock, and all are still there, because picking alone costs nothing.
        Assert.Equal([1, 1, 1], BoostIds.Select(Count));
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void A_picked_boost_lies_on_the_board_and_is_paid_once()
    {
        using var rig = new LevelRig(8);
        rig.UntilIdle();
        SetCount(preItem2, 2);
        var first = PlayedLevel.Game;
        QZ_GameMain.Instance!.ShowStartLevelView();
        rig.Tap("Booster1");
        rig.Tap(Play);
        // Waiting for a different game object keeps the checks below from looking at the board of
        // the first level.
        rig.Until(() => PlayedLevel.Game != first && PlayedLevel.CanTap);
        // The comparison with a list of one also proves that no second item lies on the board.
        Assert.Equal([NodeType.Area3],
            PlayedLevel.Board.Blocks.Select(cell => cell.StayingNode).Where(node => node?.IsItemNode() ?? false).Select(node => node!.Type));
        Assert.Equal(1, Count(preItem2));
    }

    [Fact]
    public void It_shows_the_goals_and_a_slot_stays_shut_until_its_level()
    {
        // The stock of 2 makes sure that slot 1 refuses because of the level and not because it is
        // empty.
        using var rig = new DialogRig(level: 7, stock: 2);
        var view = Open();
        rig.Pass(0.5f);
        rig.Tap(view.BoosterGroup.BoosterButtons[1].Object.OnScreen());
        Assert.Equal("LEVEL 7", view.PassLevel.text);
        Assert.Equal(["10", "12"], view.TargetCounts.Where(count => count.Object.ActiveInTree).Select(count => count.Value));
        Assert.Equal(["LEVEL 8", "LEVEL 10"], view.BoosterGroup.BoosterLockLevel.Where(label => label.Object.ActiveInTree).Select(label => label.text));
        Assert.False(view.BoosterGroup.Choice[1]);
    }

    /// <summary>
    /// However the video ends, the level starts, but without a reward no free boost is noted.
    /// </summary>
    [Theory]
    [InlineData(AdEnding.Close)]
    [InlineData(AdEnding.Fail)]
    [InlineData(AdEnding.None)]
    public void A_video_that_pays_nothing_still_starts_the_level(AdEnding ending)
    {
        using var rig = new DialogRig();
        var view = Open();
        rig.World.Ads.Script(ending);
        rig.Tap(Video);
        rig.Until(() => !view.IsAlive());
        Assert.Equal(["enter"], endings);
        Assert.Null(Levels.FreeBoostItemType);
    }

    /// <summary>
    /// The stock is 0, so tapping the slot opens the purchase instead of picking it. Only a reward
    /// raises the stock to 1 and marks the slot, but the close event comes in every case.
    /// </summary>
    [Theory]
    [InlineData(AdEnding.Reward, 1, 0)]
    [InlineData(AdEnding.Close, 0, 0)]
    [InlineData(AdEnding.Fail, 0, 0)]
    [InlineData(AdEnding.None, 0, 1)]
    public void An_empty_slot_sells_one_boost_for_a_video_and_comes_back_picked(AdEnding ending, int bought, int messages)
    {
        using var rig = new DialogRig();
        var closed = Hear<BattleItemViewCloseEvent>();
        var view = Open();
        rig.World.Ads.Script(ending);
        rig.Tap("Booster2");
        rig.Tap("UI_Button_Claim");
        rig.Pass(3);
        Assert.Equal([new(preItem3)], closed);
        Assert.Equal((bought, bought == 1, messages), (Count(preItem3), view.BoosterGroup.SelectGroups[2].Active, rig.Messages.Count));
    }

    [Theory]
    [InlineData(AdEnding.Reward, 1)]
    [InlineData(AdEnding.None, 0)]
    public void An_automatic_purchase_leaves_no_panel(AdEnding ending, int bought)
    {
        using var rig = new DialogRig();
        rig.World.Ads.Script(ending);
        // With autoFunc set, no button has to be tapped; the layer must be empty afterwards,
        // whether or not the video paid.
        VZ_UIBattleItemView.Open(new(hammerId, autoFunc: true));
        rig.Pass(3);
        Assert.Equal((bought, 0), (Count(hammerId), Panels.GetHightLightLayer().ChildCount));
    }

    [Fact]
    public void Without_lives_play_opens_the_refill_and_the_view_stays()
    {
        using var rig = new DialogRig();
        SetCount(staminaId, 0);
        var view = Open();
        rig.Tap(Play);
        rig.Tap($"{VZ_UIRestoreLifeView.Panel}/round-close");
        rig.Pass(1);
        // Play was refused for lack of lives, so neither callback may have run, and the player can
        // try again in the same view.
        Assert.Empty(endings);
        Assert.True(view.IsAlive());
    }

    /// <summary>
    /// Twelve plain plays at level 10 bring the reminder on the sixth and twelfth. In "ppvpppppp"
    /// the video at the third place restarts the count, so the sixth play after it, the ninth
    /// press, is the one reminded. At level 9 it does not come at all.
    /// </summary>
    [Theory]
    [InlineData(9, "pppppp", "......")]
    [InlineData(10, "pppppppppppp", ".....R.....R")]
    [InlineData(10, "ppvpppppp", "........R")]
    public void Every_sixth_play_reminds_of_the_free_boost_and_a_video_counts_anew(int level, string presses, string reminders)
    {
        using var rig = new DialogRig(level);
        // The video is closed early and pays nothing, yet it must restart the count.
        rig.World.Ads.Script(AdEnding.Close);
        Assert.Equal(reminders, string.Concat(presses.Select(press =>
        {
            var view = Open();
            rig.Tap(press == 'v' ? Video : Play);
            var reminder = Panels.Find<VZ_UIFreeBoosterRemindView>();
            // Closing the reminder lets the play it interrupted go on, so the view still leaves.
            reminder?.Close();
            rig.Until(() => !view.IsAlive());
            return reminder == null ? '.' : 'R';
        })));
        // Each press has to enter the level exactly once, including those that brought a reminder.
        Assert.Equal(presses.Length, endings.Count(ending => ending == "enter"));
    }

    private VZ_UIStartLevelView Open()
    {
        VZ_UIStartLevelView.Open(() => endings.Add("enter"), () => endings.Add("close"));
        return VZ_UIStartLevelView.Instance!;
    }
}
