/// <summary>A pick with what it has won.</summary>
public sealed class VZ_UILotteryPickedList : LottoPart
{
    public const string Panel = "LotteryPickedList";

    public required VZ_UILotterySelfChooseList _ChooseList { get; init; }
    public required Text _Count { get; init; }
    public required Animator _ResoultAnim { get; init; }

    public static SceneObject Template()
    {
        var count = Kit.Label("100", TextSize.Large, 160).Tinted(Kit.Pale).At(34, 2);
        // The clip below finds this object by its name, so the two names must change together.
        var prize = Kit.Board("pill", 280, 84).Named("Prize").At(0, -104).Holding(Kit.Decor("icon-coin").At(-104, 0), count);
        // The clip scales only the prize, in pairs of time and scale: it is 0 at 0.35, overshoots
        // to 1.15 at 0.55 and settles at 1 at 0.7, which is also the length of the clip.
        var view = new VZ_UILotteryPickedList
        {
            _ChooseList = VZ_UILotterySelfChooseList.Sample(new([5, 12, 28, 3, 33], 4), 5, 12, 28),
            _Count = count.Text,
            _ResoultAnim = new Animator { States = { new Clip("reveal", 0.7f).Scale("Prize", (0.35f, 0), (0.55f, 1.15f), (0.7f, 1)) } },
        };
        // The animator sits on the parent of the prize, from which the clip's path starts.
        return Kit.Group("Picked", view._ChooseList.Object.At(0, 40), prize).With(view, view._ResoultAnim);
    }
}
