/// <summary>One ticket for the Quenbrel mode.</summary>
public sealed class VZ_UIRestoreTicketView : TicketRefillView
{
    public const string Panel = "XQ_RestoreTicketView";

    /// <summary>
    /// Purchase hands this to the shop when the coins fall short.
    /// </summary>
    protected override VZ_UserStatusManager.DiamondStatus Origin => VZ_UserStatusManager.DiamondStatus.quenbrel_buy_times;

    /// <summary>
    /// The ticket's rocking ends at the angle it starts from, so the loop has no jump.
    /// </summary>
    public static SceneObject Template() => Template(new VZ_UIRestoreTicketView(),
        Kit.Decor("ticket-star", 1.35f).On(540, 900).Plays(new Clip("rock", 2.4f, loop: true).Turn("", (0, 7), (1.2f, -4), (2.4f, 7))),
        Showcase.Twinkle(0.9f, 0.6f).On(250, 810), Showcase.Twinkle(0.8f, 1.4f).On(830, 970));

    /// <summary>
    /// Adds to the tickets already held instead of setting their number.
    /// </summary>
    protected override void GrantTickets() => VZ_UserStatusManager.Instance.TryAddQuenbrelTicket(1);
}
