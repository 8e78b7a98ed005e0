/*
 * Ends a node: entering this state kills its view, if there is one, and the empty Reason starts no
 * change.
 */
using MarloFramework;

public sealed class QZ_NerraNodeStateDead(QZ_NerraNodeFSM fsm) : PuzzleNodeState(fsm)
{
    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.Dead;

    public override void DoBeforeEntering(IFSMHost host)
    {
        base.DoBeforeEntering(host);
        mOwner.SceneNode?.Kill();
    }

    public override void Reason(IFSMHost host) { }
}
