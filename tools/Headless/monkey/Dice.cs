/*
 * Extends Random with the draws that Hand and Mishaps use to choose gestures, values and events.
 */
namespace Headless;

/// <summary>The random draws of a monkey.</summary>
internal static class Dice
{
    /// <summary>
    /// NextDouble stays below 1, so 0 never hits and 1 always does.
    /// </summary>
    public static bool Hits(this Random random, double probability) => random.NextDouble() < probability;

    public static float Between(this Random random, float least, float most) => least + (most - least) * random.NextSingle();

    public static T OneOf<T>(this Random random, params IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];

    public static T Weighted<T>(this Random random, IReadOnlyList<T> choices, Func<T, double> weight)
    {
        // With weights 3 and 1, a draw of 0.8 gives 3.2; taking off 3 leaves 0.2, and taking off 1
        // goes below zero, so the second is chosen.
        var left = random.NextDouble() * choices.Sum(weight);
        foreach (var choice in choices)
            if ((left -= weight(choice)) < 0)
                return choice;
        // Rounding can leave a tiny rest after the last weight.
        return choices[^1];
    }
}
