/*
 * Forwards each step of a node's state machine to a partner that works on the node's view. While
 * the node has no view, the partner is skipped. States live as long as their machine, which is
 * recycled from node to node.
 */
using MarloFramework;

/// <summary>A state of a node, with the partner that animates it.</summary>
public abstract class PuzzleNodeState : FSMState
{
    protected readonly QZ_NerraNodeFSM mFSM;
    protected readonly QZ_GameNerraNodeFSMState mGameNodeState;

    protected PuzzleNodeState(QZ_NerraNodeFSM fsm)
    {
        // Must be set before CreateGameState, whose overrides may read it. The machine has no
        // owner yet at that point.
        mFSM = fsm;
        mGameNodeState = CreateGameState();
    }

    /// <summary>
    /// Looked up each time, because a recycled machine gets a new owner.
    /// </summary>
    protected QZ_NerraNodeInstance mOwner => mFSM.Owner;

    public abstract QZ_NerraNodeFSM.StateUniqueId Id { get; }

    public sealed override int GetUniqueId() => (int)Id;

    public override void DoBeforeEntering(IFSMHost host)
    {
        if (mOwner.SceneNode is { } view)
            mGameNodeState.DoBeforeEntering(view);
    }

    public override void DoBeforeLeaving(IFSMHost host)
    {
        if (mOwner.SceneNode is { } view)
            mGameNodeState.DoBeforeLeaving(view);
    }

    public override void Reason(IFSMHost host)
    {
        if (mOwner.SceneNode is { } view)
            mGameNodeState.Reason(view);
    }

    public override void Act(IFSMHost host)
    {
        if (mOwner.SceneNode is { } view)
            mGameNodeState.Act(view);
    }

    /// <summary>The machine passes on to another node.</summary>
    public virtual void Reset() => mGameNodeState.Reset();

    protected virtual QZ_GameNerraNodeFSMState CreateGameState() => QZ_GameNerraNodeFSMState.Plain;
}
