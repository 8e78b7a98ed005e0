/*
 * Starts the view on the first Reason only, and goes to Idle once the callback has set mInited.
 * That can be in the same pass, as the flag is read after the call.
 */
using MarloFramework;

/// <summary>Waits for the view to appear.</summary>
public sealed class QZ_NerraNodeStateInit : PuzzleNodeState
{
    private readonly TamselFramework.Callback onInited;
    private bool mInited;
    private bool mfirstPass = true;

    public QZ_NerraNodeStateInit(QZ_NerraNodeFSM fsm) : base(fsm) => onInited = () => mInited = true;

    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.Init;

    public override void Reason(IFSMHost host)
    {
        if (mfirstPass)
        {
            mfirstPass = false;
            mOwner.SceneNode?.DoInit(onInited);
        }
        if (mInited)
            mFSM.DoIdle();
    }

    public override void Act(IFSMHost host) { }

    public override void Reset()
    {
        // Both flags go back together, so that the next use starts the view again.
        base.Reset();
        mInited = false;
        mfirstPass = true;
    }
}
