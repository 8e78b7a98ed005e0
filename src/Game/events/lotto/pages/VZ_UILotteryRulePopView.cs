/*
 * Builds the rules page around an empty text and fills that text when the page starts, from the
 * rows of VZ_GameLotteryRewardManager. Rows are fetched by id from 1 up to their count, so a gap
 * in the ids would leave the last rows unread. The first row of a tier is listed and later rows of
 * that tier are passed over.
 */
using System.Globalization;
using System.Text;

/// <summary>Lists the lotto's prizes, each tier once.</summary>
public sealed class VZ_UILotteryRulePopView : LottoPage
{
    public const string Panel = "LotteryRulePopView";

    public required Text _Rules { get; init; }

    public static SceneObject Template()
    {
        var rules = Kit.Words("", TextSize.Body, 720, 560, TextAlign.Left);
        rules.Text.LineSpacing = 1.45f;
        var view = new VZ_UILotteryRulePopView { _Rules = rules.Text };
        return view.Frame(LanguageEnum.UI_Title_RULE, 1040, Kit.Board("card", 840, 620).At(0, 80).Holding(rules.At(30, -30)), view.OKButton().At(0, -360));
    }

    protected override void HandleStarted()
    {
        var (rewards, text) = (VZ_GameLotteryRewardManager.Instance, new StringBuilder());
        HashSet<int> listed = [];
        // Add returns false for a tier already seen, so with levels 5, 4, 4 the third row adds
        // nothing. A missing row is skipped. A row with two rewards gives two lines, and Zip
        // ignores ids or counts beyond the shorter list.
        for (var id = 1; id <= rewards.GetCount(); id++)
            if (rewards.GetItem(id) is { } row && listed.Add(row.rewardLevel))
                foreach (var (item, count) in row.RewardIDs.Zip(row.RewardCounts))
                {
                    var unit = item == VZ_UserItem.dollarId ? "<size=65>USD</size>" : "takens";
                    // The invariant culture keeps the comma on any device: tier 3 with a count of
                    // 1000 reads "3match = 1,000", then the unit.
                    text.Append(CultureInfo.InvariantCulture, $"{row.rewardLevel}match = {count:N0} {unit}\n");
                }
        _Rules.Value = text.ToString();
    }
}
