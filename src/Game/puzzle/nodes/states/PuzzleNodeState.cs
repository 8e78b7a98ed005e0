using MarloFramework;

/// <summary>A state of a node, with the partner that animates it.</summary>
public abstract class PuzzleNodeState : FSMState
{
    protected readonly QZ_NerraNodeInstance mOwner;
    protected readonly QZ_GameNerraNodeFSMState mGameNodeState;

    protected PuzzleNodeState(QZ_NerraNodeInstance owner)
    {
        mOwner = owner;
        mGameNodeState = CreateGameState();
    }

    public abstract QZ_NerraNodeFSM.StateUniqueId Id { get; }

    public sealed override int GetUniqueId() => (int)Id;

    protected QZ_NerraNodeFSM mFSM => mOwner.FSM!;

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

    public virtual void Reset() => mGameNodeState.Reset();

    protected virtual QZ_GameNerraNodeFSMState CreateGameState() => QZ_GameNerraNodeFSMState.Plain;
}
