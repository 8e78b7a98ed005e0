/// <summary>The picks of the last days. Nothing fills it.</summary>
public sealed class VZ_UILotteryPickRecord : LottoPage
{
    public const string Panel = "LotteryPickRecord";

    public required VZ_UILotteryDayRecord[] _DayRecords { get; init; }

    public static SceneObject Template()
    {
        // Newest day first, which is also the order from top to bottom. The trailing numbers are
        // the matches: none for today, then 17, then 5 and 26.
        VZ_UILotteryDayRecord[] days =
        [
            VZ_UILotteryDayRecord.Sample("14/06", isToday: true, new([7, 12, 28, 3, 33], 4)),
            VZ_UILotteryDayRecord.Sample("13/06", isToday: false, new([2, 9, 17, 21, 30], 8), 17),
            VZ_UILotteryDayRecord.Sample("12/06", isToday: false, new([5, 11, 19, 26, 35], 1), 5, 26),
        ];
        var view = new VZ_UILotteryPickRecord { _DayRecords = days };
        // The days stand 300 apart, at y 380, 80 and -220. A fourth would land at -520, on top of
        // the OK button at -490.
        return view.Frame(new TextId("UI_Lotto_PastPicks"), 1280, [.. days.Select((day, i) => day.Object.At(0, 380 - i * 300)), view.OKButton().At(0, -490)]);
    }
}
