namespace MarloFramework;

/// <summary>The owner of a machine, handed to the hooks of its states.</summary>
public interface IFSMHost
{
    string? ToString();
}
