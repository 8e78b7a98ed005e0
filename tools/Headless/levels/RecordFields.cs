/*
 * Uses reflection to fill public fields of level records from text and to write them out again.
 * Set finds the field, and Read converts the text according to the field's type; Changed goes the
 * other way through Values, which gives the texts of a field. The two sides must agree on the
 * format of each type, so a type added to Read needs its counterpart in Values if it is to be
 * written.
 */
using System.Collections;
using System.Reflection;

namespace Headless;

/// <summary>Sets fields of the level records by name, and writes those that differ from a fresh record.</summary>
public static class RecordFields
{
    public static void Set(object record, string name, string value)
    {
        // Public fields only, with exact upper and lower case; a property of that name isn't
        // found.
        var field = record.GetType().GetField(name) ?? throw new FormatException($"There is no field '{name}'.");
        Set(record, field, value);
    }

    /// <summary>A list gets one more entry, or all at once when it holds numbers.</summary>
    public static void Set(object record, FieldInfo field, string value)
    {
        // Numbers are replaced as a whole, so "3 5" leaves exactly 3 and 5, and an empty value
        // empties the list. Other lists grow by one entry with each call. Arrays are ILists too
        // but can't grow, so they are assigned like single values.
        if (field.GetValue(record) is List<int> numbers)
        {
            numbers.Clear();
            numbers.AddRange(Words.Split(value).Select(Words.Whole));
        }
        else if (field.GetValue(record) is IList list and not Array)
            list.Add(Read(field.FieldType.GenericTypeArguments[0], value));
        else
            field.SetValue(record, Read(field.FieldType, value));
    }

    /// <summary>The fields of simple types, as <c>NAME value</c>, where they differ from those of a fresh record.</summary>
    public static IEnumerable<string> Changed(object record, object fresh, params string[] except) =>
        from field in record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance)
        where !except.Contains(field.Name)
        from value in Values(field.GetValue(record))
        where !Values(field.GetValue(fresh)).Contains(value)
        select $"{field.Name} {value}";

    /// <summary>
    /// Each text becomes one "NAME value" in Changed. A list of numbers gives a single text because
    /// Set replaces it at once, while pairs and boxes give one text per entry because Set adds them
    /// singly. Empty strings and types not named here give nothing and are left out.
    /// </summary>
    private static IEnumerable<string> Values(object? value) => value switch
    {
        List<int> numbers => [string.Join(' ', numbers)],
        List<Vector2> pairs => pairs.SelectMany(pair => Values(pair)),
        List<QZ_GameLevelData.SurpriseBoxConfig> boxes => boxes.Select(box => $"{box.ConfigId} {string.Join(' ', box.DropSetIds)}"),
        QZ_DroppingPriority[] ways => [string.Join(' ', ways.Select(way => way.ToString()))],
        Vector2 pair => [FormattableString.Invariant($"{pair.X} {pair.Y}")],
        bool flag => [flag ? "true" : "false"],
        int or Enum => [value.ToString()!],
        string { Length: > 0 } text => [text],
        _ => [],
    };

    private static object Read(Type type, string value)
    {
        var words = Words.Split(value);
        if (words.Length == 0)
            throw new FormatException("A value is missing.");
        if (type == typeof(int))
            return Words.Whole(value);
        if (type == typeof(bool))
            return bool.TryParse(value, out var flag) ? flag : throw new FormatException($"'{value}' is neither true nor false.");
        if (type == typeof(string))
            return value;
        if (type.IsEnum)
            return Words.Name(type, value);
        if (type == typeof(Vector2) && words.Length == 2)
            return new Vector2(Words.Number(words[0]), Words.Number(words[1]));
        // The first number is the box's own id, the others are its drop sets: "7 1 2" gives
        // ConfigId 7 with sets 1 and 2.
        if (type == typeof(QZ_GameLevelData.SurpriseBoxConfig))
            return new QZ_GameLevelData.SurpriseBoxConfig { ConfigId = Words.Whole(words[0]), DropSetIds = [.. words[1..].Select(Words.Whole)] };
        // Two words make one way, a direction and a type, so four words give two entries. An odd
        // count falls through to the exception at the end.
        if (type == typeof(QZ_DroppingPriority[]) && words.Length % 2 == 0)
            return words.Chunk(2).Select(way => new QZ_DroppingPriority(
                Words.Name<QZ_NerraScene.PuzzleDir>(way[0]), Words.Name<DropPriorityType>(way[1]))).ToArray();
        throw new FormatException($"'{value}' can't stand here.");
    }
}
