/*
 * Checks the dialogs that refill lives and tickets, by video or by coins. Each test sets the stock
 * through SetCount or Status, opens the view on a DialogRig, taps or calls its purchase, and then
 * compares stock, counters, messages and raised events. Listeners from Hear must be in place
 * before the view acts, or the event would be missed.
 */
using StandIns;
using TamselFramework;
using static Tests.Dialogs.DialogRig;
using static VZ_UserItem;

namespace Tests.Dialogs;

public sealed class RefillTests : IDisposable
{
    private const string Video = "UI_Content_PlusLife";

    private readonly DialogRig rig = new();

    /// <summary>
    /// With five videos watched, the sixth still pays; with six watched, even an ad scripted to
    /// reward gives nothing.
    /// </summary>
    [Theory]
    [InlineData(AdEnding.Reward, 0, 3)]
    [InlineData(AdEnding.Reward, 5, 3)]
    [InlineData(AdEnding.Reward, 6, 2)]
    [InlineData(AdEnding.Close, 0, 2)]
    [InlineData(AdEnding.Fail, 0, 2)]
    [InlineData(AdEnding.None, 0, 2)]
    public void A_video_gives_one_life_six_times_a_day_and_the_view_can_always_be_left(AdEnding ending, int watched, int lives)
    {
        var closed = Hear<RestoreLifePostCloseEvent>();
        SetCount(staminaId, 2);
        Status.SetRestoreLifeAdCount(watched);
        rig.World.Ads.Script(ending);
        var view = OpenLives();
        Assert.Equal("2", view.Full.Value);
        rig.Tap(Video);
        rig.Pass(3);
        // The lives gained, lives - 2, are 1 or 0, so the daily counter must rise exactly when a
        // life was given.
        Assert.Equal((lives, watched + lives - 2), (Count(staminaId), Status.GetRestoreLifeAdCount()));
        Assert.Equal(ending == AdEnding.None || watched == 6 ? 1 : 0, rig.Messages.Count);
        // Without a reward the view stays open and has to be left by its cross; a popup shown in
        // some of these cases is closed first. With a reward it closes by itself.
        if (lives == 2)
        {
            Panels.Find<VZ_UICommonPopup>()?.Close();
            rig.Tap($"{VZ_UIRestoreLifeView.Panel}/round-close");
        }
        rig.Until(() => !view.IsAlive());
        // Either way of leaving must raise the close event once, not twice.
        Assert.Single(closed);
    }

    /// <summary>
    /// The second case has only one life but sixty unlimited minutes, and must look just like a
    /// full stock.
    /// </summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(1, 60)]
    public void Full_or_unlimited_lives_offer_no_video_and_count_nothing_down(int lives, int unlimitedMinutes)
    {
        SetCount(staminaId, lives);
        if (unlimitedMinutes > 0)
            VZ_UserItemManager.Instance.AddItem(infiniteId, unlimitedMinutes);
        var view = OpenLives();
        Assert.Equal(("Full", false, false), (view.Full.Value, view.SingleButton.Active, view.nextTimeLabel.Object.Active));
    }

    /// <summary>
    /// 99 coins are too few, so the purchase opens the shop. Coming back with 130 buys three
    /// tickets for 100 and leaves 30; coming back with 0 buys nothing and must not open the shop
    /// again.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(130, 30, 3)]
    public void Tickets_without_coins_open_the_shop_once_and_are_bought_when_it_has_helped(int coinsAfterShop, int coinsLeft, int tickets)
    {
        var shops = Hear<ShowDiamondEvent>();
        SetCount(diamondId, 99);
        Status.SetChickTicket(0);
        Panels.ShowPanel<VZ_UIRestoreBadgeView>(VZ_UIRestoreBadgeView.Panel)!.Purchase();
        SetCount(diamondId, coinsAfterShop);
        // Raised by hand in place of a real shop closing; the waiting purchase continues on this
        // event.
        MarloEventManager.Instance.Raise(new DiamondViewPostCloseEvent());
        Assert.Equal((1, coinsLeft, tickets), (shops.Count, Count(diamondId), Status.GetChickTicket()));
    }

    public void Dispose() => rig.Dispose();

    private static VZ_UIRestoreLifeView OpenLives()
    {
        VZ_UIRestoreLifeView.Open();
        return Panels.Find<VZ_UIRestoreLifeView>()!;
    }
}
