/// <summary>The ticket that the player fills.</summary>
public sealed class VZ_UILotterySelfChoose : Component
{
    /// <summary>The parent of the slots.</summary>
    public required SceneObject _ParentChoose { get; init; }

    public required VZ_UILotteryChooseItem[] _SelfChooseList { get; init; }
    public required VZ_UILotteryChooseItem _SelfChooseRed { get; init; }

    /// <summary>The first normal slot that is empty.</summary>
    public VZ_UILotteryChooseItem? GetNextPoint() => Array.Find(_SelfChooseList, slot => !slot._bChoose);

    /// <summary>The normal slot that holds the number.</summary>
    public VZ_UILotteryChooseItem? GetPointByIndex(int number) => Array.Find(_SelfChooseList, slot => slot._index == number);

    public bool IsNormalFull() => GetNextPoint() == null;

    public void Empty()
    {
        foreach (var slot in _SelfChooseList)
            slot.Empty();
        _SelfChooseRed.Empty();
    }
}
