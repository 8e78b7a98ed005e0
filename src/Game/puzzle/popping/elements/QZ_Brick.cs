using static QZ_NerraScene;

/// <summary>Walls on the lower and the left side of a cell. Nothing falls or moves through them, and nothing breaks them.</summary>
public sealed class QZ_Brick : QZ_BlockNerraState
{
    private readonly List<PuzzleDir> brickDir = [];
    private readonly int _brickDirNum;

    /// <param name="brickDirNum">1 for the lower side, 2 for the left one, 3 for both.</param>
    public QZ_Brick(NodeState s, int brickDirNum, QZ_NerraBlockInstance? owner) : base(s, 1, owner)
    {
        _brickDirNum = brickDirNum;
        if ((brickDirNum & 1) != 0)
            brickDir.Add(PuzzleDir.Down);
        if ((brickDirNum & 2) != 0)
            brickDir.Add(PuzzleDir.Left);
    }

    public override PopableElementType PopableType => PopableElementType.Brick;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        gamePuzzleState.Reset(_brickDirNum);
    }

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop) => new(PopResult.NotPop);

    public override bool CanSwitchInDirection(PuzzleDir dir) => !brickDir.Contains(dir);
}
