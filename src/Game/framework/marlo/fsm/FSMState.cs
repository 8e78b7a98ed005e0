/*
 * Base for the states of FSMSystem, which asks GetNextState for a target and then calls the
 * leaving and entering hooks. The table is keyed by transition id, so two transition objects with
 * the same id share one entry. The hooks are empty here, and a derived state overrides those it
 * needs.
 */
namespace MarloFramework;

/// <summary>A state with its own table of where each transition leads.</summary>
public abstract class FSMState : IFSMState
{
    private readonly Dictionary<int, IFSMState> m_map = [];

    public abstract int GetUniqueId();

    public override string ToString() => "FSMState";

    /// <summary>The first target of a transition stays; later ones are ignored.</summary>
    public void AddTransition(IFSMTransition transition, IFSMState targetState)
    {
        // An invalid transition or target is dropped without a log line, unlike in
        // DeleteTransition.
        if (InvalidTransition.IsValidTransition(transition) && InvalidState.IsValidState(targetState))
            m_map.TryAdd(transition.GetUniqueId(), targetState);
    }

    public void DeleteTransition(IFSMTransition transition)
    {
        if (!InvalidTransition.IsValidTransition(transition))
            Host.Current.Log.Error("Transition is invalid");
        else if (!m_map.Remove(transition.GetUniqueId()))
            Host.Current.Log.Error("The transition id does not exist!");
    }

    public IFSMState GetNextState(IFSMTransition transition)
    {
        if (!InvalidTransition.IsValidTransition(transition))
        {
            Host.Current.Log.Warning("Input transition is invalid!");
            return InvalidState.GetInvalidState();
        }

        // An unknown id gives the invalid state instead of null; its id 0 makes PerformTransition
        // return false.
        return m_map.GetValueOrDefault(transition.GetUniqueId()) ?? InvalidState.GetInvalidState();
    }

    public virtual void DoBeforeEntering(IFSMHost host) { }

    public virtual void DoBeforeLeaving(IFSMHost host) { }

    public virtual void Reason(IFSMHost host) { }

    public virtual void Act(IFSMHost host) { }
}
