/*
 * Lets Monkey tap through the game with fixed seeds and expects no fault, then plants faults and
 * expects each to be reported. The second test gives the first its worth, as it shows that a run
 * can fail.
 */
using TamselFramework;

namespace Tests;

public sealed class MonkeyTests
{
    /// <summary>
    /// The key is a text that the report must contain, and the action brings that fault about. A
    /// new entry becomes a test case through Plants.
    /// </summary>
    private static readonly Dictionary<string, Action> plants = new()
    {
        ["planted"] = static () => throw new InvalidOperationException("planted"),
        ["below zero"] = static () => VZ_UserItemManager.Instance.AddItem(VZ_UserItem.hammerId, -1000),
        ["more popups have closed"] = static () => MarloEventManager.Instance.Raise(new UpdatePopupLayerCount(-9)),
        ["no map or board takes taps"] = static () => StandIns.StandInScreen.Canvas.Children.Add(Kit.Backdrop()),
    };

    public static TheoryData<string> Plants => [.. plants.Keys];

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void An_impatient_hand_finds_nothing(int seed)
    {
        var report = Monkey.Run(seed, seconds: 90);
        Assert.True(report.Fault == null, $"{report}");
        // A hand stuck on one view would find no fault either, so this demands real progress.
        Assert.True(report is { Taps: > 50, Views.Count: > 1 }, "The hand has got nowhere.");
    }

    [Theory]
    [MemberData(nameof(Plants))]
    public void It_finds_a_fault_that_was_planted(string fault)
    {
        // The fault goes off partway through the run, so that taps come before it for LastActions
        // to show.
        var report = Monkey.Run(seed: 1, seconds: 4, prepare: game => EngineTimer.Start(EngineTimer.Instance, 2, () => plants[fault]()));
        Assert.Contains(fault, report.Fault);
        Assert.Contains("tap ", report.LastActions);
    }
}
