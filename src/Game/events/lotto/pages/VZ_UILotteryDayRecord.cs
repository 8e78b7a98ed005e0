/// <summary>The picks of one day.</summary>
public sealed class VZ_UILotteryDayRecord : LottoPart
{
    public const string Panel = "LotteryDayRecord";

    public required Text _Date { get; init; }
    public required SceneObject _Today { get; init; }

    /// <summary>The parent of the picks.</summary>
    public required SceneObject _Content { get; init; }

    public required VZ_UILotterySelfChooseList[] _SelfChooseList { get; init; }
    /// <summary>
    /// Lies under _Content next to the pick, but is not an entry of _SelfChooseList, because
    /// HandleCreated switches it off.
    /// </summary>
    public required SceneObject _SelfChooseListTemplate { get; init; }

    /// <summary>For a day without a pick.</summary>
    public required SceneObject _TipsTemplate { get; init; }

    public static SceneObject Template() => Sample("14/06", isToday: true, new([7, 12, 28, 3, 33], 4)).Object;

    /// <summary>
    /// Returns the component, not the scene object, so that VZ_UILotteryPickRecord can keep it in
    /// _DayRecords and still place its Object. The matches may be left out, which hands on an empty
    /// array.
    /// </summary>
    public static VZ_UILotteryDayRecord Sample(string date, bool isToday, ChooseList pick, params int[] matches)
    {
        var day = Kit.Label(date, TextSize.Body, 300, TextAlign.Left).At(-270, 100);
        var today = Kit.Label(new TextId("UI_Lotto_Today"), TextSize.Body, 300, TextAlign.Right).Tinted(Kit.Pale).At(270, 100);
        // The label is built for each day and merely switched off when the day is not today, so
        // _Today is set on every record.
        today.Active = isToday;
        var list = VZ_UILotterySelfChooseList.Sample(pick, matches);
        SceneObject listTemplate = VZ_UILotterySelfChooseList.Template(), tips = Kit.Words(new TextId("UI_Lotto_NoPickYet"), TextSize.Body, 820);
        // The pick, the list template and the tips share this parent and none is given a place of
        // its own, so they rely on HandleCreated to leave just the pick showing.
        var content = Kit.Group("Content", list.Object, listTemplate, tips).At(0, -30);
        return Kit.Group("Day", day, today, content).Add(new VZ_UILotteryDayRecord
        {
            _Date = day.Text,
            _Today = today,
            _Content = content,
            _SelfChooseList = [list],
            _SelfChooseListTemplate = listTemplate,
            _TipsTemplate = tips,
        });
    }

    // A record can't be changed, so what the number page does on these does nothing here.

    public void SwitchRed(bool isRed) { }

    public void ChoosePoint(bool isPicked, int number) { }

    public void ChooseRedPoint(bool isPicked, int number) { }

    public void RePick() { }

    public void QuickPick() { }

    public void PastPick() { }

    /// <summary>
    /// Both objects are set by the initializer in Sample before Add receives the record, so they
    /// can be used here. The pick itself stays on.
    /// </summary>
    protected override void HandleCreated() => _SelfChooseListTemplate.Active = _TipsTemplate.Active = false;
}
