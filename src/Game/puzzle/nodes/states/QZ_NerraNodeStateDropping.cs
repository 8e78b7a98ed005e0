using MarloFramework;

/// <summary>Falls from cell to cell for as long as a cell below has claimed the node.</summary>
public sealed class QZ_NerraNodeStateDropping(QZ_NerraNodeFSM fsm) : PuzzleNodeState(fsm)
{
    private QZ_NerraBlockInstance? _teleFromBlock;
    private QZ_NerraBlockInstance? _teleToBlock;
    private bool isFirstStep;

    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.Dropping;

    private QZ_GameNerraNodeFSMDropping Motion => (QZ_GameNerraNodeFSMDropping)mGameNodeState;

    protected override QZ_GameNerraNodeFSMState CreateGameState() => new QZ_GameNerraNodeFSMDropping();

    public override void DoBeforeEntering(IFSMHost host)
    {
        base.DoBeforeEntering(host);
        mFSM.IsFallBroken = true;
        isFirstStep = true;
    }

    public override void Act(IFSMHost host)
    {
        base.Act(host);
        if (mOwner.SceneNode is not { } view || mOwner.StayingBlock is not { } block)
            return;

        float distance;
        while (Motion.UpdateVelocity(view, block.SceneBlock, out distance))
        {
            var target = mOwner.DropTarget.targetBlock;
            if (target == null || !target.CanPassBlock(mOwner, QZ_NerraScene.PuzzleDir.None) || block.IsLocked())
            {
                Settle(view, block);
                mOwner.CheckDropOutFromSubLevel(block);
                return;
            }

            if (mOwner.DropTarget.isTelePot)
            {
                _teleFromBlock = block;
                _teleToBlock = target;
                Motion.SetTeleport(block.GetTeleportInDir(), target.GetTeleportOutDir());
            }
            if (block.NodeGenerator.HavePendingNode)
            {
                block.NodeGenerator.PopPendingNode();
                view.DoFadeIn(QZ_DroppingConfiguration.Instance.AlphaFadeInDuration);
            }
            else
                block.Leave();

            target.Stay(mOwner);
            mOwner.DropTarget = QZ_NerraNodeInstance.DropingTarget.None;
            block = target;
        }

        if (isFirstStep)
            distance = MathF.Min(distance, RoomBelow(view, block));
        isFirstStep = false;

        var flags = Motion.UpdateNodePosition(view, block.SceneBlock, distance);
        mOwner.IsTeleporting = flags != QZ_GameNerraNodeFSMDropping.TeleportFlags.None;
        if ((flags & QZ_GameNerraNodeFSMDropping.TeleportFlags.Entering) != 0)
        {
            _teleFromBlock?.TeleportBlock?.PlayTeleportingFX(true);
            WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.Teleport);
        }
        if ((flags & QZ_GameNerraNodeFSMDropping.TeleportFlags.Leaving) != 0)
            _teleToBlock?.TeleportBlock?.PlayTeleportingFX(false);
    }

    /// <summary>
    /// A node starts in the frame in which the one below has made way, and that one has used only part of the frame for it.
    /// With a whole step of its own it would run into it.
    /// </summary>
    private static float RoomBelow(QZ_GameNerraNode view, QZ_NerraBlockInstance block)
    {
        if (block.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Down)?.StayingNode?.SceneNode is not { } ahead)
            return float.MaxValue;
        var cell = view.Object.Parent!.VectorToWorld(new Vector3(QZ_GameNerraBoard.BLOCK_SIZE, 0)).Y;
        return MathF.Max(0, view.Object.WorldPosition.Y - ahead.Object.WorldPosition.Y - cell);
    }

    private void Settle(QZ_GameNerraNode view, QZ_NerraBlockInstance block)
    {
        Motion.ResetTelePot(view);
        mOwner.IsTeleporting = false;
        mFSM.IsFallBroken = false;
        var place = block.SceneBlock.Object.WorldPosition;
        var dir = QZ_NerraDirUtility.GetDir(view.Object.WorldPosition, place);
        view.Object.WorldPosition = place;
        mFSM.DoIdle();
        view.DoDither(dir, null);
    }
}
