/// <summary>Tells of a new lotto ticket. Its two buttons lead nowhere.</summary>
public sealed class VZ_UILotteryLottoTicket : LottoPage
{
    public const string Panel = "LotteryLottoTicket";

    public required Text _Desc { get; init; }

    public static SceneObject Template()
    {
        // Built ahead of the frame so that _Desc can hold its text.
        var description = Kit.Words(new TextId("UI_Lotto_NewTicket"), TextSize.Body, 760, 130).At(0, -30);
        var view = new VZ_UILotteryLottoTicket { _Desc = description.Text };
        // The places of the ticket are discarded because no number is set on it. The buttons are
        // 390 wide with centres 420 apart, which leaves a gap of 30. Their handlers belong to the
        // instance, so it must exist first.
        return view.Frame(new TextId("UI_Lotto_Title"), 760,
            VZ_UILotteryChooseItem.Ticket(out _, out _).At(0, 160), description,
            Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Button_Claim, view.OnClaimBtn, 390).At(-210, -220),
            Kit.WideButton(Kit.ButtonColor.Blue, new TextId("UI_Lotto_Title"), view.OnGoToLottoBtn, 390).At(210, -220));
    }

    public void OnClaimBtn() { }

    public void OnGoToLottoBtn() { }
}
