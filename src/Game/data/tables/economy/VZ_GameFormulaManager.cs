/// <summary>Formulas for scores, requirements and costs.</summary>
public static class VZ_GameFormulaManager
{
    /// <summary>
    /// Counting starts at -1, so the formulas have the numbers 0 to 4 and Count is 5.
    /// </summary>
    public enum FormulaName { None = -1, NormalNodeAddScore, EndGameScore, RandomTaskRequirCount, AllyEnergy, KitchenAddStoreLimitCost, Count }

    /// <summary>
    /// Arguments go by position, and those for whole numbers lose their fraction. None, Count and
    /// unknown names give 0.
    /// </summary>
    public static float GetResult(FormulaName name, float[] args) => name switch
    {
        FormulaName.NormalNodeAddScore => GetNormalNodeAddScore((int)args[0]),
        FormulaName.EndGameScore => GetEndGameScore(args[0], args[1]),
        FormulaName.RandomTaskRequirCount => GetCertainTaskRequirCount(args),
        FormulaName.AllyEnergy => GetAllyEnergy((int)args[0], args[1], args[2]),
        FormulaName.KitchenAddStoreLimitCost => GetKitchenAddStoreLimitCost((int)args[0]),
        _ => 0,
    };

    /// <summary>
    /// Rounds up before the factor, so scores are multiples of 10: 3 nodes give 5.8, then 6, then
    /// 60.
    /// </summary>
    public static int GetNormalNodeAddScore(int count) => (int)MathF.Ceiling(MathF.Pow(count, 1.6f)) * 10;

    public static int GetEndGameScore(float leftMoveRate, float leftTimeRate) => GetLeftMoveScore(leftMoveRate) + GetLeftTimeScore(leftTimeRate);

    /// <summary>
    /// The root makes the first part of the rate worth most: 0.25 gives 25000, and 1 gives 50000,
    /// only twice as much.
    /// </summary>
    public static int GetLeftMoveScore(float rate) => (int)MathF.Ceiling(MathF.Sqrt(rate * 100) * 50) * 100;

    public static int GetLeftTimeScore(float rate) => GetLeftMoveScore(rate);

    /// <summary>
    /// From the fifth piece on the whole count is doubled: with factors that sum to 1, four give 2
    /// and five give 5.
    /// </summary>
    public static float GetAllyEnergy(int count, float petEnergyCF, float levelEnergyCF) =>
        (petEnergyCF + levelEnergyCF) * (count > 4 ? count * 2 : count) * 0.5f;

    public static int GetKitchenAddStoreLimitCost(int times) => (int)MathF.Round(MathF.Pow(times, 1.5f) * 3);

    /// <param name="args">The whole time, then the times that each piece costs.</param>
    public static int GetCertainTaskRequirCount(float[] args) => args.Length < 2 ? 0 : GetTaskRequirCount(args[0], args[1..]);

    public static int GetTaskRequirCount(float totalTime, float[] costTimes)
    {
        // An empty list counts as 0, and the fraction is dropped, so a longest time below 1 also
        // becomes 0.
        var longest = (int)costTimes.DefaultIfEmpty().Max();
        // The check avoids a division by zero. Both sides are whole numbers: 60.9 over a longest
        // time of 7.5 becomes 60 / 7, so 8, which the random spread then turns into 6 to 10.
        return GetCertainTaskRequirCount(longest == 0 ? 0 : (int)totalTime / longest);
    }

    /// <summary>Up to a fifth more or less than asked for.</summary>
    public static int GetCertainTaskRequirCount(int requirCount) => (int)MathF.Round(Host.Current.Random.Range(0.8f, 1.2f) * requirCount);
}
