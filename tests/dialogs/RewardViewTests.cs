/*
 * Checks how the reward view lays out its items and captions, and how the notice of unlimited
 * lives shows its hours and reports its closing. The reward view is loaded, set up and only then
 * shown, and Row turns each of its lines into text such as "1:100 401:1" for comparison.
 */
using static Tests.Dialogs.DialogRig;

namespace Tests.Dialogs;

public sealed class RewardViewTests : IDisposable
{
    private readonly DialogRig rig = new();

    /// <summary>
    /// The position in the array decides the item, and counts of zero or less are skipped. The
    /// fourth position holds minutes, so 90 reads 1h30min. Five items split into 3 and 2, seven
    /// into 4 and 3: the first row takes the larger half.
    /// </summary>
    [Theory]
    [InlineData(new[] { 100, 0, 0 }, "1:100", "")]
    [InlineData(new[] { 100, 1, 0, 90, 2 }, "1:100 401:1 1001:1h30min 501:2", "")]
    [InlineData(new[] { 1, 2, 3, 0, 4, 5 }, "1:1 401:2 4:3", "501:4 502:5")]
    [InlineData(new[] { 1, 2, -1, 60, 3, 4, 0, 5, 6 }, "1:1 401:2 1001:1h 501:3", "502:4 402:5 403:6")]
    public void Rewards_stand_in_one_row_up_to_four_and_else_in_two(int[] countsByKind, string first, string second)
    {
        var view = Panels.LoadPanel<VZ_UIRewardView>(VZ_UIRewardView.Panel)!;
        view.Setup(new RewardList(countsByKind), "");
        view.Show();
        Assert.Equal((first, second, second != "", "CLAIM"), (Row(view.line1), Row(view.line2), view.line2.Active, view.claimTxt.Value));
    }

    [Fact]
    public void A_caption_of_its_own_stays_and_an_item_without_an_icon_is_left_out()
    {
        var view = Panels.LoadPanel<VZ_UIRewardView>(VZ_UIRewardView.Panel)!;
        // Item 2001 drops out although its count is 1, and item 4 because its count is 0.
        view.Setup([1, 2001, 4, 401], [5, 1, 0, 2], "GO");
        view.Show();
        Assert.Equal(("1:5 401:2", "GO"), (Row(view.line1), view.claimTxt.Value));
    }

    [Fact]
    public void The_notice_of_unlimited_lives_counts_hours_and_tells_when_it_has_left()
    {
        var closed = Hear<CloseUnlimitedViewEvent>();
        var view = Panels.ShowPanel<VZ_UIUnlimitedView>(VZ_UIUnlimitedView.Panel)!;
        view.Setup(24);
        Assert.Equal("24H", view.timeLabel.Value);
        rig.Tap("UI_Button_OK");
        rig.Pass(1);
        Assert.Single(closed);
    }

    public void Dispose() => rig.Dispose();

    /// <summary>
    /// Inactive items are included, so a leftover hidden one would show up in the text and fail the
    /// test.
    /// </summary>
    private static string Row(SceneObject line) =>
        string.Join(' ', line.GetAllInChildren<RewardItem>(inactiveToo: true).Select(item => $"{item.itemType}:{item.countTxt.Value}"));
}
