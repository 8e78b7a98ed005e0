/*
 * Tests how a target handler with two sub-handlers, one for each area, counts down what is still
 * wanted. The constructor joins the three, and xUnit builds the class anew for each test, so the
 * counts start fresh. Pieces are announced or booked on the parent, and the result is read from
 * the parent and its areas.
 */
using Quarvel.LevelData;
using static QZ_GameTargetType;

namespace Tests.Puzzle.Flow;

public sealed class TargetTests
{
    private readonly QZ_NerraTargetHandler level = new(), first = new(), second = new();

    public TargetTests()
    {
        level.Init([new(Blue, 5)], new Nothing());
        first.Init([new(Blue, 2), new(Red, 1)], new Nothing());
        second.Init([new(Blue, 3)], new Nothing());
        level.AddSubTargetHandler(first);
        level.AddSubTargetHandler(second);
    }

    [Fact]
    public void A_piece_counts_once_wherever_it_was_expected_also_after_a_change_of_area()
    {
        level.AddPendingTargetCount(Blue, "piece");
        level.ActiveSubHandler = 1;
        level.PushPendingTargetCount(Blue, "piece");
        level.PushPendingTargetCount(Blue, "piece");
        level.PushPendingTargetCount(Blue, "never announced");
        // The parent adds its own count to those of both areas, 5 + 2 + 3 = 10 at first. The piece
        // was announced while the first area was active, so 5 falls to 4 and 2 to 1; the second
        // push and the unknown key change nothing.
        Assert.Equal((4 + 1 + 3, 1, 3), (level.GetTargetCounter(Blue), first.GetTargetCounter(Blue), second.GetTargetCounter(Blue)));
    }

    [Fact]
    public void An_area_is_as_good_as_complete_while_its_last_pieces_fly()
    {
        level.AddPendingTargetCount(Blue, 1);
        level.AddPendingTargetCount(Blue, 2);
        Assert.False(first.IsTargetsWillComplete());
        level.AddPendingTargetCount(Red, 3);
        Assert.Equal((true, false, false), (first.IsTargetsWillComplete(), first.IsTargetsComplete(), level.IsTargetsWillComplete()));
    }

    [Fact]
    public void More_can_be_wanted_again_but_never_less_than_nothing()
    {
        level.AddTargetCount(Red, 4);
        Assert.Equal(0, level.GetTargetCounter(Red));
        // A positive count lowers what is wanted and stops at 0; a negative one raises it.
        level.AddTargetCount(Red, -3);
        Assert.Equal(3, level.GetTargetCounter(Red));
        Assert.Equal([new(Blue, 10), new(Red, 3)], level.GetTargets().Select(target => (target.Type, target.Count)));
    }

    private sealed class Nothing : IPuzzleTargetHandlerOwner
    {
        public bool ResponseFor(QZ_NerraBlockInstance block) => false;
    }
}
