/*
 * Opens each screen of a CashGame scene and checks whether the texts of its panel hold the play
 * money notice; the "claim 5" row is the counterexample that must not show it.
 */
namespace Tests.Store;

public sealed class PlayMoneyTests
{
    [Theory]
    [InlineData("wheel", null, VZ_UISpinGame.Panel, true)]
    [InlineData("wheel", "round-info", VZ_UITurnableRatio.Panel, true)]
    [InlineData("login-bonus", "today", VZ_UILoginBonusView.Panel, true)]
    [InlineData("level-gift", "claim cash", LevelGiftClaimView.Panel, true)]
    [InlineData("level-gift", "claim 5", LevelGiftClaimView.Panel, false)]
    public void A_screen_that_offers_cash_says_that_it_is_play_money(string scene, string? button, string panel, bool says)
    {
        using var game = new CashGame(scene);
        // Without a button the panel comes up with the scene.
        if (button != null)
            game.Tap(button);
        game.Pass(1);
        Assert.Equal(says, TextsOf(game.Host.Scenes.FindObject(panel)!).Contains("Play money: nothing is paid out."));
    }
}
