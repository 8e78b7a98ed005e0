namespace MarloFramework;

/// <summary>A machine of states. The first one added is the start state, entered without a hook.</summary>
public class FSMSystem : IFSMSystem
{
    private readonly List<FSMState> mStates = [];
    private int mCurrentStateID;
    private FSMState? mCurrentState;

    public int CurrentStateID => mCurrentStateID;

    public FSMState? CurrentState => mCurrentState;

    IFSMState? IFSMSystem.CurrentState => mCurrentState;

    public virtual void AddState(FSMState s)
    {
        if (FindState(s.GetUniqueId()) != null)
            return;

        mStates.Add(s);
        if (mStates.Count == 1)
            MakeCurrent(s);
    }

    /// <summary>The current state stays current, even when it is the one removed.</summary>
    public virtual void DeleteState(int id)
    {
        if (id != 0 && FindState(id) is { } state)
            mStates.Remove(state);
    }

    public bool PerformTransition(IFSMTransition transition, IFSMHost host)
    {
        if (transition.GetUniqueId() == 0 || mCurrentState == null)
            return false;

        var id = mCurrentState.GetNextState(transition).GetUniqueId();
        if (id == 0 || FindState(id) is not { } next)
            return false;

        mCurrentState.DoBeforeLeaving(host);
        MakeCurrent(next);

        // The hook may change the state again, so nothing may follow it.
        next.DoBeforeEntering(host);
        return true;
    }

    /// <summary>Back to the start state, without any hook.</summary>
    protected void Restart() => MakeCurrent(mStates[0]);

    private void MakeCurrent(FSMState state)
    {
        mCurrentStateID = state.GetUniqueId();
        mCurrentState = state;
    }

    private FSMState? FindState(int id)
    {
        foreach (var state in mStates)
            if (state.GetUniqueId() == id)
                return state;
        return null;
    }
}
