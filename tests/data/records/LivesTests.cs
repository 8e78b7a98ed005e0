/*
 * Checks how lives return, one for each 30 minutes up to 5, and how unlimited lives run. The tick
 * in Status marks the start of the running step: CheckUpdateStamina turns whole steps into lives
 * and moves the tick on by just those steps. That tick is in UTC, while the end of unlimited lives
 * is in the clock's local time.
 */
using static Tests.Data.Records.Player;

namespace Tests.Data.Records;

public sealed class LivesTests : IDisposable
{
    private readonly Player player = new();

    public void Dispose() => player.Dispose();

    private static int Lives => Items.GetCount(VZ_UserItem.staminaId);

    /// <summary>
    /// 95 minutes are three steps and 5 minutes, so 2 lives become 5 and the tick ends up 5 minutes
    /// back. Steps are used up even when lives are full, and 7 stays 7.
    /// </summary>
    [Theory]
    [InlineData(2, 95, 5, 5)]
    [InlineData(4, 95, 5, 5)]
    [InlineData(7, 95, 7, 5)]
    [InlineData(2, 29, 2, 29)]
    [InlineData(2, -10, 2, -10)] // the clock was set back
    public void LivesComeBackAndTheStartedStepGoesOn(int lives, int minutesPassed, int expected, int minutesLeftOver)
    {
        Items.Items.SetItem(VZ_UserItem.staminaId, lives);
        Status.SetStaminaTicks(player.Clock.UtcNow.AddMinutes(-minutesPassed).Ticks);
        Status.CheckUpdateStamina();

        Assert.Equal((expected, player.Clock.UtcNow.AddMinutes(-minutesLeftOver).Ticks), (Lives, Status.GetStaminaTicks()));
    }

    [Fact]
    public void WithoutAReferenceTheClockStartsNow()
    {
        Items.Items.SetItem(VZ_UserItem.staminaId, 1);
        Status.SetStaminaTicks(0);
        Status.CheckUpdateStamina();

        Assert.Equal((1, player.Clock.UtcNow.Ticks), (Lives, Status.GetStaminaTicks()));
        Assert.Equal("30:00", Status.GetNextStaminaTime(5, 30));
        // Three steps and 5 minutes of the fourth are over, which leaves 25.
        player.Clock.Advance(TimeSpan.FromMinutes(95));
        Assert.Equal("25:00", Status.GetNextStaminaTime(5, 30));
    }

    [Fact]
    public void UnlimitedLivesFillUpAndAddUp()
    {
        Items.Items.SetItem(VZ_UserItem.staminaId, 2);
        var start = player.Clock.Now;
        Status.AddUnlimited();
        player.Clock.Advance(TimeSpan.FromMinutes(30));
        // The 60 minutes are added to the end of the running hour and not to the present time,
        // which gives two hours from the start.
        Status.AddUnlimited(60);

        Assert.Equal((5, start.AddHours(2).Ticks), (Lives, Status.GetUnlimitedStaminaTicks()));
        Assert.Equal(int.MaxValue, Status.GetStaminaCount());
        player.Clock.Advance(TimeSpan.FromMinutes(91));
        Assert.Equal(4, Status.GetStaminaCount());
    }

    [Fact]
    public void WithoutTablesNothingComesBack()
    {
        player.TablesText = "{}";
        player.Restart();
        player.Clock.Advance(TimeSpan.FromHours(5));
        Status.CheckUpdateStamina();

        Assert.Equal(5, Lives);
    }
}
