/// <summary>The page on which the player picks five numbers and then a red one. The pick is neither saved nor sent.</summary>
public sealed partial class VZ_UILotteryChoose : LottoPage
{
    public const string Panel = "LotteryChoose";

    public required VZ_UILotteryPointList[] _PointList { get; init; }
    public required VZ_UILotteryPointList[] _RedPointList { get; init; }
    public required VZ_UILotterySelfChoose _SelfChoose { get; init; }

    // They hold the two sets of numbers, of which one shows.
    public required SceneObject _PointListObj { get; init; }
    public required SceneObject _RedPointListObj { get; init; }

    private IEnumerable<VZ_UILotteryPoint> Points => _PointList.SelectMany(group => group._LotteryList);
    private IEnumerable<VZ_UILotteryPoint> RedPoints => _RedPointList.SelectMany(group => group._LotteryList);

    public override void Init()
    {
        Number(_PointList, ChoosePoint);
        Number(_RedPointList, ChooseRedPoint);
        _SelfChoose.Empty();
        SwitchRed(false);
    }

    public void SwitchRed(bool isRed) => (_PointListObj.Active, _RedPointListObj.Active) = (!isRed, isRed);

    public void ChoosePoint(bool isPicked, int number)
    {
        if (isPicked)
            _SelfChoose.GetNextPoint()?.Set(number);
        else
            _SelfChoose.GetPointByIndex(number)?.Empty();
        SwitchRed(_SelfChoose.IsNormalFull());
    }

    public void ChooseRedPoint(bool isPicked, int number)
    {
        foreach (var other in RedPoints.Where(point => point._index != number))
            other.Unpick();
        if (isPicked)
            _SelfChoose._SelfChooseRed.Set(number);
        else
            _SelfChoose._SelfChooseRed.Empty();
    }

    public void RePick() => Init();

    /// <summary>Fills the whole ticket with random numbers.</summary>
    public void QuickPick()
    {
        RePick();
        while (!_SelfChoose.IsNormalFull())
            TapRandom(Points);
        TapRandom(RedPoints);
    }

    /// <summary>No picks are kept, so there are none to show.</summary>
    public void PastPick() { }

    private static void Number(VZ_UILotteryPointList[] groups, Action<bool, int> picked)
    {
        var first = 1;
        foreach (var group in groups)
        {
            group.Init(first, picked);
            first += group.Object.ChildCount;
        }
    }

    private static void TapRandom(IEnumerable<VZ_UILotteryPoint> points)
    {
        var free = points.Where(point => !point._bChoose).ToList();
        free[Host.Current.Random.Range(0, free.Count)].OnChooseClick();
    }
}
