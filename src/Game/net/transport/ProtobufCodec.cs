using System.Text.Json.Nodes;
using Google.Protobuf;
using static Google.Protobuf.WireFormat;

namespace TamselFramework;

/// <summary>
/// Turns a JSON object into a protobuf message and back, by walking a schema. Every key that the object holds is written, also 0
/// and "", and a field that did not come stays absent: handlers tell the two apart. It keeps no state, so any thread may call it.
/// </summary>
public sealed class ProtobufCodec
{
    private const string Text = "string", Int32 = "int32", Int64 = "int64", ListMark = "[]";

    private readonly Dictionary<string, Field[]> messages;

    /// <param name="schema">By message, then by field: its number and its kind, as in <c>"Scores":[5,"FriendScore[]"]</c>.</param>
    /// <exception cref="FormatException">The schema breaks one of its rules.</exception>
    public ProtobufCodec(string schema)
    {
        var all = JsonReading.ParseObject(schema) ?? throw new FormatException("the schema is one JSON object, and no name stands twice");
        messages = all.ToDictionary(static message => message.Key, message => ReadFields(message.Key, message.Value, all));
    }

    /// <summary>None for a message or a key that the schema lacks, or a value of another kind.</summary>
    public byte[]? Encode(string message, JsonObject record)
    {
        if (!messages.TryGetValue(message, out var fields))
            return null;

        var bytes = new MemoryStream();
        using var output = new CodedOutputStream(bytes);
        foreach (var (name, value) in record)
            if (Array.Find(fields, field => field.Name == name) is not { } field || !WriteField(output, field, value))
                return null;
        output.Flush();
        return bytes.ToArray();
    }

    /// <summary>None for broken bytes, or a known field of another wire type. Unknown fields are skipped.</summary>
    public JsonObject? Decode(string message, byte[] bytes)
    {
        try
        {
            return messages.ContainsKey(message) ? ReadMessage(message, new CodedInputStream(bytes)) : null;
        }
        catch (Exception exception) when (exception is InvalidProtocolBufferException or FormatException)
        {
            return null;
        }
    }

    private static Field[] ReadFields(string message, JsonNode? definition, JsonObject schema)
    {
        var fields = new List<Field>();
        foreach (var (name, entry) in definition as JsonObject ?? throw new FormatException($"{message} is an object of fields"))
        {
            if (entry is not JsonArray { Count: 2 } pair || pair[0].Int() is not (> 0 and var number) || pair[1].Text() is not { } kind)
                throw new FormatException($"{message}.{name} is a number from 1 and a kind");
            var isList = kind.EndsWith(ListMark, StringComparison.Ordinal);
            var field = new Field(name, number, isList ? kind[..^ListMark.Length] : kind, isList);
            if (field.Kind is not (Text or Int32 or Int64) && !schema.ContainsKey(field.Kind))
                throw new FormatException($"{message}.{name} is a string, an int32, an int64, another message, or a list of these");
            if (fields.Exists(other => other.Number == number))
                throw new FormatException($"{message}.{name} has a number of its own");
            fields.Add(field);
        }
        return [.. fields];
    }

    private bool WriteField(CodedOutputStream output, Field field, JsonNode? value)
    {
        if (!field.IsList)
            return WriteValue(output, field, value);
        if (value is not JsonArray list)
            return false;
        if (!field.IsNumber || list.Count == 0)
            return list.All(element => WriteValue(output, field, element));

        var numbers = list.Select(field.NumberOf).OfType<long>().ToList();
        output.WriteTag(field.Number, WireType.LengthDelimited);
        output.WriteLength(numbers.Sum(CodedOutputStream.ComputeInt64Size));
        numbers.ForEach(output.WriteInt64);
        return numbers.Count == list.Count;
    }

    private bool WriteValue(CodedOutputStream output, Field field, JsonNode? value)
    {
        output.WriteTag(field.Number, field.WireType);
        if (field.NumberOf(value) is { } number)
            output.WriteInt64(number);
        else if (field.Kind == Text && value.Text() is { } text)
            output.WriteString(text);
        else if (value is JsonObject record && Encode(field.Kind, record) is { } bytes)
            output.WriteBytes(ByteString.CopyFrom(bytes));
        else
            return false;
        return true;
    }

    private JsonObject ReadMessage(string message, CodedInputStream input)
    {
        var record = new JsonObject();
        while (input.ReadTag() is var tag and not 0)
        {
            var wireType = GetTagWireType(tag);
            if (Array.Find(messages[message], field => field.Number == GetTagFieldNumber(tag)) is not { } field)
                input.SkipLastField();
            else if (field is { IsList: true, IsNumber: true } && wireType == WireType.LengthDelimited)
                for (var packed = input.ReadBytes().CreateCodedInput(); !packed.IsAtEnd;)
                    Keep(field, ReadValue(field, packed));
            else if (wireType == field.WireType)
                Keep(field, ReadValue(field, input));
            else
                throw new FormatException($"{message}.{field.Name} has the wrong wire type.");
        }
        return record;

        void Keep(Field field, JsonNode value)
        {
            if (field.IsList)
                (record[field.Name] ??= new JsonArray()).AsArray().Add(value);
            else
                record[field.Name] = value;
        }
    }

    private JsonNode ReadValue(Field field, CodedInputStream input) => field.Kind switch
    {
        Text => JsonValue.Create(input.ReadString()),
        Int32 => JsonValue.Create(input.ReadInt32()),
        Int64 => JsonValue.Create(input.ReadInt64()),
        _ => ReadMessage(field.Kind, input.ReadBytes().CreateCodedInput()),
    };

    private sealed record Field(string Name, int Number, string Kind, bool IsList)
    {
        public bool IsNumber => Kind is Int32 or Int64;

        /// <summary>Of one value; a packed list has that of a text.</summary>
        public WireType WireType => IsNumber ? WireType.Varint : WireType.LengthDelimited;

        /// <summary>On the wire both kinds of number are the same varint.</summary>
        public long? NumberOf(JsonNode? value) => Kind == Int32 ? value.Int() : Kind == Int64 ? value.Long() : null;
    }
}
