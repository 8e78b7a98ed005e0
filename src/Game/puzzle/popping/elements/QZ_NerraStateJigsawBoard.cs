/// <summary>
/// One cell of a picture to be completed. It covers what stands on the cell, and goes only when the whole picture is full
/// or the area is cleared.
/// </summary>
public sealed class QZ_NerraStateJigsawBoard(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    public const string PanName = "JigsawPan", OutlineName = "JigsawPanOutline";

    public override PopableElementType PopableType => PopableElementType.JigsawBoard;

    /// <summary>
    /// Throws when the state has no owner, so read it only for a board that stands on a block.
    /// </summary>
    public QZ_NerraBoard Board => _Owner!.ParentBoard;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        gamePuzzleState.Reset(Life);
        RefreshPan(block);
    }

    public override bool CanDrop() => false;
    public override bool CanSwitch() => false;
    public override bool CanChangeKey() => false;
    public override bool CanMatch() => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        // Only these two group kinds remove the board. The forcePop argument is not consulted, so
        // even a forced hit from another group leaves it in place.
        if (popMethod.PoppingGroup.GroupType is not (QZ_NerraPopGroupType.PopSelf or QZ_NerraPopGroupType.FinalPop))
            return new PopedResult(PopResult.NotPop);
        SceneState?.Pop(1, null);
        return new PopedResult(PopResult.Destroy);
    }

    public override void OnKill()
    {
        // The pans of the cells around were joined to this one, so they are redrawn once the base
        // class has done its part.
        base.OnKill();
        RefreshPan(_Owner!);
    }

    public static void RefreshPan(QZ_NerraBlockInstance block)
    {
        var id = block.JigsawBoardID;
        QZ_SpliceUtility.Refresh(block, OutlineName, IsSameBoard, id);
        QZ_SpliceUtility.Refresh(block, PanName, IsSameBoard, id);

        // Two pictures may touch. A cell with id 2 beside one with id 1 fails the first test, so
        // each picture keeps its own outline.
        bool IsSameBoard(QZ_NerraBlockInstance cell) => cell.JigsawBoardID == id && cell.IsJigsawBoardBlock();
    }
}
