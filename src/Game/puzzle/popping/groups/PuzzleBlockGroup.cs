/// <summary>Cells in a row that belong together.</summary>
public sealed class PuzzleBlockGroup
{
    public List<QZ_NerraBlockInstance> Members = [];
    public int Score;
    public QZ_NerraScene.PuzzleDir Dir = QZ_NerraScene.PuzzleDir.Right;

    /// <summary>In the world.</summary>
    public Vector3 MiddlePosition() =>
        Members.Aggregate(Vector3.Zero, static (sum, block) => sum + block.SceneBlock.Object.WorldPosition) / Members.Count;
}
