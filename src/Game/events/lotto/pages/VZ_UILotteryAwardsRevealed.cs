/// <summary>The drawn numbers of a day beside the player's picks. Nothing fills it.</summary>
public sealed class VZ_UILotteryAwardsRevealed : LottoPage
{
    public const string Panel = "LotteryAwardsRevealed";

    public required Text _Date { get; init; }
    public required VZ_UILotterySelfChooseList _WinNumber { get; init; }
    /// <summary>
    /// Template puts a single pick in the array: the component it gets from the scene object that
    /// the frame places.
    /// </summary>
    public required VZ_UILotteryPickedList[] _PickedList { get; init; }
    public required Text _ButtonText { get; init; }
    public required Text _TipsText { get; init; }

    public static SceneObject Template()
    {
        SceneObject date = Kit.Label("13/06", TextSize.Large, 240).At(0, 4), picked = VZ_UILotteryPickedList.Template().At(0, -130);
        SceneObject caption = Kit.Label(LanguageEnum.UI_Button_OK, 56, 320), tips = Kit.Words(new TextId("UI_Lotto_NoDraw"), TextSize.Small, 820).At(0, -336);
        // Made before the frame, which needs the instance for the drawn numbers and for Close. The
        // numbers fit together: the pick 5, 12, 28, 3, 33 shares 5, 12 and 28 with the drawn 5,
        // 12, 17, 28, 31, and VZ_UILotteryPickedList passes just those three as matches.
        var view = new VZ_UILotteryAwardsRevealed
        {
            _Date = date.Text,
            _WinNumber = VZ_UILotterySelfChooseList.Sample(new([5, 12, 17, 28, 31], 9)),
            _PickedList = [picked.Get<VZ_UILotteryPickedList>()!],
            _ButtonText = caption.Text,
            _TipsText = tips.Text,
        };
        // The button is built from its own caption instead of with OKButton, which lets
        // _ButtonText point at that caption.
        return view.Frame(new TextId("UI_Lotto_Title"), 1200,
            Kit.Board("plaque", 300, 100).At(0, 440).Holding(date),
            Kit.Heading(new TextId("UI_Lotto_Drawn"), 820).At(0, 340), view._WinNumber.Object.At(0, 204),
            Kit.Heading(new TextId("UI_Lotto_YourPick"), 820).At(0, 46), picked, tips,
            Kit.WideButton(Kit.ButtonColor.Orange, caption, view.Close).At(0, -460));
    }
}
