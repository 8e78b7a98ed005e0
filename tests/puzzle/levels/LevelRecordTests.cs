/*
 * Checks the stored form of a level: the defaults of a new board, resizing, adding up targets and
 * the round trip through DataAsset. The records are built in memory, without a host or files.
 * Cells lie in one list, row after row, so the index of a cell is y * Width + x, and several
 * expected numbers follow from that.
 */
using Quarvel.LevelData;
using static QZ_NerraScene;

namespace Tests.Puzzle.Levels;

public class LevelRecordTests
{
    [Fact]
    public void AFreshBoardIsElevenCellsWideInsideARingOfHoles()
    {
        var board = new QZ_GameLevelData();

        Assert.Equal(121, board.PuzzleBlocks.Count);
        // The ring is what 9 x 9 inner cells leave of 11 x 11: 121 - 81 = 40.
        Assert.Equal(40, board.PuzzleBlocks.Count(cell => cell.InvalidBlock));
        Assert.Equal(new Rect(Vector2.Zero, new Vector2(11, 11)), Assert.Single(board.SubLevelDatas).Rect);
        Assert.All(board.InitSet.List, colour => Assert.Equal(100, colour.ForceWeight));
        Assert.Equal(6, board.InitSet.List.Count);
        Assert.Null(board.DropSet.GetDropConfig(-1));
    }

    [Fact]
    public void AResizedBoardGetsANewRingAndKeepsWhatLayOnTheOldOne()
    {
        var board = new QZ_GameLevelData { Width = 9, Height = 7 };
        board.ResizeBlocks();

        Assert.Equal(63, board.PuzzleBlocks.Count);
        // Index 3 * 9 + 8 = 35 was the inner cell (2, 3) of the old board, so this hole comes from
        // the new ring.
        Assert.True(board.GetBlock(8, 3)!.InvalidBlock);
        // Cells keep their index and not their place: (2, 1) is now 1 * 9 + 2 = 11, which was (0,
        // 1) when rows were 11 wide.
        Assert.True(board.GetBlock(2, 1)!.InvalidBlock, "index 11 began the second row of the old ring");
        // An x beyond the width runs on into the next row, so (9, 0) is the cell (0, 1). Index 7 *
        // 9 = 63 is past the end and gives null.
        Assert.Same(board.PuzzleBlocks[9], board.GetBlock(9, 0));
        Assert.Null(board.GetBlock(0, 7));
    }

    [Fact]
    public void TargetsOfAllBoardsAreCountedTogether()
    {
        var level = new QZ_GameData { Boards = [new(), new()] };
        foreach (var board in level.Boards)
            board.SubLevelDatas[0].Targets.Add(new LevelTarget(QZ_GameTargetType.Blue, 10));

        Assert.Equal(20, Assert.Single(level.GetTargets()).Count);
        // The sum must not be written into a board's own target, or asking twice would count too
        // much.
        Assert.Equal(10, level.Boards[0].SubLevelDatas[0].Targets[0].Count);
    }

    [Fact]
    public void AStoredLevelComesBackAsItWas()
    {
        var board = new QZ_GameLevelData { Width = 3, Height = 2, RandomCherryCount = [new(5, 2)] };
        board.ResizeBlocks();
        board.InitSet.List = [new(new(NodeType.Normal, NodeValue.Red), 60)];
        var cell = board.PuzzleBlocks[4];
        // A board of 3 x 2 is all ring, so the cell (1, 1) at index 4 must first stop being a
        // hole.
        cell.InvalidBlock = false;
        cell.InitProp = new(NodeType.Nut, NodeValue.None) { HitPoint = 2 };
        cell.BlockStatus = [new(PopableElementType.Ice, 2)];
        cell.dropPrioritys = [new(PuzzleDir.Left, DropPriorityType.High)];
        board.SubLevelDatas[0].Rect = new(new(1, 0), new(1, 1));

        var text = DataAsset.Write(new QZ_GameData { MoveStep = 20, Boards = [board] });
        var stored = DataAsset.Read<QZ_GameData>(text);

        Assert.Equal(text, DataAsset.Write(stored));
        var back = stored.Boards[0].PuzzleBlocks[4];
        Assert.Equal(cell.InitProp, back.InitProp);
        Assert.True(back.HasPopStatusConfig(new(PopableElementType.Ice, 2)));
        Assert.Equal("Left High", Assert.Single(back.dropPrioritys).ToString());
        // The count was not set above, so 3 is the record's default.
        Assert.Equal(3, stored.LaunchWaterDropCount);
        Assert.Equal(board.SubLevelDatas[0].Rect, stored.Boards[0].SubLevelDatas[0].Rect);
        Assert.True(text.Length < 600, text);
    }
}
