namespace TamselFramework;

/// <summary>Takes the fields of a record into a command, or gives them back from a reply.</summary>
public interface IArchive
{
    bool IsSending();

    bool IsReceiving();

    void DoSomething(string name, ref string value);

    void DoSomething(string name, ref int value);

    void DoSomething(string name, ref long value);

    /// <summary>Receiving appends to the list.</summary>
    void DoSomething(string name, List<int> list);

    /// <inheritdoc cref="DoSomething(string, List{int})"/>
    void DoSomething<T>(string name, List<T> list) where T : ISerializable, new();
}
