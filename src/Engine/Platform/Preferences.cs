/*
 * Keeps settings as text in memory, read from storage once at construction; numbers pass through
 * the same text. Setting and deleting touch only the map and the changed flag. Save then writes
 * the whole map as one JSON object, and does nothing when the flag is down.
 */
using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>Small settings by name. Saved when asked for, and when the host ends.</summary>
public sealed class Preferences
{
    private const string File = "preferences.json";

    private readonly Storage storage;
    private readonly SortedDictionary<string, string> values = new(StringComparer.Ordinal);
    private bool changed;

    internal Preferences(Storage storage)
    {
        this.storage = storage;
        if (storage.Read(File) is not { } bytes)
            return;
        try
        {
            // A file that holds just the JSON word null gives an empty map too.
            values = new(JsonSerializer.Deserialize<Dictionary<string, string>>(bytes) ?? [], StringComparer.Ordinal);
        }
        catch (JsonException)
        {
            // A damaged file costs the settings, not the start.
        }
    }

    public bool Has(string key) => values.ContainsKey(key);

    public string GetText(string key, string other = "") => values.GetValueOrDefault(key, other);
    /// <summary>
    /// A missing key gives an empty text, which doesn't parse, so it ends in the fallback just like
    /// a text that is no number.
    /// </summary>
    public int GetInt(string key, int other = 0) => int.TryParse(GetText(key), out var value) ? value : other;
    public float GetFloat(string key, float other = 0) => float.TryParse(GetText(key), out var value) ? value : other;

    public void Set(string key, string value)
    {
        values[key] = value;
        changed = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));
    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    /// <summary>
    /// Deleting an absent key doesn't raise the flag, and the |= keeps one raised earlier.
    /// </summary>
    public void Delete(string key) => changed |= values.Remove(key);

    public void DeleteAll()
    {
        values.Clear();
        changed = true;
    }

    public void Save()
    {
        if (!changed)
            return;
        storage.Write(File, JsonSerializer.SerializeToUtf8Bytes(values));
        changed = false;
    }
}
