using System.Text.Json;

namespace StandIns;

/// <summary>What a stand-in remembers from one start to the next, under "outside/" in the data folder. A damaged file is a fresh state.</summary>
public sealed class StateFile<T>(Storage storage, string name) where T : class, new()
{
    private static readonly JsonSerializerOptions json = new() { RespectNullableAnnotations = true };

    private readonly string file = StandInWorld.Folder + name;

    public T Value => field ??= Read();

    public void Save() => storage.Write(file, JsonSerializer.SerializeToUtf8Bytes(Value, json));

    private T Read()
    {
        try
        {
            return (storage.Read(file) is { } bytes ? JsonSerializer.Deserialize<T>(bytes, json) : null) ?? new T();
        }
        catch (JsonException)
        {
            return new T();
        }
    }
}
