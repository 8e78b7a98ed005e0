using System.Text.Json;

/// <summary>One record of the sheet: a lesson.</summary>
public sealed class TutorialConfigData
{
    private static readonly JsonSerializerOptions format = new() { RespectNullableAnnotations = true };

    /// <summary>Also its chapter in the table of texts, and its slot in the player's list of finished lessons.</summary>
    public int ID { get; init; }

    public string Desc { get; init; } = "";
    public bool Enable { get; init; }

    /// <summary>A main lesson is stepped, one at a time. Any other starts its first action, and its last when its conditions no longer hold.</summary>
    public bool IsMainTutorial { get; init; }

    public List<string> Conditions { get; init; } = [];
    public List<string> Actions { get; init; } = [];

    /// <exception cref="JsonException">The text is no array of records.</exception>
    public static TutorialConfigData[] ReadSheet(string text)
    {
        var records = JsonSerializer.Deserialize<TutorialConfigData[]>(text, format);
        if (records == null || records.Any(record => record == null || record.Conditions.Concat(record.Actions).Any(entry => entry == null)))
            throw new JsonException("The sheet holds a null.");
        return records;
    }
}
