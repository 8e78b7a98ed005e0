using System.Text.Json;

/// <summary>The game-data file: one JSON object, from schema name to the list of its rows.</summary>
public sealed class GameDataFile
{
    private readonly JsonElement schemas;

    private GameDataFile(JsonElement schemas) => this.schemas = schemas;

    /// <exception cref="JsonException">The text is no such object.</exception>
    public static GameDataFile Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        if (document.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException("The game-data file is not a JSON object.");
        return new GameDataFile(document.RootElement.Clone());
    }

    /// <summary>The rows in the order of the file; none for a schema that the file lacks. A row that can't be read is logged and left out.</summary>
    public IEnumerable<TData> Rows<TData>(string schema) where TData : class
    {
        if (!schemas.TryGetProperty(schema, out var rows) || rows.ValueKind != JsonValueKind.Array)
            yield break;

        foreach (var element in rows.EnumerateArray())
            if (Read<TData>(schema, element) is { } row)
                yield return row;
    }

    private static TData? Read<TData>(string schema, JsonElement element) where TData : class
    {
        try
        {
            return element.Deserialize<TData>();
        }
        catch (JsonException exception)
        {
            Host.Current.Log.Error($"[GameData] {schema}: a row can't be read. {exception.Message}");
            return null;
        }
    }
}
