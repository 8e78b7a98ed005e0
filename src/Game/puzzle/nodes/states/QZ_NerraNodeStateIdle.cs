/*
 * Checks the node for a pop on arrival, then watches in Reason for a cause to leave: a broken fall
 * first, then collection, then a claim in DropTarget.
 */
using MarloFramework;

/// <summary>Rests on its cell until something below takes it.</summary>
public class QZ_NerraNodeStateIdle(QZ_NerraNodeFSM fsm) : PuzzleNodeState(fsm)
{
    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.Idle;

    public override void DoBeforeEntering(IFSMHost host)
    {
        base.DoBeforeEntering(host);
        mOwner.SceneNode?.SetRow();
        mOwner.CheckPop();
        mOwner.DropTarget = QZ_NerraNodeInstance.DropingTarget.None;
    }

    public override void DoBeforeLeaving(IFSMHost host)
    {
        base.DoBeforeLeaving(host);
        mOwner.SceneNode?.OnLeavingIdle();
        QZ_NerraGameMain.GameStatistics.AllBlocksIdle = false;
    }

    public override void Reason(IFSMHost host)
    {
        var block = mOwner.StayingBlock;
        if (mFSM.IsFallBroken)
        {
            // The fall was cut short before Settle could clear the flag, so it resumes without
            // waiting for a claim.
            mFSM.DoDropping();
            return;
        }
        if (block != null && block.CanColloctNow())
            mFSM.DoDropOut();

        if (mOwner.DropTarget.targetBlock is not { } target)
            return;
        // A node without a cell counts as not locked. A refused claim is dropped, so the node
        // rests until it is claimed anew.
        if (target.CanPassBlock(mOwner, QZ_NerraScene.PuzzleDir.None) && (block == null || !block.IsLocked()))
            mFSM.DoDropping();
        else
            mOwner.DropTarget = QZ_NerraNodeInstance.DropingTarget.None;
    }
}
