/*
 * Sends one of four lotto requests, or runs a typed code that changes spins or fragments.
 * LotteryPage creates the two text fields, which TestLottery and OnLotteryButtonClicked read when
 * their buttons are tapped. A fragment code changes both the items held and a status slot, found
 * through one of two tables that FragmentSlots builds once from the fragment ids.
 */
using System.Collections;
using Lottery.Real;
using static VZ_UserStatus;

/// <summary>The page for the lotto's requests and the lottery's fragments.</summary>
public sealed partial class VZ_CheatPanelMain
{
    /// <summary>
    /// Kind 1 books fragments as from bubbles; every other number books them as from spins.
    /// </summary>
    private const int FromBubble = 1;

    private static readonly Dictionary<int, StatusType> BubbleStatuses = FragmentSlots(StatusType.LotteryBubbleFrag1);
    private static readonly Dictionary<int, StatusType> SpinStatuses = FragmentSlots(StatusType.LotterySpinFrag1);

    public TextField LotteryTest { get; private set; } = null!;
    public TextField lotteryCode { get; private set; } = null!;

    public void TestLottery()
    {
        var lotto = VZ_LotteryManager.Instance;
        // Text other than 1 to 4 gives null, and then no request is started.
        IEnumerator? request = LotteryTest.Value switch
        {
            "1" => lotto.WWWRequireInfo(),
            "2" => lotto.WWWChooseLottery(new LotteryBase()),
            "3" => lotto.WWWClaimLottery(),
            "4" => lotto.WWWHistoryLottery(),
            _ => null,
        };
        if (request != null)
            StartRoutine(request);
    }

    public void OnLotteryButtonClicked()
    {
        var code = lotteryCode.Value;
        if (code == "")
            return;
        if (code.StartsWith("st", StringComparison.Ordinal))
        {
            // For "st7" the part after the prefix is "7", which becomes the number of spins.
            // Without a usable number the method ends before the closing message.
            if (Demand(code[2..]) is not { } spins)
                return;
            Status.SetStatus(StatusType.LotterySpinTimes, spins);
        }
        else if (Array.ConvertAll(code.Split(','), Number) is [{ } item, { } count, { } kind] && BubbleStatuses.ContainsKey(item))
        {
            // Reached only with exactly three numbers and a known fragment: "2005,4,1" adds 4 to
            // item 2005 and 4 to its bubble slot. Both tables have the same keys, so the check
            // against BubbleStatuses covers SpinStatuses too.
            Items.AddFrag(item, count);
            Status.AddStatus((kind == FromBubble ? BubbleStatuses : SpinStatuses)[item], count);
        }
        else
        {
            Host.Current.Log.Warning($"[CheatPanel] \"{code}\" is not a fragment, a count and a kind.");
            return;
        }
        Host.Current.Log.Info("Lottery Complete!");
    }

    /// <summary>
    /// Pairs ids and statuses by their distance from the first, so frag1 + 3 belongs to first + 3.
    /// The fragment ids and the StatusType values must therefore both run on without gaps and in
    /// the same order.
    /// </summary>
    private static Dictionary<int, StatusType> FragmentSlots(StatusType first) =>
        Enumerable.Range(0, VZ_UserItem.fragKindNum).ToDictionary(static i => VZ_UserItem.frag1 + i, i => first + i);

    private CheatPage LotteryPage() => new CheatPage("Lottery")
        .Heading("Lotto request")
        .Row(CheatPage.Label("1 info, 2 choose, 3 claim, 4 history"))
        .Row((LotteryTest = CheatPage.Field(nameof(LotteryTest), "1 to 4")).Object, CheatPage.Button("Send request", TestLottery))
        .Heading("Lottery code")
        .Row(CheatPage.Label("st7 sets the series of spins so far to 7"))
        .Row(CheatPage.Label("2005,4,1 adds 4 of fragment 2005 as from bubbles; kind 2 as from spins"))
        .Row((lotteryCode = CheatPage.Field(nameof(lotteryCode), "code")).Object, CheatPage.Button("Run code", OnLotteryButtonClicked));
}
