/*
 * Checks formula results with fixed arguments, inside a host that must exist first.
 */
using static VZ_GameFormulaManager;

namespace Tests.Data;

public sealed class FormulaTests
{
    [Fact]
    public void ScoresAndCosts()
    {
        using var host = new Host();

        Assert.Equal(40, GetNormalNodeAddScore(2));
        Assert.Equal(25000, GetLeftMoveScore(0.25f));
        Assert.Equal(50000, GetResult(FormulaName.EndGameScore, [0.25f, 0.25f]));
        Assert.Equal(15, GetAllyEnergy(5, 1, 2));
        Assert.Equal(24, GetKitchenAddStoreLimitCost(4));
        // The result is random, so only its range is checked.
        Assert.InRange(GetResult(FormulaName.RandomTaskRequirCount, [100, 3, 10]), 8, 12);
        // Too few arguments give 0 instead of an exception.
        Assert.Equal(0, GetResult(FormulaName.RandomTaskRequirCount, [100]));
    }
}
