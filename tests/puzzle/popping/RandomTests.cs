/*
 * Pins down the random number generator and the list helpers that draw from it. Several expected
 * values are exact, so a change to the step, the number of draws or the order of swaps shows up
 * here. DrumoRandom keeps static state, so a test that relies on a sequence seeds it first.
 */
using MarloFramework;

namespace Tests.Puzzle.Popping;

public sealed class RandomTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheSequenceOfASeedIsFixed()
    {
        var generator = new LCG(null);
        generator.InitState(0, 0);

        Assert.Equal([12345u, 3554416254u, 2802067423u], [generator.NextUInt(), generator.NextUInt(), generator.NextUInt()]);
    }

    [Fact]
    public void ValuesNearTheTopGiveExactlyOne()
    {
        var generator = new LCG(null);
        // The state before 4294967294, found by running the step backwards.
        generator.InitState(0, Before(4294967294));

        // A float keeps 24 bits, so a value this close to 2^32 rounds up. Callers must expect 1
        // itself, not just values below it.
        Assert.Equal(1f, generator.NextFloat());
    }

    [Fact]
    public void AnEmptyRangeStillDraws()
    {
        DrumoRandom.InitState(0, 0);

        Assert.Equal(7, DrumoRandom.Range(7, 3));
        // Range(7, 3) has used up 12345, so this takes the second value: 3554416254 leaves
        // 1406932607, and that leaves 607.
        Assert.Equal((int)(3554416254 % int.MaxValue % 1000), DrumoRandom.Range(0, 1000));
    }

    [Fact]
    public void ShufflesRepeatForASeed()
    {
        DrumoRandom.InitState(1, 1);
        var list = Enumerable.Range(0, 6).ToList();

        SortAlgorithm.Shuffle(list);

        Assert.Equal([3, 4, 2, 5, 1, 0], list);
    }

    [Fact]
    public void MembersAreDrawnWithoutRepeats()
    {
        var list = Enumerable.Range(0, 9).ToList();

        Assert.Equal(5, SortAlgorithm.GetRandomMembers(list, 5).Distinct().Count());
        // Asking for as many members as there are gives back the list itself, not a copy.
        Assert.Same(list, SortAlgorithm.GetRandomMembers(list, 9));
    }

    [Fact]
    public void OnlyAcceptedElementsArePicked()
    {
        var list = Enumerable.Range(0, 10).ToList();

        Assert.All(Enumerable.Range(0, 50), _ => Assert.True(SortAlgorithm.RandAccept(list, n => n % 3 == 0) % 3 == 0));
        Assert.Equal(-1, SortAlgorithm.RandAccept(list, n => n > 10));
    }

    private static uint Before(uint value)
    {
        var inverse = 1103515245u;
        // An odd number is its own inverse modulo 8, so three bits are right at the start. Each
        // round doubles them, and four rounds already cover all 32.
        for (var i = 0; i < 5; i++)
            inverse = unchecked(inverse * (2 - 1103515245u * inverse));
        return unchecked((value - 12345) * inverse);
    }
}
