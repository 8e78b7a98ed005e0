/*
 * Checks when a difficulty control acts and how it shifts the weights of colours. Two classes
 * share one name: the data in Quarvel.LevelData and the global one with the logic, hence the full
 * names.
 */
using Quarvel.LevelData;

namespace Tests.Puzzle.Board;

public sealed class DifficultyTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(3, 2, "3 5 7 9")]
    [InlineData(3, -1, "3 4 5 6 7 8 9")]
    public void AControlActsAgainAfterItsPause(int failures, int pause, string acts)
    {
        var control = new Quarvel.LevelData.QZ_DifficultyControler { On = true, FailedTime = failures, CDTime = pause };

        Assert.Equal(acts, string.Join(' ', Enumerable.Range(0, 10).Where(failed => global::QZ_DifficultyControler.ReachedControl(control, failed))));
    }

    [Fact]
    public void ControlledColoursTakeTheirShareAndTheOthersSplitTheRest()
    {
        var set = new InitSet();
        set.Reset();

        global::QZ_DifficultyControler.ReSetDropProp(set.List, [0.5f]);

        // The first colour takes half of 10000; the other five share 5000.
        Assert.Equal([5000, 1000, 1000, 1000, 1000, 1000], set.List.Select(colour => MathF.Round(colour.ForceWeight)));
    }
}
