namespace MarloFramework;

public interface IFSMTransition
{
    /// <summary>The id of the state it leads to; 0 is no transition.</summary>
    int GetUniqueId();

    string? ToString();
}
