/// <summary>A finished pick, as one line of a list.</summary>
public sealed partial class VZ_UILotterySelfChooseList : Component
{
    public required VZ_UILotteryChooseItem[] _SelfChooseList { get; init; }
    public required VZ_UILotteryChooseItem _SelfChooseRed { get; init; }

    public void Show(ChooseList pick)
    {
        Object.Active = true;
        Init(pick);
    }

    public void Init(ChooseList pick)
    {
        // Runs before the filling, because a place plays its clip only while active. A pick of
        // three numbers hides the places 3 and 4, which keep their old numbers.
        for (var i = 0; i < _SelfChooseList.Length; i++)
            _SelfChooseList[i].Object.Active = i < pick.choose.Count;
        for (var i = 0; i < pick.choose.Count; i++)
        {
            // Surplus numbers are logged and not shown: with five places, the first one logged has
            // i = 5.
            if (i < _SelfChooseList.Length)
                _SelfChooseList[i].Set(pick.choose[i]);
            else
                Host.Current.Log.Warning($"Choose Count out of 5!  :{i}");
        }
        _SelfChooseRed.Set(pick.chooseRed);
    }

    public void Close() => Object.Destroy();
}
