using MarloFramework;

/// <summary>Waits for the view to appear.</summary>
public sealed class QZ_NerraNodeStateInit(QZ_NerraNodeInstance owner) : PuzzleNodeState(owner)
{
    private bool mInited;
    private bool mfirstPass = true;

    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.Init;

    public override void Reason(IFSMHost host)
    {
        if (mfirstPass)
        {
            mfirstPass = false;
            mOwner.SceneNode?.DoInit(() => mInited = true);
        }
        if (mInited)
            mFSM.DoIdle();
    }

    public override void Act(IFSMHost host) { }

    public override void Reset()
    {
        base.Reset();
        mInited = false;
        mfirstPass = true;
    }
}
