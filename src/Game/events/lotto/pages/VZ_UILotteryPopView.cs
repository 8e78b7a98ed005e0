/// <summary>Introduces the lotto. Nothing opens it.</summary>
public sealed class VZ_UILotteryPopView : LottoPage
{
    public const string Panel = "LotteryPopView";

    public static SceneObject Template()
    {
        // The page keeps no reference to its contents; the instance is needed for Frame and
        // OKButton.
        var view = new VZ_UILotteryPopView();
        return view.Frame(new TextId("UI_Lotto_Title"), 760,
            VZ_UILotterySelfChooseList.Template().At(0, 160),
            Kit.Words(new TextId("UI_Lotto_Intro"), TextSize.Body, 760, 130).At(0, -30),
            view.OKButton().At(0, -220));
    }
}
