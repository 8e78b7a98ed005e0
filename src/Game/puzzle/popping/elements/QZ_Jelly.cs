/// <summary>Keeps a tile from falling. The tile joins its group, but can't be tapped. A pop beside it hits the jelly too.</summary>
public sealed class QZ_Jelly(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    public override PopableElementType PopableType => PopableElementType.Jelly;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        gamePuzzleState.Reset(Life);
        // Paused until the last layer goes, when PopSelf plays it again.
        block.StayingNode?.SceneNode?.PauseNodeIdleEffect(true);
        RefreshPan(block);
    }

    public override bool CanDrop() => false;
    public override bool CanSwitch() => false;
    public override bool CanChangeKey() => false;
    public override bool CanMatch() => false;
    public override bool CanPopByNeighbour(QZ_NerraPoppingMethod popMethod) => true;
    /// <summary>
    /// The jelly takes hits from beside it but passes none on to its own neighbours.
    /// </summary>
    public override bool CanPopNeighbour(QZ_NerraPoppingMethod popMethod) => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!TakeHit(popMethod, forcePop))
            return new PopedResult(PopResult.NotPop);
        SceneState?.Pop(Life, null);
        // The target counts whole jellies, not layers: a hit that leaves Life at 1 only updates
        // the view, and the one that brings it to 0 counts one and wakes the tile.
        if (Life <= 0)
        {
            _Owner!.StayingNode?.SceneNode?.PlayNodeIdleEffect(true);
            QZ_NerraGameMain.QZ_NerraScene.NotifyTargetAdded(QZ_GameTargetType.Jelly, -1);
            AutoCheck(_Owner);
        }
        return Answer();
    }

    public override InfluenceParam Influence(InfluenceParam influPara) => Swallow(influPara);

    public override void OnKill()
    {
        base.OnKill();
        // The joints depend on which cells still hold jelly, so they are worked out again after
        // the base has ended this one.
        RefreshPan(_Owner!);
    }

    public static void RefreshPan(QZ_NerraBlockInstance block) =>
        QZ_SpliceUtility.Refresh(block, "JellyPan", static cell => cell.IsJellyStayingBlock(), -1);

    /// <summary>Wakes the node on a cell that is free again.</summary>
    public static void AutoCheck(QZ_NerraBlockInstance blockInstance)
    {
        if (blockInstance.StayingNode is not { } node)
            return;
        // Both ways lead to CheckPop, because entering Idle calls it. A preset node goes through
        // DoIdle so that it also leaves its preset state.
        if (node.IsInState(QZ_NerraNodeFSM.StateUniqueId.PreSetInScene))
            node.DoIdle();
        else
            node.CheckPop();
    }
}
