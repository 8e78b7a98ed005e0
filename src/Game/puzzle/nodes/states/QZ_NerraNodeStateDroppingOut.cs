/*
 * Entering this state decides how the node goes. Without an icon position, or when the group of a
 * normal node other than a DiscolorBall merges into an item, start and done are reported at once.
 * Otherwise the view flies to the icon.
 */
using MarloFramework;

/// <summary>Leaves the board: straight away, or in a flight to its target's icon.</summary>
public sealed class QZ_NerraNodeStateDroppingOut(QZ_NerraNodeFSM fsm) : PuzzleNodeState(fsm)
{
    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.DroppingOut;

    public override void DoBeforeEntering(IFSMHost host)
    {
        base.DoBeforeEntering(host);
        if (!QZ_GameMain.GetTargetPosition(mOwner, out var icon))
        {
            mOwner.DoDropOutStart(false);
            mOwner.DoDropOutDone(false);
        }
        else if (mOwner.IsNormalNode() && mOwner.Type != NodeType.DiscolorBall && mOwner.PopMethod?.PoppingGroup.IsMergeToItem() == true)
        {
            mOwner.DoDropOutStart(true);
            mOwner.DoDropOutDone(true);
        }
        else
        {
            mOwner.SceneNode?.UnloadEffs();
            mOwner.DoDropOutStart(false);
            mOwner.CheckDropCollectInfluenceDropOut();
            // Only the start has been reported by now; DoDropOutDone is not called here.
            mOwner.SceneNode?.PlayNodeDropOutAnimation(icon);
        }
    }
}
