/// <summary>A group of number buttons, which are its children.</summary>
public sealed class VZ_UILotteryPointList : Component
{
    public required VZ_UILotteryPoint[] _LotteryList { get; init; }

    /// <summary>Numbers the buttons in their order.</summary>
    public void Init(int firstNumber, Action<bool, int> picked)
    {
        for (var i = 0; i < _LotteryList.Length; i++)
            _LotteryList[i].Init(firstNumber + i, picked);
    }
}
