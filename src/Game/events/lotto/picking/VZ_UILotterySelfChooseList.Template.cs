public sealed partial class VZ_UILotterySelfChooseList
{
    public static SceneObject Template() => Sample(new([7, 12, 28, 3, 33], 4)).Object;

    /// <summary>A ticket that shows these numbers until it is given others.</summary>
    /// <param name="matches">Those of its normal numbers that were drawn.</param>
    public static VZ_UILotterySelfChooseList Sample(ChooseList pick, params int[] matches)
    {
        var list = VZ_UILotteryChooseItem.Ticket(out var normal, out var red)
            .Add(new VZ_UILotterySelfChooseList { _SelfChooseList = normal, _SelfChooseRed = red });
        list.Init(pick);
        foreach (var place in normal.Where(place => matches.Contains(place._index)))
            place.Correct(place._index);
        return list;
    }
}
