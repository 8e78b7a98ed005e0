/// <summary>The cells that lessons speak of. A number that is no cell of the current board is logged and skipped.</summary>
public sealed partial class TutorialAction
{
    public const string OutlineName = "PuzzleHighLightPan";

    private static QZ_NerraBoard? Board => QZ_NerraGameMain.IsGamePlaying ? QZ_NerraGameMain.QZ_NerraScene.CurrentBoard : null;

    /// <summary>Draws one outline around these cells.</summary>
    public static void ShowNodeHighLight(List<int> cells)
    {
        var blocks = Blocks(cells);
        foreach (var block in blocks)
            QZ_SpliceUtility.Refresh(block, OutlineName, blocks.Contains, -1);
    }

    public static void HideNodeHighLight()
    {
        if (Board != null)
            QZ_SpliceUtility.Clear(OutlineName);
    }

    public static void SetLimitedBlocks(List<int> cells) => TutorialBlackBoard.AddLimitedBlocks(Blocks(cells).ConvertAll(block => block.Index));

    public static void ClearLimitedBlocks() => TutorialBlackBoard.ClearLimitedBlocks();

    /// <summary>Where the cell stands in the world.</summary>
    public static Vector3? GetBlockPosition(int index) => Blocks([index]) is [var block] ? block.SceneBlock.Object.WorldPosition : null;

    private static List<QZ_NerraBlockInstance> Blocks(List<int> cells)
    {
        List<QZ_NerraBlockInstance> blocks = [];
        foreach (var index in cells)
            if (Board?.GetBlock(index) is { } block && block.IsSceneBlock())
                blocks.Add(block);
            else
                Host.Current.Log.Error($"[Tutorial] {index} is no cell of the board");
        return blocks;
    }
}
