namespace TamselFramework;

/// <summary>A record that travels between game and server.</summary>
public interface ISerializable
{
    /// <summary>Passes each field to the archive, which reads or writes it.</summary>
    void Serialize(IArchive archive);
}
