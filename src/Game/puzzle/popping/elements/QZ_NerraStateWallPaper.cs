/*
 * Handles wallpaper on a cell in two stages. An ordinary hit reaches PopSelf, which at most starts
 * a sweep and leaves the paper standing; the sweep then hits the cells with a group of its own,
 * and only that group makes PopSelf peel the paper and report it destroyed. The board's
 * WallManager is shared by all papers: each is entered there on init, it is asked for directions
 * and whether a sweep may start, and it is told of each peel. Plane and power hits can also start
 * sweeps on neighbours. Pans over the joints of four papered cells are recounted on init and on
 * kill.
 */
using static QZ_NerraScene;

/// <summary>
/// Covers a cell. A hit does not break it but starts a sweep, which peels it off together with the wallpaper behind it in
/// one direction.
/// </summary>
public sealed class QZ_NerraStateWallPaper(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    private const string PanName = "WallPaperPan";
    /// <summary>
    /// A joint touches this many cells, and all of them must be papered before it gets a pan.
    /// </summary>
    private const int Joined = 4;

    public override PopableElementType PopableType => PopableElementType.WallPaper;

    private QZ_GameStateWallPaperSkeletal? View => SceneState as QZ_GameStateWallPaperSkeletal;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        gamePuzzleState.Reset(0);
        View?.ShowEnds(block);
        // The paper must be known to the manager before the first hit, because PopSelf asks it
        // whether a sweep may start and Peel reports to it.
        block.ParentBoard.WallManager.AddWallPaper(block);
        RefreshPan(block);
    }

    public override bool CanSwitch() => false;
    public override bool CanMatch() => false;
    public override bool CanPopByNeighbour(QZ_NerraPoppingMethod popMethod) => !popMethod.IsItemPoping();

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        // A forced hit skips CanPop, but it still has to pass the manager's check below before a
        // sweep starts.
        if (!forcePop && !CanPop(popMethod))
            return new PopedResult(PopResult.NotPop);
        var group = popMethod.PoppingGroup;
        // Tested before the group kinds, since this is the sweep coming back to a cell it has
        // reached. It is the only path that returns Destroy.
        if (group is QZ_NerraPopGroupWallPaper sweep)
        {
            Peel(sweep);
            return new PopedResult(PopResult.Destroy);
        }

        switch (group.GroupType)
        {
            // These hits give no direction for the cell itself, so None is passed and the cell
            // serves as both trigger and target. The hit is noted even if the manager then
            // declines the sweep, and the neighbours are tried in either case.
            case QZ_NerraPopGroupType.Plane or QZ_NerraPopGroupType.Power:
                Note(popMethod);
                CreateWallPaperPopGroupWithDelay(View, _Owner!, _Owner!, PuzzleDir.None);
                SpreadLike(group);
                break;
            default:
                var walls = _Owner!.ParentBoard.WallManager;
                // Without a trigger block the paper counts as its own trigger.
                var trigger = popMethod.TriggerBlock ?? _Owner;
                // The final pop sweeps upwards. Any other hit lets the manager work out the
                // direction from the trigger cell, this cell and the orientation of the hit's
                // pattern.
                var dir = group.GroupType == QZ_NerraPopGroupType.FinalPop
                    ? PuzzleDir.Up
                    : walls.GetPuzzleDir(trigger, _Owner, QZ_NerraDirUtility.PatternToOrientation(popMethod.Pat));
                // Here the hit is noted only when a sweep really starts, so a refused hit leaves
                // no trace in the pop info.
                if (walls.CanPop(_Owner, dir, false))
                {
                    Note(popMethod);
                    QZ_NerraPopGroupWallPaper.CreateAndPop(View, trigger, _Owner, dir);
                }
                break;
        }
        // Returned even when a sweep has just started: the paper stays on the cell until the sweep
        // itself hits it.
        return new PopedResult(PopResult.NotPop);
    }

    /// <summary>Starts a sweep on the wallpaper beside this one.</summary>
    public void SpreadToNeighbor(PuzzleDir dir)
    {
        // A missing neighbour, or one without wallpaper, is passed over silently.
        if (_Owner!.GetCoordNeighbour(dir) is { } block && block.PuzzleStatuses.Find(PopableElementType.WallPaper) is QZ_NerraStateWallPaper paper)
            CreateWallPaperPopGroupWithDelay(paper.View, block, block, dir);
    }

    /// <summary>Starts a sweep unless another one is under way there. The delay before its first cell is the sweep's own.</summary>
    public static void CreateWallPaperPopGroupWithDelay(
        QZ_GameStateWallPaperSkeletal? state, QZ_NerraBlockInstance trigger, QZ_NerraBlockInstance target, PuzzleDir dir)
    {
        // The check is made on the trigger and not on the target. The calls in this class pass the
        // same cell for both.
        if (trigger.ParentBoard.WallManager.CanPop(trigger, dir, true))
            QZ_NerraPopGroupWallPaper.CreateAndPop(state, trigger, target, dir);
    }

    public static void RefreshPan(QZ_NerraBlockInstance block)
    {
        // One cell takes part in several joints, so a change on it means recounting each piece
        // that GetPieces returns.
        foreach (var piece in QZ_SpliceUtility.GetPieces(block))
            Reset(piece, PanName);
    }

    /// <summary>Covers the joint where four papered cells meet.</summary>
    public static void Reset(QZ_NerraBlockInstance blockInstance, string name)
    {
        var pans = blockInstance.ParentBoard.QZ_PanStateManager;
        // With four papered cells the pan is fetched; with three or fewer, as after a peel or at
        // an edge with fewer cells, it is removed.
        if (QZ_SpliceUtility.GetCovered(blockInstance).Count(static cell => cell.IsWallPaperStayingBlock()) == Joined)
            pans.GetGameState(blockInstance, name, -1);
        else
            pans.RemoveGameState(blockInstance, name, -1);
    }

    public override void OnKill()
    {
        base.OnKill();
        RefreshPan(_Owner!);
    }

    /// <summary>What a plane carries, and the strongest hammer, reach the paper around too.</summary>
    private void SpreadLike(QZ_NerraPopGroup group)
    {
        // The hammer is not a plane group, so after this the method leaves at the next test.
        if (group is QZ_NerraPopGroupPower { PuzzleItemTypeInGroup: EPowerType.SuperHammer })
            SpreadAround();
        if (group is not QZ_NerraPopGroupPlane plane)
            return;
        // A carried pattern with an orientation starts a sweep on the one neighbour in that
        // direction. The else belongs to the inner if, so Area is looked at only for a pattern
        // without orientation, and it tries four neighbours.
        foreach (var carried in plane.CarryingPopGroups.OfType<QZ_NerraPopGroupPattern>())
            if (QZ_NerraDirUtility.PatternToOrientation(carried.pattern) is not PuzzleDir.None and var dir)
                SpreadToNeighbor(dir);
            else if (carried.pattern == QZ_NerraPatternGroup.Pattern.Area)
                SpreadAround();
    }

    private void SpreadAround()
    {
        // Relies on Dir listing the four straight directions first; another order would send
        // sweeps to the wrong cells.
        const int straight = 4;
        foreach (var dir in QZ_NerraBlockInstance.Dir.Take(straight))
            SpreadToNeighbor(dir);
    }

    private void Peel(QZ_NerraPopGroupWallPaper sweep)
    {
        var dir = sweep.GetPuzzleDir();
        if (View is { } view)
        {
            // The view learns the direction before its pop begins. The first cell of the sweep
            // pops with the direction as its number, and the later ones with Follows.
            view.SweepDir = dir;
            view.Pop(sweep.GetFirstBlock() == _Owner ? (int)dir : QZ_GameStateWallPaperSkeletal.Follows, null);
        }
        // Outside the view check, so the manager's record stays right for a paper that has no
        // view.
        _Owner!.ParentBoard.WallManager.Pop(_Owner);
    }

    private void Note(QZ_NerraPoppingMethod popMethod)
    {
        _lastPopGroupID = popMethod.PoppingGroup.ID;
        _Owner!.LastPopInfo.RecordPopInfo(popMethod, this);
    }
}
