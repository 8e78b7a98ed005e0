/*
 * Hangs pooled cords between neighbouring crackers of the same group. InitCrackerLine looks down
 * and right from each cracker, so a pair gets one cord and not one from either end. Tie checks
 * both cells, then gives the same cord to both crackers.
 */
using static QZ_NerraScene;

/// <summary>Ties the crackers of a group together.</summary>
public static class QZ_GameNodeExtraView
{
    private const string CRACKER_LINE_H_NAME = "CrackerLine_H", CRACKER_LINE_V_NAME = "CrackerLine_V";

    public static void InitCrackerLine(QZ_NerraBoard board)
    {
        foreach (var block in board.Blocks)
            if (block.StayingNode?.Type == NodeType.Cracker)
            {
                Tie(block, PuzzleDir.Down, CRACKER_LINE_V_NAME);
                Tie(block, PuzzleDir.Right, CRACKER_LINE_H_NAME);
            }
    }

    /// <summary>The cord lies on both, and is drawn over them.</summary>
    private static void Tie(QZ_NerraBlockInstance block, PuzzleDir dir, string name)
    {
        // Spawn is the last test, so a pair that fails an earlier one takes no cord out of the
        // pool.
        if (block.GetCoordNeighbour(dir) is not { StayingNode.SceneNode: QZ_GameNerraNodeCracker second } other || other.PresetGroupID != block.PresetGroupID
            || block.StayingNode!.SceneNode is not QZ_GameNerraNodeCracker first || PoolManager.Spawn(name) is not { } line)
            return;
        first.AddCrackerLine(line);
        second.AddCrackerLine(line);
        line.WorldPosition = (block.SceneBlock.Object.WorldPosition + other.SceneBlock.Object.WorldPosition) / 2;
        line.SetParent(second.Object);
        line.Scale = Vector3.One;
    }
}
