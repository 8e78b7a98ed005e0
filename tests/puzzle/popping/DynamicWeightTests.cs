/*
 * Checks how a dynamic drop schedule replaces a level's colour weights, using a parsed level and
 * the move counter of the game singletons, which are reached after the rig is built.
 */
namespace Tests.Puzzle.Popping;

public class DynamicWeightTests
{
    /// <summary>After 10 moves two steps take turns. They speak of the colours that have a weight.</summary>
    [Theory]
    [InlineData(10, 0, 60)]
    [InlineData(11, 0, 1)]
    [InlineData(12, 0, 3)]
    [InlineData(13, 2, 2)]
    [InlineData(13, 1, 0)]
    public void WeightsFollowTheScheduleOnceEnoughMovesAreSpent(int spent, int colour, float weight)
    {
        using var rig = new BoardRig(LevelParser.Parse("test", """
            moves 20
            colours Red 60, Blue 0, Green 40
            area 1 1 1 1 : Red 1
            grid
            . g .
            . * .
            . . .
            """, new Problems()).Data);
        (QZ_GameMain.Instance!.DynamicDropRate, QZ_GameMain.Instance.DynamicRateAfterStep) = (true, 10);
        // Moves spent are the total of 20 less those left. 11 and 13 use the first step, 12 the
        // second; 10 still gives the level's own 60.
        QZ_NerraGameMain.Instance.Level.LeftStep = 20 - spent;
        var schedule = new QZ_DynamicDropConfiguration
        {
            ReplaceDropRates = [new() { ColorNum = 2, StepProps = [new() { Prop = [1, 2] }, new() { Prop = [3, 4] }] }],
        };

        // Red and Green alone have a weight, so they fill the two columns: at 13 moves Green,
        // index 2, gets 2, and Blue stays at 0.
        Assert.Equal(weight, schedule.GetCalculatedWeight(rig.Board.InitProp.List, colour));
    }
}
