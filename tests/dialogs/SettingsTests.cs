/*
 * Checks the settings dialog, both outside a level and within one: switches, feedback, help pages,
 * and the retry and quit buttons. Tests outside use a DialogRig, those within a level use a
 * LevelRig, mostly by way of InSettings, which opens the dialog with a given number of lives.
 * Leaving a level is judged by the counters in Status, so each test makes its own rig and starts
 * them afresh.
 */
using Tests.Puzzle;
using static Tests.Dialogs.DialogRig;
using static VZ_UserItem;

namespace Tests.Dialogs;

public sealed class SettingsTests
{
    private const string Retry = "UI_Button_Retry2", Quit = "UI_Button_Quit";

    /// <summary>
    /// Each tap flips a switch: music and notifications are tapped once and end up off, while a
    /// second tap turns the sound back on.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void The_switches_act_at_once_and_hold_after_a_restart(int tapsOnSound, bool hasSound)
    {
        using var rig = new DialogRig();
        var fades = Hear<MusicVolumeEvent>();
        Panels.ShowPanel(VZ_UISettingView.Panel);
        foreach (var row in (string[])["UI_Common_Music", "UI_Common_Notifications", .. Enumerable.Repeat("UI_Common_Sound", tapsOnSound)])
            rig.Tap(row);
        // Of all these taps, only the one on the music may raise this event.
        Assert.Equal([new(0, 0.5f)], fades);

        // The view is built again after the restart, so its marks can only come from what was
        // stored.
        rig.Restart();
        rig.Pass(1);
        var view = Panels.ShowPanel<VZ_UISettingView>(VZ_UISettingView.Panel)!;
        rig.Step(2);
        Assert.Equal((false, hasSound, false), (view.Musics[0].Active, view.Sounds[0].Active, view.SettingMark!.Active));
    }

    /// <summary>
    /// With nine sent, the tenth still opens the feedback; with ten sent, a message of thanks comes
    /// instead.
    /// </summary>
    [Theory]
    [InlineData(9, 1, 0)]
    [InlineData(10, 0, 1)]
    public void Contact_opens_the_feedback_ten_times_a_day(int sent, int opened, int messages)
    {
        using var rig = new DialogRig();
        var asked = Hear<ShowFeedbackEvent>();
        Status.SetStatus(VZ_UserStatus.StatusType.FeedbackTimesDaily, sent);
        Panels.ShowPanel(VZ_UISettingView.Panel);
        rig.Tap("icon-mail");
        Assert.Equal((opened, messages), (asked.Count, rig.Messages.Count(text => text.StartsWith("Thank you", StringComparison.Ordinal))));
    }

    [Fact]
    public void How_to_play_has_three_pages_the_id_is_copied_and_the_languages_open()
    {
        using var rig = new DialogRig();
        Panels.ShowPanel(VZ_UISettingView.Panel);
        rig.Tap("icon-help");
        var pages = rig.Until<VZ_UIHowToPlay>();
        // Three pages need two taps. Each moves the strip by 950, so it stands at -1900 on the
        // last page, the only one with the quick button. The 0.6 seconds let the slide end before
        // it is measured.
        for (var page = 1; page <= 2; page++)
        {
            rig.Tap("UI_Common_Next");
            rig.Pass(0.6f);
            Assert.Equal((-950 * page, page == 2), (pages.MovePart.Position.X, pages.QuickBtn.Active));
        }
        rig.Tap("UI_Button_OK");
        rig.Tap("icon-copy");
        Assert.Equal(rig.Host.Device.Id, rig.Host.Device.Clipboard);
        // Copying the id has opened a popup, which is closed before the next icon is tapped.
        Panels.Find<VZ_UICommonPopup>()!.Close();
        rig.Tap("icon-globe");
        Assert.NotNull(Panels.Find<VZ_UILanguageView>());
    }

    /// <summary>
    /// The failure is booked once for either button, running out of lives only if none are left,
    /// and the stock of lives stays as it was set.
    /// </summary>
    [Theory]
    [InlineData(Retry, 1, 0)]
    [InlineData(Quit, 1, 0)]
    [InlineData(Quit, 0, 1)]
    public void Retry_and_quit_book_one_failure_and_the_level_answers_no_more(string button, int lives, int outOfLives)
    {
        using var rig = InSettings(3, lives);
        rig.Tap(button);
        // Its backdrop is gone before the next view comes.
        Panels.Find<VZ_UISettingView>()!.Object.DestroyNow();
        // Neither a move on the board nor the settings icon may react any more: the step count
        // stays 0 and no dialog opens.
        rig.TapBest();
        rig.Tap(rig.Host.Scenes.FindObject("icon-settings")!.OnScreen());
        Assert.Equal((0, null), (PlayedLevel.Game.Level.CostStep, Panels.Find<VZ_UISettingView>()));

        // Retry leads to the start view, which has to be closed to get outside; quit goes there
        // without it.
        if (button == Retry)
            rig.Tap($"{VZ_UIStartLevelView.Panel}/round-close");
        rig.Until<VZ_GameInitLoading>();
        Assert.Equal((1, outOfLives, lives), ((int)Status.GetTotalFailTime(), (int)Status.GetOutOfLifeTime(), Count(staminaId)));
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void Retry_and_quit_show_their_cost_unless_lives_are_unlimited()
    {
        using var rig = InSettings(3, lives: 2);
        var view = rig.Until<VZ_UISettingView>();
        rig.Step();
        Assert.Equal(["RETRY", "-1", "QUIT", "-1"], Captions());
        // Unlimited lives are added while the dialog is open; the next frame must already drop
        // both "-1" captions.
        Status.AddUnlimited();
        rig.Step();
        Assert.Equal(["RETRY", "QUIT"], Captions());

        List<string> Captions() => [.. TextsOf(view.RetryGroup!), .. TextsOf(view.QuitGroup!)];
    }

    /// <summary>
    /// Retrying with no lives opens the refill first. Closing it with nothing gained books no
    /// failure and shows no start view; with one life gained, both follow.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_retry_without_lives_waits_for_the_refill(int gained)
    {
        using var rig = InSettings(3, lives: 0);
        rig.Tap(Retry);
        SetCount(staminaId, gained);
        rig.Tap($"{VZ_UIRestoreLifeView.Panel}/round-close");
        rig.Pass(1.5f);
        Assert.Equal((gained, 0, gained == 1), ((int)Status.GetTotalFailTime(), (int)Status.GetOutOfLifeTime(), VZ_UIStartLevelView.Instance != null));
    }

    [Theory]
    [InlineData(Retry)]
    [InlineData(Quit)]
    public void A_place_in_the_level_rush_is_given_up_only_after_a_warning(string button)
    {
        // The rush level is set while a level is already running, so the level is loaded again to
        // be played as part of the rush.
        using var rig = new LevelRig(22, hasOutside: true);
        rig.UntilIdle();
        QZ_LevelRushManager.Instance.Refresh();
        QZ_LevelRushManager.Instance.SetRushLevel(3);
        var first = PlayedLevel.Game;
        VZ_UILoadLevelManager.LoadLevel();
        // The old level can be tapped as well, so the wait also asks for a different game object.
        rig.Until(() => PlayedLevel.Game != first && PlayedLevel.CanTap);
        rig.Tap("HUD/icon-settings");
        rig.Tap(button);
        rig.Until<VZ_UILevelRushWarningView>();
        // As long as the warning is only shown, nothing may be booked; the failure counts after
        // the confirmation, which is the same call for both buttons.
        Assert.Equal(0, Status.GetTotalFailTime());
        Panels.Find<VZ_UILevelRushWarningView>()!.OnButtonRetryClicked();
        rig.Until(() => Status.GetTotalFailTime() == 1);
    }

    private static LevelRig InSettings(int level, int lives)
    {
        var rig = new LevelRig(level);
        rig.UntilIdle();
        // The lives are set only when the level has come to rest, just before the dialog reads
        // them.
        SetCount(staminaId, lives);
        rig.Tap("HUD/icon-settings");
        return rig;
    }
}
