using System.Globalization;
using System.Text.Json.Nodes;

namespace TamselFramework;

/// <summary>
/// Reads a record's fields from a JSON object; a field whose key is missing keeps its value. Every value is read by way of its
/// text, so a number may come as a string, and a record as the string of its JSON.
/// </summary>
/// <remarks>What can't be read ends the whole read with a <see cref="FormatException"/>, except inside a list of numbers.</remarks>
public sealed class ArchiveI(JsonObject m_Obj) : IArchive
{
    public bool IsSending() => false;
    public bool IsReceiving() => true;

    public void DoSomething(ISerializable record) => record.Serialize(this);

    public void DoSomething(string name, ISerializable record)
    {
        if (m_Obj.TryGetPropertyValue(name, out var node))
            ReadRecord(name, node, record);
    }

    public void DoSomething(string name, ref byte value) => Read(name, ref value);
    public void DoSomething(string name, ref ushort value) => Read(name, ref value);
    public void DoSomething(string name, ref int value) => Read(name, ref value);
    public void DoSomething(string name, ref uint value) => Read(name, ref value);
    public void DoSomething(string name, ref long value) => Read(name, ref value);
    public void DoSomething(string name, ref ulong value) => Read(name, ref value);
    public void DoSomething(string name, ref float value) => Read(name, ref value);
    public void DoSomething(string name, ref double value) => Read(name, ref value);
    public void DoSomething(string name, ref string value) => Read(name, ref value);
    public void DoSomething(string name, List<string> list) => list.AddRange(Elements(name).Select(TextOf));
    public void DoSomething(string name, List<int> list) => ReadNumbers(name, list);
    public void DoSomething(string name, List<byte> list) => ReadNumbers(name, list);
    public void DoSomething(string name, List<long> list) => ReadNumbers(name, list);

    public void DoSomething<T>(string name, List<T> list) where T : ISerializable, new()
    {
        foreach (var element in Elements(name))
        {
            var record = new T();
            ReadRecord(name, element, record);
            list.Add(record);
        }
    }

    private static string TextOf(JsonNode? node) => node is null ? "" : node.Text() ?? CompactJson.Write(node);

    private static T Parse<T>(string name, JsonNode? node) where T : IParsable<T> =>
        T.TryParse(TextOf(node), CultureInfo.InvariantCulture, out var value) ? value : throw new FormatException($"{name} holds what is no {typeof(T).Name}.");

    private static void ReadRecord(string name, JsonNode? node, ISerializable record) =>
        record.Serialize(new ArchiveI(node as JsonObject ?? JsonReading.ParseObject(TextOf(node)) ?? throw new FormatException($"{name} is no object.")));

    private void Read<T>(string name, ref T value) where T : IParsable<T>
    {
        if (m_Obj.TryGetPropertyValue(name, out var node))
            value = Parse<T>(name, node);
    }

    private JsonArray Elements(string name) =>
        m_Obj.TryGetPropertyValue(name, out var node) ? node as JsonArray ?? throw new FormatException($"{name} is no list.") : [];

    private void ReadNumbers<T>(string name, List<T> list) where T : IParsable<T>
    {
        var elements = Elements(name);
        try
        {
            foreach (var element in elements)
                list.Add(Parse<T>(name, element));
        }
        catch (FormatException exception)
        {
            GameDebug.LogError(exception.Message);
        }
    }
}
