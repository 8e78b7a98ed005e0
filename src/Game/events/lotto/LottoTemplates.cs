/// <summary>The pages of the lotto. The game opens only the number page.</summary>
public static class LottoTemplates
{
    /// <summary>
    /// Shared by each registration below, so a page kept in another folder needs its own argument
    /// there.
    /// </summary>
    private const string Folder = VZ_UIManager.RESOURCE_Lottery_UIPATH;

    /// <summary>
    /// Each call pairs a page's Panel name with its Template method, which is passed uncalled, so
    /// registering builds no page. Name and method must come from the same class, or the name would
    /// yield another page.
    /// </summary>
    public static void Register(Templates templates)
    {
        templates.RegisterPanel(VZ_UILotteryChoose.Panel, VZ_UILotteryChoose.Template, Folder);
        templates.RegisterPanel(VZ_UILotteryRulePopView.Panel, VZ_UILotteryRulePopView.Template, Folder);
        templates.RegisterPanel(VZ_UILotteryMainPage.Panel, VZ_UILotteryMainPage.Template, Folder);
        templates.RegisterPanel(VZ_UILotteryLottoTicket.Panel, VZ_UILotteryLottoTicket.Template, Folder);
        templates.RegisterPanel(VZ_UILotteryPickRecord.Panel, VZ_UILotteryPickRecord.Template, Folder);
        templates.RegisterPanel(VZ_UILotteryAwardsRevealed.Panel, VZ_UILotteryAwardsRevealed.Template, Folder);
        templates.RegisterPanel(VZ_UILotteryRewardShow.Panel, VZ_UILotteryRewardShow.Template, Folder);
        templates.RegisterPanel(VZ_UILotteryWarning.Panel, VZ_UILotteryWarning.Template, Folder);
        templates.RegisterPanel(VZ_UILotteryPopView.Panel, VZ_UILotteryPopView.Template, Folder);
        // The day record and the picked list are parts rather than pages. Other pages also build
        // them directly, through Sample or Template, so a change to them shows there too.
        templates.RegisterPanel(VZ_UILotteryDayRecord.Panel, VZ_UILotteryDayRecord.Template, Folder);
        templates.RegisterPanel(VZ_UILotteryPickedList.Panel, VZ_UILotteryPickedList.Template, Folder);
    }
}
