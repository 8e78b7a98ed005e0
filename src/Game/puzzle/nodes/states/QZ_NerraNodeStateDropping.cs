/*
 * Moves a falling node and hands it from cell to cell. In each Act, while UpdateVelocity returns
 * true, the loop either passes the node on to the cell in DropTarget or settles it and ends the
 * fall, so one frame can cross several cells. The distance left over then moves the view, and the
 * flags of that move drive the teleport effects.
 */
using MarloFramework;

/// <summary>Falls from cell to cell for as long as a cell below has claimed the node.</summary>
public sealed class QZ_NerraNodeStateDropping(QZ_NerraNodeFSM fsm) : PuzzleNodeState(fsm)
{
    private QZ_NerraBlockInstance? _teleFromBlock;
    private QZ_NerraBlockInstance? _teleToBlock;

    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.Dropping;

    private QZ_GameNerraNodeFSMDropping Motion => (QZ_GameNerraNodeFSMDropping)mGameNodeState;

    protected override QZ_GameNerraNodeFSMState CreateGameState() => new QZ_GameNerraNodeFSMDropping();

    public override void DoBeforeEntering(IFSMHost host)
    {
        base.DoBeforeEntering(host);
        // Stays true until Settle, so a node pulled out of its fall into another state falls on
        // once Idle sees it.
        mFSM.IsFallBroken = true;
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
                // Kept in fields, since the flags for entering and leaving may come in a later
                // Act, when block has moved on.
                _teleFromBlock = block;
                _teleToBlock = target;
                Motion.SetTeleport(block.GetTeleportInDir(), target.GetTeleportOutDir());
            }
            if (block.NodeGenerator.HavePendingNode)
            {
                block.NodeGenerator.PopPendingNode();
                // The one before it has gained speed while this one waited. Now they fall as one.
                view.DroppingVelocity = MathF.Max(view.DroppingVelocity, ViewBelow(target)?.DroppingVelocity ?? 0);
                view.DoFadeIn(QZ_DroppingConfiguration.Instance.AlphaFadeInDuration);
            }
            else
                block.Leave();

            target.Stay(mOwner);
            if (!block.Generating || _teleFromBlock == block)
                view.LeaveChute();
            // A claim serves for one step: if the next pass finds no new one, the node settles on
            // the cell it has just taken.
            mOwner.DropTarget = QZ_NerraNodeInstance.DropingTarget.None;
            block = target;
        }

        // KeepAbove may change the distance, so it has to run before the position is updated.
        if (ViewBelow(block) is { } below)
            Motion.KeepAbove(view, block.SceneBlock, below, ref distance);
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

    private static QZ_GameNerraNode? ViewBelow(QZ_NerraBlockInstance block) =>
        block.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Down)?.StayingNode?.SceneNode;

    private void Settle(QZ_GameNerraNode view, QZ_NerraBlockInstance block)
    {
        Motion.ResetTelePot(view);
        mOwner.IsTeleporting = false;
        // Cleared before DoIdle, or Reason in Idle would send the node straight back to falling.
        mFSM.IsFallBroken = false;
        var place = block.SceneBlock.Object.WorldPosition;
        // Taken before the view snaps to the cell, as afterwards both places would be the same.
        var dir = QZ_NerraDirUtility.GetDir(view.Object.WorldPosition, place);
        view.Object.WorldPosition = place;
        mFSM.DoIdle();
        view.DoDither(dir, null);
    }
}
