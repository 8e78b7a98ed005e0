/*
 * Offers the lotto's views as buttons on the stage. Page and Part each pair a caption with an
 * action that loads a panel by name when pressed; pages are simply shown, while parts replace one
 * another.
 */
namespace Gallery;

public sealed class LottoScene() : GalleryScene("lotto", "the lotto's number page and its other pages")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.WithButtons(
        Page("numbers", VZ_UILotteryChoose.Panel),
        Page("rules", VZ_UILotteryRulePopView.Panel),
        Page("main", VZ_UILotteryMainPage.Panel),
        Page("ticket", VZ_UILotteryLottoTicket.Panel),
        Page("record", VZ_UILotteryPickRecord.Panel),
        Page("awards", VZ_UILotteryAwardsRevealed.Panel),
        Page("reward", VZ_UILotteryRewardShow.Panel),
        Page("warning", VZ_UILotteryWarning.Panel),
        Page("intro", VZ_UILotteryPopView.Panel),
        Part("day", VZ_UILotteryDayRecord.Panel),
        Part("picked", VZ_UILotteryPickedList.Panel));

    private static (string, Action) Page(string caption, string panel) => (caption, () => VZ_UIManager.Instance.LoadLotteryPanel<LottoPage>(panel)?.Show());

    /// <summary>A part has no cross, so it stays until the next one takes its place.</summary>
    private static (string, Action) Part(string caption, string panel)
    {
        return (caption, Replace);

        void Replace()
        {
            // The search is by the base type, so it finds either part. It must come before the
            // load, or it could find and close the new one.
            VZ_UIManager.Instance.Find<LottoPart>()?.Close();
            var part = VZ_UIManager.Instance.LoadLotteryPanel<LottoPart>(panel)!;
            part.Object.On(540, 240);
            part.Show();
        }
    }
}
