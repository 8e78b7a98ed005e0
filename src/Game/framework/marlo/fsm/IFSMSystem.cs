namespace MarloFramework;

public interface IFSMSystem
{
    IFSMState? CurrentState { get; }

    /// <summary>Whether the machine has changed its state.</summary>
    bool PerformTransition(IFSMTransition transition, IFSMHost host);

    string? ToString();
}
