using System.Globalization;

/// <summary>
/// Named settings of the game data, read as the type that the caller asks for.
/// A missing or unreadable one gives a neutral value and an error in the log.
/// </summary>
public sealed class VZ_GameKeyValueManager : SimpleSingleton<VZ_GameKeyValueManager>
{
    public const string SchemaValue = "KeyValue";

    private readonly Dictionary<string, string> kvDict = [];

    private delegate bool Parser<T>(string text, out T value);

    public Table<GDEKeyValueData, VZ_GameDataKeyValue> ValueDic { get; } = new(SchemaValue);

    /// <summary>The texts by key; of a repeated key the last.</summary>
    public IReadOnlyDictionary<string, string> KVDict
    {
        get
        {
            if (kvDict.Count == 0)
                foreach (var row in ValueDic)
                    kvDict[row.Key] = row.Value;
            return kvDict;
        }
    }

    public VZ_GameDataKeyValue? GetDataById(int id) => ValueDic.Find(id);

    public string? Value(string key)
    {
        if (KVDict.TryGetValue(key, out var text))
            return text;
        Host.Current.Log.Error("[KeyValue] Key Not Find! " + key);
        return null;
    }

    public bool BoolValue(string key) => Parse<bool>(key, "Bool", bool.TryParse);

    public long LongValue(string key) => Parse(key, "Long", (string text, out long value) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value));

    public int IntValue(string key) => unchecked((int)LongValue(key));

    public double DoubleValue(string key) => Parse(key, "Double", (string text, out double value) =>
        double.TryParse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out value));

    public float FloatValue(string key) => (float)DoubleValue(key);

    /// <summary>Reads "2021-06-01T00:00:00" as local time, and with "UTC" behind it as universal time, which it gives back as local time.</summary>
    public DateTime DateTimeValue(string key) => Parse(key, "DateTime", (string text, out DateTime value) =>
    {
        var universal = text.EndsWith("UTC", StringComparison.Ordinal);
        if (!DateTime.TryParseExact(
            universal ? text[..^3] : text, "yyyy-MM-dd'T'HH:mm:ss", CultureInfo.InvariantCulture, DateTimeStyles.None, out value))
            return false;
        value = universal ? Host.Current.DeviceClock.ToLocal(value) : DateTime.SpecifyKind(value, DateTimeKind.Local);
        return true;
    });

    /// <summary>Reads a number of seconds.</summary>
    public TimeSpan TimeSpanValue(string key) => TimeSpan.FromSeconds(DoubleValue(key));

    private T Parse<T>(string key, string type, Parser<T> parse) where T : struct
    {
        var text = Value(key) ?? "";
        if (parse(text, out var value))
            return value;
        Host.Current.Log.Error($"[KeyValue] {type} Parse Error: {key}/{text}");
        return default;
    }
}
