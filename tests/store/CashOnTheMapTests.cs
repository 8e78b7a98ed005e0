/*
 * Plays whole maps and checks how the daily bonus, the level gift and the cash page hand over to
 * the map and back. A test starts the map at a given level and waits for the login bonus popup,
 * which it claims or closes before it touches anything behind it. From then on it taps objects by
 * name, waits for views or events, and ends by asking that no faults were recorded.
 */
using static Tests.Store.CashGame;

namespace Tests.Store;

/// <summary>Where bonus and cash page meet the map.</summary>
public sealed class CashOnTheMapTests
{
    [Fact]
    public void The_first_map_of_a_day_opens_the_week_and_the_counter_rises_when_the_coins_arrive()
    {
        using var game = HeadlessGame.OnMap(3);
        var map = VZ_GameInitLoading.Instance!;
        game.Until<VZ_UILoginBonusView>();
        var updates = Hear<ResourceUpdateEvent>();
        Assert.Equal("1:300", Gain(() => game.Tap("UI_Button_Claim")));

        game.Until<VZ_UICollection>();
        // The coins are already credited here, as Gain has shown, but the update event has not
        // been raised yet and the bonus button is still off. Both follow within two seconds.
        Assert.Equal((0, false), (updates.Count, map.LoginBonusButton.Enabled));
        game.Until(() => updates.Count > 0, 2);
        Assert.True(map.LoginBonusButton.Enabled);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_gift_that_is_opened_on_the_map_gives_the_input_back_and_reaches_the_counter()
    {
        using var game = HeadlessGame.OnMap(4);
        game.Until<VZ_UILoginBonusView>().Close();
        game.Tap("LevelGiftIcon");
        game.Until<LevelGiftClaimView>();
        game.Tap("UI_Button_Claim");
        game.Until(() => TextsOf(game.Host.Scenes.FindObject("Coins")!).Contains("200"), 6);

        game.Tap("LevelGiftIcon");
        Assert.Equal("Win level 6 to open this gift!", game.Until<LevelGiftDisplayView>().descTxt.text);
        game.Tap("UI_Button_Continue");
        game.Until<VZ_UIStartLevelView>();
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_balance_leads_to_the_cash_page_where_a_drag_either_scrolls_or_turns_the_page()
    {
        using var game = HeadlessGame.OnMap(3);
        game.Until<VZ_UILoginBonusView>().Close();
        game.Tap("Cash");
        game.Tap("UI_Button_Exchange");
        game.Pass(1.5f);
        var (strip, list) = (VZ_UIGameMainScene.Instance!, game.Until<VZ_GameCash>().Content);
        var (page, top) = (strip.Object.Position.X, list.Position.Y);
        Assert.Equal(VZ_UIGameMainScene.CashPage, strip.switchIndex);

        // Ten moves of (20, 40) add up to 200 across and 400 down. The larger direction wins, so
        // the list scrolls and the page keeps its place; ten moves of (70, 4) do the opposite.
        Drag(new(20, 40));
        Assert.Equal(page, strip.Object.Position.X);
        Assert.True(list.Position.Y > top + 300);

        var scrolled = list.Position.Y;
        Drag(new(70, 4));
        Assert.Equal((VZ_UIGameMainScene.HomePage, scrolled), (strip.switchIndex, list.Position.Y));
        Assert.Empty(game.Faults);

        void Drag(Vector2 step)
        {
            var at = new Vector2(150, 500);
            game.Host.Input.Press(at);
            for (var i = 0; i < 10; i++)
            {
                game.Step();
                game.Host.Input.Move(at += step);
            }
            game.Step(15);
            game.Host.Input.Release(at);
            game.Pass(3);
        }
    }
}
