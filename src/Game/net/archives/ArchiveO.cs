using System.Text.Json.Nodes;

namespace TamselFramework;

/// <summary>Writes a record's fields into a JSON object. A key that is already there fails, so a command can be written only once.</summary>
public sealed class ArchiveO(JsonObject m_Obj) : IArchive
{
    public bool IsSending() => true;
    public bool IsReceiving() => false;

    public void DoSomething(ISerializable record) => record.Serialize(this);
    public void DoSomething(string name, ISerializable record) => m_Obj.Add(name, Written(record));
    public void DoSomething(string name, ref byte value) => m_Obj.Add(name, value);
    public void DoSomething(string name, ref ushort value) => m_Obj.Add(name, value);
    public void DoSomething(string name, ref int value) => m_Obj.Add(name, value);
    public void DoSomething(string name, ref uint value) => m_Obj.Add(name, value);
    public void DoSomething(string name, ref long value) => m_Obj.Add(name, value);
    public void DoSomething(string name, ref ulong value) => m_Obj.Add(name, value);
    public void DoSomething(string name, ref float value) => m_Obj.Add(name, value);
    public void DoSomething(string name, ref double value) => m_Obj.Add(name, value);
    public void DoSomething(string name, ref string value) => m_Obj.Add(name, value);
    public void DoSomething(string name, List<string> list) => m_Obj.Add(name, list.ToJsonArray());
    public void DoSomething(string name, List<int> list) => m_Obj.Add(name, list.ToJsonArray());
    public void DoSomething(string name, List<byte> list) => m_Obj.Add(name, list.ToJsonArray());
    public void DoSomething(string name, List<long> list) => m_Obj.Add(name, list.ToJsonArray());

    public void DoSomething<T>(string name, List<T> list) where T : ISerializable, new() =>
        m_Obj.Add(name, new JsonArray([.. list.Select(static record => Written(record))]));

    private static JsonObject Written(ISerializable record)
    {
        var fields = new JsonObject();
        record.Serialize(new ArchiveO(fields));
        return fields;
    }
}
