using System.Collections;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

/// <summary>
/// The stored form of plain data objects, such as levels and rule tables: JSON under the names of their fields, with
/// enum values by name. Whatever equals the value of a fresh object is left out.
/// </summary>
public static class DataAsset
{
    private static readonly JsonSerializerOptions reading = new()
    {
        IncludeFields = true, Converters = { new JsonStringEnumConverter(), new SpriteByName() },
    };

    // Apart from reading, since it prepares every field for comparison, and the first level has to be there at once.
    private static readonly JsonSerializerOptions writing = new(reading)
    {
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { LeaveOutFreshValues } },
    };

    public static T Read<T>(string text) where T : class =>
        JsonSerializer.Deserialize<T>(text, reading) ?? throw new JsonException($"There is no {typeof(T).Name} in this text.");

    public static string Write(object data) => JsonSerializer.Serialize(data, writing);

    private static void LeaveOutFreshValues(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object || type.CreateObject == null)
            return;
        foreach (var property in type.Properties)
        {
            if (property.Get == null)
                continue;
            var fresh = new Lazy<object?>(() => property.Get(type.CreateObject()));
            property.ShouldSerialize = (_, value) => property.Set != null && !Same(value, fresh.Value);

            // Counting first spares most lists the comparison, which would write all they hold once more.
            bool Same(object? a, object? b) =>
                Equals(a, b) || ((a as ICollection)?.Count == (b as ICollection)?.Count && Text(a) == Text(b));

            string Text(object? value) => JsonSerializer.Serialize(value, property.PropertyType, writing);
        }
    }
}
