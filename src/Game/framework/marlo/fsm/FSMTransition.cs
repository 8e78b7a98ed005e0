namespace MarloFramework;

/// <summary>A transition is known by the state it leads to.</summary>
public class FSMTransition(int targetId) : IFSMTransition
{
    private readonly int mTargetState = targetId;

    public int GetUniqueId() => mTargetState;
}
