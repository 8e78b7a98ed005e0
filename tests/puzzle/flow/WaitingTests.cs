/*
 * Checks that an idle player gets a hint, four cells tinted other than white, which a touch puts
 * out and which returns about six seconds later.
 */
namespace Tests.Puzzle.Flow;

public sealed class WaitingTests
{
    [Fact]
    public void A_player_who_waits_is_shown_a_group_until_the_next_touch()
    {
        using var rig = new LevelRig(text: FlowTests.Stripes);
        rig.UntilIdle();
        rig.Until(() => Flashing().Any());
        rig.Step(5);
        Assert.Equal(4, Flashing().Count());

        // The frame around the tiles.
        rig.Tap(LevelRig.Board.Blocks[0]);
        Assert.Empty(Flashing());
        // Until gives the number of frames it took, so multiplying by Frame yields seconds.
        Assert.InRange(rig.Until(() => Flashing().Any()) * LevelRig.Frame, 5.9f, 6.2f);
    }

    private static IEnumerable<QZ_NerraBlockInstance> Flashing() =>
        LevelRig.Board.Blocks.Where(static cell => cell.StayingNode?.SceneNode?.ImageForAni is { } image && image.Color != Color.White);
}
