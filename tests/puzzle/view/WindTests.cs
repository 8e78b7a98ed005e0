/*
 * Plays a level of two boards and counts the wind effects that run at once on a forked path. The
 * test clears the first board, waits for the second to become current and idle, and only then
 * moves the clock and counts frame by frame.
 */
namespace Tests.Puzzle.View;

public sealed class WindTests
{
    private const string Name = "FX_Wind_Animation";

    /// <summary>The way forks in the second column and meets again in the third. The first board has no sources.</summary>
    [Fact]
    public void One_breeze_runs_along_each_way_and_returns_after_a_pause()
    {
        using var rig = new LevelRig(text: """
            # Fork
            moves 9
            IsNormalDropLevel false
            colours Red 1
            area 1 1 2 1 : Red 2
            grid
            . g g .
            . R R .
            . . . .
            board
            Offset 11 0
            colours Red 50, Blue 50
            area 1 1 3 2 : Blue 99
            cell s : *, dropPrioritys Left High, EffectState 0, WindGroupId 1
            cell u : *, dropPrioritys Down High
            cell r : *, dropPrioritys Left High
            cell m : *, dropPrioritys Left High Up High
            grid
            . . . . .
            . u r m .
            g s r m .
            . . . . .
            """);
        rig.UntilIdle();
        // Tapping the red pair is what ends the first board; the wait below goes on until the
        // second one is current.
        rig.Tap(LevelRig.Board.GetBlock(1, 1)!);
        rig.Until(() => LevelRig.Scene.CurrentBoard == LevelRig.Scene.Boards[1]);
        rig.UntilIdle();
        rig.Step(5);
        Assert.Equal(0, Breezes());

        for (var wave = 0; wave < 2; wave++)
        {
            rig.Clock.Advance(TimeSpan.FromSeconds(6));
            // Keeps the peak of 180 frames: it must reach 2, one breeze for each way, and the
            // count must be back at 0 by the last frame.
            var most = 0;
            for (var frame = 0; frame < 180; frame++)
            {
                rig.Step();
                most = Math.Max(most, Breezes());
            }
            Assert.Equal(2, most);
            Assert.Equal(0, Breezes());
        }
        Assert.Empty(rig.Faults);
    }

    /// <summary>
    /// Matches by prefix, so a name with a suffix counts too, but a node at another scale than one
    /// is left out.
    /// </summary>
    private static int Breezes() => LevelRig.Board.BoardView.GetGridLayer("NodeUpperLayer")!.Children
        .Count(child => child.Name.StartsWith(Name, StringComparison.Ordinal) && child.Scale == Vector3.One);
}
