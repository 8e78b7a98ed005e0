/*
 * Contract of a machine's state: it maps transitions to target states and receives hooks when it
 * is entered or left.
 */
namespace MarloFramework;

public interface IFSMState
{
    /// <summary>0 is no state.</summary>
    int GetUniqueId();

    string? ToString();
    void AddTransition(IFSMTransition transition, IFSMState targetState);
    void DeleteTransition(IFSMTransition transition);
    IFSMState GetNextState(IFSMTransition transition);
    void DoBeforeEntering(IFSMHost host);
    void DoBeforeLeaving(IFSMHost host);
    void Reason(IFSMHost host);
    void Act(IFSMHost host);
}
