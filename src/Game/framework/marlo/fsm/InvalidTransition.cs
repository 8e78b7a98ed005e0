/*
 * Null object for transitions: its id 0 makes FSMSystem refuse it, and validity is judged by
 * comparing with the single instance, not by the id.
 */
namespace MarloFramework;

/// <summary>The transition that leads nowhere.</summary>
public sealed class InvalidTransition : IFSMTransition
{
    private static readonly InvalidTransition m_Instance = new();

    private InvalidTransition() { }

    public static InvalidTransition GetInvalidTransitionInstance() => m_Instance;

    public static bool IsValidTransition(IFSMTransition? transition) => transition != null && transition != m_Instance;

    public int GetUniqueId() => 0;

    public override string ToString() => "Invalid transition";
}
