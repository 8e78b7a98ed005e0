/*
 * Moves a wallpaper sweep along by timers. StartPop announces the first cell and the direction to
 * the WallManager, then PopNext hits one cell at a time and schedules itself for the neighbour.
 * When the sweep ends, Finish gives the WallManager the cells gathered in _passed and ends the
 * view.
 */
using static QZ_NerraScene;

/// <summary>Peels wallpaper off cell by cell in one direction, until a cell has none. What lies under it is not hit.</summary>
public sealed class QZ_NerraPopGroupWallPaper : QZ_NerraPopGroup
{
    private readonly QZ_GameStateWallPaperSkeletal? _sceneState;
    private readonly QZ_NerraBlockInstance _popBlock;
    private readonly List<QZ_NerraBlockInstance> _passed = [];

    /// <summary>The way of the sweep; None peels only the first cell.</summary>
    private readonly PuzzleDir Ori;

    private QZ_NerraPopGroupWallPaper(
        QZ_GameStateWallPaperSkeletal? sceneState, QZ_NerraBlockInstance trigger, QZ_NerraBlockInstance target, PuzzleDir ori) : base(trigger)
    {
        _sceneState = sceneState;
        _popBlock = target;
        Ori = ori;
        // The list gets the trigger, but the sweep starts at _popBlock, which may be another cell.
        mInfo.AddMainPopListItem(0, trigger);
    }

    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.WallPaper;

    private static float StepTime => QZ_EliminateConfiguration.Instance.WallPaperMoveOneBlockTime;

    /// <param name="sceneState">The view of the first cell, which carries the roller.</param>
    public static QZ_NerraPopGroupWallPaper CreateAndPop(
        QZ_GameStateWallPaperSkeletal? sceneState, QZ_NerraBlockInstance trigger, QZ_NerraBlockInstance target, PuzzleDir ori)
    {
        var group = new QZ_NerraPopGroupWallPaper(sceneState, trigger, target, ori);
        group.Pop();
        return group;
    }

    public PuzzleDir GetPuzzleDir() => Ori;

    public QZ_NerraBlockInstance GetFirstBlock() => _popBlock;

    /// <summary>
    /// PoppingGroup must be set, because QZ_BlockNerraState.CanPop reads it and accepts a WallPaper
    /// group even where the cell's LastPopInfo would not.
    /// </summary>
    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, NodeValue.None, NodeType.None, EliminateType.None) { PoppingGroup = this, TriggerBlock = mTriggerBlock };

    protected override void StartPop()
    {
        _popBlock.ParentBoard.WallManager.Pop(_popBlock, Ori);
        // With a StepTime of 0.1 and three papered cells, the hits fall at 0.1, 0.2 and 0.3, and
        // Finish runs at 0.4.
        LogicTimer.Instance.StartTimer(StepTime, () => PopNext(_popBlock, Ori));
    }

    private void PopNext(QZ_NerraBlockInstance block, PuzzleDir dir)
    {
        _passed.Add(block);
        PopOneBlock(block, false, false, false, false);
        QZ_Jelly.AutoCheck(block);
        LogicTimer.Instance.StartTimer(StepTime, () =>
        {
            // Checked after the wait, so the neighbour's state at that moment counts; a missing
            // neighbour ends the sweep as well.
            if (dir != PuzzleDir.None && block.GetCoordNeighbour(dir) is { } next && next.IsWallPaperStayingBlock())
                PopNext(next, dir);
            else
                Finish();
        });
    }

    private void Finish()
    {
        _popBlock.ParentBoard.WallManager.Release(_passed);
        _sceneState?.Dead();
    }
}
