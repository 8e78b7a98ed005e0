namespace TamselFramework;

/// <summary>Takes the fields of a record into a command, or gives them back from a reply. Receiving appends to a list.</summary>
public interface IArchive
{
    bool IsSending();
    bool IsReceiving();

    /// <summary>The record's fields lie in the archive's own object.</summary>
    void DoSomething(ISerializable record);

    void DoSomething(string name, ISerializable record);
    void DoSomething(string name, ref byte value);
    void DoSomething(string name, ref ushort value);
    void DoSomething(string name, ref int value);
    void DoSomething(string name, ref uint value);
    void DoSomething(string name, ref long value);
    void DoSomething(string name, ref ulong value);
    void DoSomething(string name, ref float value);
    void DoSomething(string name, ref double value);
    void DoSomething(string name, ref string value);
    void DoSomething(string name, List<string> list);
    void DoSomething(string name, List<int> list);
    void DoSomething(string name, List<byte> list);
    void DoSomething(string name, List<long> list);
    void DoSomething<T>(string name, List<T> list) where T : ISerializable, new();
}
