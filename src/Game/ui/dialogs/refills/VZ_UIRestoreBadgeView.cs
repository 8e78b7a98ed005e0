/*
 * Sells the chick tickets as a full set and shows the wait until they come back. Template builds
 * the view, the base class takes the coins on a purchase and then calls GrantTickets, and
 * HandleEnabled starts CountDown. The count and the tick in VZ_UserStatusManager link the two:
 * once GrantTickets has set the count above zero, the countdown ends at its next pass and empties
 * the label.
 */
using System.Collections;

/// <summary>All three tickets for the chick levels, and the time until they come back by themselves.</summary>
public sealed class VZ_UIRestoreBadgeView : TicketRefillView
{
    public const string Panel = "XQ_RestoreBadgeView";

    private const int Tickets = 3;

    private static readonly TimeSpan comeBackAfter = TimeSpan.FromHours(8);

    public required Text timeLabel { get; init; }

    protected override VZ_UserStatusManager.DiamondStatus Origin => VZ_UserStatusManager.DiamondStatus.chick_buy_times;

    public static SceneObject Template()
    {
        var time = Kit.Label("", 44, 600);
        return Template(new VZ_UIRestoreBadgeView { timeLabel = time.Text },
            Fanned(-1), Fanned(1), Kit.Decor("ticket-chick").On(540, 850), Kit.Board("plaque", 600, 92).On(540, 1028), time.On(540, 1025));
    }

    protected override void GrantTickets()
    {
        VZ_UserStatusManager.Instance.SetChickTicket(Tickets);
        VZ_UserStatusManager.Instance.SetChickTick(0);
    }

    protected override void HandleEnabled()
    {
        // The base listens for the closing shop here; without this call a purchase would not go on
        // after it.
        base.HandleEnabled();
        StartRoutine(CountDown());
    }

    private static SceneObject Fanned(int side) => Kit.Decor("ticket-chick", 0.85f).On(540, 875).Plays(new Clip("fan", 0.7f)
        .X("", (0, 0), (0.25f, 0), (0.55f, side * 225), (0.7f, side * 210)).Turn("", (0, 0), (0.25f, 0), (0.7f, -side * 14)));

    private IEnumerator CountDown()
    {
        var status = VZ_UserStatusManager.Instance;
        while (status.GetChickTicket() <= 0)
        {
            // Held at zero once the eight hours have passed. A tick of three hours ago leaves 05
            // hours and 00 minutes.
            var left = TimeSpan.FromTicks(Math.Max(0, status.GetChickTick() + comeBackAfter.Ticks - UnbiasedTime.Instance.Now.Ticks));
            var (lead, hours) = (new TextId("UI_Tickets_NextTry").Translate(), new TextId("UI_Common_Hour").Translate());
            timeLabel.Value = $"<color=#E19747FF>{lead}</color> <size=30>{left.Hours:00}{hours}{left.Minutes:00}m</size>";
            yield return Wait.Seconds(1);
        }
        timeLabel.Value = "";
    }
}
