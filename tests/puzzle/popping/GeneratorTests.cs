/*
 * Checks which nodes a generator gives when its cell draws from a configured drop set. Rig builds
 * a small level whose cell above the board uses set 3, Generator fetches that cell's generator,
 * and Draw calls it repeatedly and joins the colours. Each draw moves the generator's state on, so
 * the order and number of calls within a test matter.
 */
namespace Tests.Puzzle.Popping;

public class GeneratorTests
{
    /// <summary>Nuts are at their limit from the start.</summary>
    [Theory]
    [InlineData("in turn : Normal Red, Nut, Normal Blue", "Red Blue Red Blue Red")]
    [InlineData("weighted : Nut 3, Normal Red 1", "Red Red Red Red Red")]
    [InlineData("weighted : Normal Red -1, Normal Blue -3, Normal Green 1", "Red Blue Green Green Green")]
    [InlineData("in turn : set 4, Normal Green", "Red Green Blue Green Red")]
    [InlineData("weighted : Nut 3", "Yellow Yellow Yellow Yellow Yellow")]
    [InlineData("in turn : set 3, set 9, Normal Red", "Red Red Red Red Red")]
    public void ASetGivesItsNodesInOrder(string set, string colours)
    {
        // Nuts are passed over. Negative weights come first, once each, -1 before -3. A nested set
        // keeps its own turn, so set 4 gives Red, then Blue on its next visit. A set that names
        // itself or doesn't exist is skipped, and when nothing is left the level's own colour,
        // Yellow, is used.
        using var rig = Rig("set 3 " + set);

        Assert.Equal(colours, Draw(rig, 5));
    }

    [Fact]
    public void EntriesWithPriorityComeFirstEachForItsWholeCount()
    {
        using var rig = Rig("set 3 in turn : Normal Red, Normal Blue, Normal Green");
        var set = rig.Board.DropProp.GetDropConfig(3)!;
        // What goes beyond -10000 is the count: -10002 gives Red twice, -10001 gives Blue once.
        // Both then drop out and Green remains.
        set.DropList[0].ProbilityData.ForceWeight = -10002;
        set.DropList[1].ProbilityData.ForceWeight = -10001;
        // The weights changed after the rig was built, so the set is assigned again before the
        // first draw.
        Generator(rig).ResetDropSetId(3);

        Assert.Equal("Red Red Blue Green Green", Draw(rig, 5));
    }

    [Fact]
    public void ATurnGivesOneCoinOnItsFirstOrSecondDropAndCountsTheDay()
    {
        using var rig = Rig("set 3 in turn : Normal Red");
        var info = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;
        (info.CoinTotalMax, info.CoinDropProp, info.DropCountThisTurn) = (15, 1, 0);

        Assert.Equal(NodeType.CoinNut, Generator(rig).GenerateNodeKey(null, false)!.Prop.Type);
        Assert.Equal("Red Red", Draw(rig, 2));
        Assert.Equal(1, VZ_UserStatusManager.Instance.GetTotalCoinToday());

        (info.CoinTotalMax, info.DropCountThisTurn, info.HaveCoinDropThisTurn) = (0, 0, false);
        // With a maximum of 0 no coin comes, although the counters of the turn were set back.
        Assert.Equal("Red", Draw(rig, 1));
        Assert.True(info.CoinReachLimitThisTurn);
    }

    [Fact]
    public void MarkersShowABaggedTileAsItsBag()
    {
        using var rig = Rig("set 3 in turn : Normal Red, shown Normal Blue + FoodBag 2, shown collect DropCollect 1");

        // Red isn't marked as shown, so it is missing from the list.
        Assert.Equal([NodeType.DropCollect, NodeType.FoodBag2], Generator(rig).GetHighlightTypes()!.Select(prop => prop.Type));
    }

    private static BoardRig Rig(string set)
    {
        var rig = new BoardRig(LevelParser.Parse("test", $"""
            colours Yellow 1
            area 1 1 1 1 : Yellow 1
            {set}
            set 4 in turn : Normal Red, Normal Blue
            cell a : g, DropSetId 3
            limit Nut 0
            grid
            . a .
            . * .
            . . .
            """, new Problems()).Data);
        // Keeps coins out of the colour sequences; the coin test sets this to 1 again.
        QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.CoinDropProp = 0;
        return rig;
    }

    private static QZ_NerraBlockNodeGenerator Generator(BoardRig rig) => rig.Cell(1, 2).NodeGenerator;

    private static string Draw(BoardRig rig, int count) =>
        string.Join(' ', Enumerable.Range(0, count).Select(_ => Generator(rig).GenerateNodeKey(null, false)!.Prop.Value));
}
