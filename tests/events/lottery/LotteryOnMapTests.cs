/*
 * Plays the lottery from the map: when its icon shows, what a visit does to the map, and what
 * works again afterwards. Each test starts its own headless game, drives it by taps and passing
 * time, and disposes of it at the end. The longer tests use LotteryVisit with options, which does
 * not wait for the lottery by itself, so they call UntilMap first and Arrive once the lottery has
 * been opened.
 */
using Quarvel.Air.Monetization;
using static VZ_UserStatus;

namespace Tests.Events;

public sealed class LotteryOnMapTests
{
    private const string Icon = "LotteryIcon/icon-lottery";

    [Theory]
    [InlineData(15, "US", false)]
    [InlineData(16, "US", true)]
    [InlineData(16, "ID", false)]
    public void The_icon_shows_from_its_level_on_but_not_in_Indonesia(int level, string country, bool shows)
    {
        using var game = HeadlessGame.OnMap(level, new() { Country = country });
        game.Step(2);
        Assert.Equal(shows, game.Host.Scenes.FindObject("icon-lottery") != null);
        Assert.Equal(shows ? 3 : 0, Status.GetStatus(StatusType.LotteryViewOpenFlag));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0.3f, false)]
    [InlineData(0.6f, true)]
    public void The_second_click_of_a_double_click_on_the_exit_opens_nothing(float pause, bool opensLives)
    {
        using var game = Home.MapGame.Quiet(16);
        game.Tap(Icon);
        game.Until<LotteryView>();
        game.Pass(3);
        // The point is taken once, while the exit can be reached, so the second tap lands on
        // whatever lies there by then. After 0 or 0.3 seconds it has no effect; after 0.6 seconds
        // it opens the lives popup.
        var exit = game.Host.Input.Reach("Lottery/Exit")!.Value;
        game.Tap(exit);
        game.Pass(pause);
        game.Tap(exit);
        Assert.Equal((false, opensLives), (LotteryScene.IsLoaded, game.Shows<VZ_UIRestoreLifeView>()));
    }

    [Fact]
    public void The_map_is_gone_during_a_visit_and_works_again_after_it()
    {
        using var game = new LotteryVisit(new() { Start = new() { Level = 16, OnMap = true } });
        game.UntilMap();
        var icon = game.Until<LotteryIcon>();
        game.Step(2);
        Assert.True(icon.tip.Active);

        game.Tap(Icon);
        // This second opening follows right behind the tap and must not bring a second view, which
        // the single LotteryView below checks.
        VZ_GameInitLoading.Instance!.ShowLotteryCarnival();
        game.Arrive();
        game.Host.Input.PressBack();
        game.Pass(3);
        Assert.False(game.Host.QuitRequested);
        Assert.Single(game.Host.Scenes.FindAll<LotteryView>());
        Assert.All(game.Host.DrawOrder.BackToFront().ToArray(), item => Assert.Equal(LotteryScene.Name, item.Graphic.Object.Scene!.Name));

        game.Tap("Bubble/Body");
        game.TakeResult();
        var updates = 0;
        // The listener is added only after the result is closed, so the one update it counts
        // belongs to leaving.
        TamselFramework.MarloEventManager.Instance.AddListener<ResourceUpdateEvent>(_ => updates++);
        game.Leave();
        Assert.Equal((true, 1), (icon.tip.Active, updates));

        // The daily bonus has waited for the map.
        game.Until<VZ_UILoginBonusView>().Close();
        game.Tap(Icon);
        game.Arrive();
        game.ScrollUp();
        game.Tap("Booth/UI_Button_Claim");
        game.TakeResult();
        game.Leave();
        Assert.False(icon.tip.Active);

        game.Tap("LottoIcon");
        game.Until<VZ_UILotteryChoose>();
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_warning_that_comes_in_the_frame_of_the_exit_does_not_keep_the_map_s_popups_away(bool comesFirst)
    {
        using var game = new LotteryVisit(new() { Start = new() { Level = 16, OnMap = true } });
        game.UntilMap().ShowLotteryCarnival();
        game.Arrive();
        // Combined delegates run in the order in which they were added, so both calls happen with
        // no frame between them, whichever comes first.
        Action warn = static () => Raise(new LotteryAdFailedEvent(EPlacement.LotterySpin)), leave = game.View.OnExitButtonClicked;
        (comesFirst ? warn + leave : leave + warn)();

        game.Until<VZ_UILoginBonusView>(seconds: 2);
        Assert.False(VZ_GameInitLoading.Instance!.HaveNoPopups());
        Assert.Empty(game.Faults);
    }
}
