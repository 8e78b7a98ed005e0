/// <summary>One cell of a board.</summary>
public class QZ_NerraBlockInstance
{
    public FastVector2Int Coord;
    public bool InvalidBlock;
    public QZ_NerraBoard ParentBoard = null!;
    public QZ_NerraNodeInstance? StayingNode;
    public QZ_GameBlockGenerator? GeneratorBlock;
    public QZ_NerraBlockNodeGenerator NodeGenerator = new();
    public List<QZ_DroppingPriority> DropOutPriority = [];

    public bool IsEmtpyBlock() => throw new NotImplementedException();

    public QZ_NerraBlockInstance? GetCoordNeighbour(QZ_NerraScene.PuzzleDir dir) => throw new NotImplementedException();

    public static List<QZ_NerraBlockInstance> GetDropPath(
        QZ_NerraBlockInstance block, List<QZ_NerraBlockInstance> blockList, bool bSkipNodeCheck, bool bNoLow) => throw new NotImplementedException();
}
