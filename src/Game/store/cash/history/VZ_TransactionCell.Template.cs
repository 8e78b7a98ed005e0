public sealed partial class VZ_TransactionCell
{
    public static SceneObject Template()
    {
        // The address is shown as it was typed, so tags in it are not read, and a long one shrinks
        // to fit its line.
        SceneObject title = Line(40, 660, 54), email = Line(TextSize.Note, 660, 4), time = Line(TextSize.Note, 440, -48);
        (email.Text.ReadsTags, email.Text.ShrinkTo) = (false, 0.25f);
        // The order of the marks matters: SetUp shows child i for status i + 1.
        var status = Kit.Group("Status",
            Kit.Decor("order-waiting").Hidden(), Kit.Decor("order-done").Hidden(), Kit.Decor("order-refused").Hidden(), Kit.Decor("order-checking").Hidden());
        // Both amounts share one place and start hidden. SetUp turns on the one for the order's
        // wallet.
        SceneObject coins = Paid(Kit.Decor("icon-coin", 0.62f), out var coinAmount), cash = Paid(CashKit.Note(0.62f), out var cashAmount);
        return Kit.Board("card", 840, 190).Holding(status.At(-344, 0), title, email, time, coins, cash).With(new VZ_TransactionCell
        {
            Title = title.Text, Email = email.Text, DateTimeText = time.Text, Status = status,
            CoinGroup = coins, CoinAmount = coinAmount, CashGroup = cash, CashAmount = cashAmount,
        });
    }

    private static SceneObject Line(float size, float width, float y)
    {
        // Half the width less 272 keeps the left edge at -272: a width of 660 is centred at 58,
        // one of 440 at -52.
        var line = Kit.Words("", size, width, 0, TextAlign.Left).At(width / 2 - 272, y);
        line.Text.Wrap = false;
        return line;
    }

    private static SceneObject Paid(SceneObject icon, out Text amount)
    {
        var label = Kit.Label("", TextSize.Small, 124).At(18, 1);
        amount = label.Text;
        return Kit.Board("timer", 186, 60, 1.3f).Holding(icon.At(-80, 0), label).At(310, -50).Hidden();
    }
}
