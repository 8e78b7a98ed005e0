/*
 * Checks the values looked up by name when an element pops, both from filled tables and from a
 * configuration that has none.
 */
namespace Tests.Puzzle.Popping;

public class EliminateConfigurationTests
{
    [Theory]
    [InlineData("ItemSuperGun", 0.05f, 0.3f, 0.4f)]
    [InlineData("a name without a row", 0.05f, 0, 0.15f)]
    public void TheFirstRowServesEveryNameWithoutOne(string name, float step, float before, float unlock)
    {
        // The unknown name gets 0.05, 0 and 0.15, the values of the first row, rather than an
        // exception.
        EliminateValues.Build().GetEliminateProperty(name, out var stepDelay, out var delayBeforePop, out var delayBeforeUnlock);

        Assert.Equal((step, before, unlock), (stepDelay, delayBeforePop, delayBeforeUnlock));
    }

    [Fact]
    public void WithoutTablesPopsHaveNoDelayAndAPlainPush()
    {
        var bare = new QZ_EliminateConfiguration();
        bare.GetEliminateProperty("ItemLine", out var step, out var before, out var unlock);
        bare.GetBlastProperty("ItemLine", out var push, out var loss);

        // With no row to fall back on, the three delays are 0, while push and loss become 50 and
        // 1.
        Assert.Equal((0, 0, 0, 50, 1), (step, before, unlock, push, loss));
    }
}
