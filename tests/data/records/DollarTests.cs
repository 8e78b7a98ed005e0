/*
 * Checks how dollar amounts are rounded, raised, capped, spent and shown, with the rates and caps
 * from Player.Tables. Amounts are whole thousandths of a dollar, so 1500 shows as 1.50. A grant
 * that would pass the cap is refused whole, and a changed TablesText counts only after Restart.
 */
using static Tests.Data.Records.Player;

namespace Tests.Data.Records;

public sealed class DollarTests : IDisposable
{
    private readonly Player player = new();

    public void Dispose() => player.Dispose();

    private static int Cash => Items.GetCount(VZ_UserItem.dollarId);

    [Theory]
    [InlineData(15, 20)]
    [InlineData(14, 10)]
    [InlineData(-15, -20)]
    public void AmountsAreRoundedToTens(int count, int expected) => Assert.Equal(expected, Dollars.GetDollar(count, false));

    [Fact]
    public void SpinsPayMoreToThePoorUpToTheCapOfTheNextDay()
    {
        // 1234 times 1.5 is 1851, rounded to 1850. From there 160 for a level would pass 2000, and
        // 1000 for a spin, raised to 1500, would pass 3000; 600 becomes 900 and fits, which gives
        // 2750.
        Assert.True(Items.AddItem(VZ_UserItem.dollarId, 1234, DollarSource.SpinGame));
        Assert.Equal((1850, 1850), (Cash, Status.GetPlayerMaxDollar()));
        Assert.True(VZ_UserStatusManager.bNeedShowDollar);

        Assert.False(Items.AddItem(VZ_UserItem.dollarId, 160, DollarSource.LevelPass));
        Assert.False(Items.AddItem(VZ_UserItem.dollarId, 1000, DollarSource.SpinGame));
        Assert.Equal(1850, Cash);
        Assert.True(Items.AddItem(VZ_UserItem.dollarId, 600, DollarSource.SpinGame));
        Assert.Equal(2750, Cash);
    }

    [Fact]
    public void BeforeTheFirstLoginTheCapIsThatOfTheFirstDay()
    {
        Status.SetAccumulateLogin(0);
        Assert.Equal(2000, Dollars.GetLimitDollar());

        player.TablesText = "{}";
        player.Restart();
        Assert.Equal(0, Dollars.GetLimitDollar());
    }

    [Fact]
    public void PricesInRupiahNeverComeOutAsNothing()
    {
        Status.SetPlayerYinNi(1);
        Items.AddItem(VZ_UserItem.dollarId, 3000);

        // 37,500,000 divided by the rate of 15000 is 2500, which leaves 500 of the 3000. A price
        // of 1 comes to less than one unit and still costs 1.
        Assert.True(Items.TryRemoveDollar(37_500_000));
        Assert.Equal(500, Cash);
        Assert.True(Items.TryRemoveDollar(1));
        Assert.Equal(499, Cash);
        Assert.Equal("7485<size=40> IDR</size>", VZ_GameUtility.TransformDollar(499));

        // No price can be converted at a rate of 0, so the purchase is refused and the cash stays.
        player.TablesText = Tables.Replace("15000", "0");
        player.Restart();
        Assert.False(Items.TryRemoveDollar(37_500_000));
        Assert.Equal(499, Cash);
    }

    [Fact]
    public void DollarsAreShownWithTwoDigits()
    {
        Assert.Equal("1.50", Dollars.TransferDollarForUI(1500));
        Assert.Equal("1.50USD", Dollars.TransferDollarForUIWithSign(1500));
        Assert.Equal("0.05<size=30> USD</size>", Dollars.TransferDollarForUIWithSign(50, 30));
    }
}
