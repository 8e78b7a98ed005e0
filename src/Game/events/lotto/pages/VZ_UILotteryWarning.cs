/// <summary>Says that a pick is not complete. Nothing opens it.</summary>
public sealed class VZ_UILotteryWarning : LottoPage
{
    public const string Panel = "LotteryWarning";

    public required Text _Content { get; init; }

    public static SceneObject Template()
    {
        var content = Kit.Words(new TextId("UI_Lotto_Incomplete"), TextSize.Body, 760, 130).At(0, -30);
        // Only the first two places are set below, so the ticket shows the kind of unfinished pick
        // that the text speaks of. The lucky place is discarded and stays unset.
        var ticket = VZ_UILotteryChooseItem.Ticket(out var places, out _).At(0, 160);
        places[0].Set(7);
        places[1].Set(12);
        var view = new VZ_UILotteryWarning { _Content = content.Text };
        return view.Frame(new TextId("UI_Lotto_Title"), 760, ticket, content, view.OKButton().At(0, -220));
    }
}
