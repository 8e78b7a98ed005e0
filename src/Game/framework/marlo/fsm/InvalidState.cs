/*
 * Null object for states: it can be returned where no target exists, so callers may ask for its id
 * or call its hooks without a null check.
 */
namespace MarloFramework;

/// <summary>The state that stands for none.</summary>
public sealed class InvalidState : IFSMState
{
    private static readonly InvalidState m_Instance = new();

    private InvalidState() { }

    public static InvalidState GetInvalidState() => m_Instance;

    /// <summary>
    /// Compares with the single instance, not with id 0, so another state whose id is 0 passes.
    /// </summary>
    public static bool IsValidState(IFSMState? state) => state != null && state != m_Instance;

    public int GetUniqueId() => 0;

    public override string ToString() => "Invalid state";

    public void AddTransition(IFSMTransition transition, IFSMState targetState) { }

    public void DeleteTransition(IFSMTransition transition) { }

    public IFSMState GetNextState(IFSMTransition transition) => m_Instance;

    public void DoBeforeEntering(IFSMHost host) { }

    public void DoBeforeLeaving(IFSMHost host) { }

    public void Reason(IFSMHost host) { }

    public void Act(IFSMHost host) { }
}
