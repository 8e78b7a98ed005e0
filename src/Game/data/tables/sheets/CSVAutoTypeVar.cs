/*
 * Writes sheet rows into static fields by reflection, so the result lands in the class T and not
 * in the row object. Each parsed row finds its field by the name cell, converts the value cell as
 * the type cell says and assigns it. A later row with the same name overwrites an earlier one.
 */
using System.Reflection;

namespace VeskarUtils;

/// <summary>A row that sets one static field of <typeparamref name="T"/>: a sheet of such rows holds the settings of a class.</summary>
public abstract class CSVAutoTypeVar<T> : CSVData
{
    public const string HEAD_NAME = "name";
    public const string HEAD_VALUE = "value";
    public const string HEAD_TYPE = "type";
    public const string TYPE_FLOAT = "float";
    public const string TYPE_INT = "int";
    public const string TYPE_BOOL = "bool";
    public const string TYPE_STRING = "string";

    public override void ParseData(long index, int fieldCount, string[] headers, string[] values) => SetVariable(headers, values);

    internal static void SetVariable(string[] headers, string[] values)
    {
        var name = ReadString(HEAD_NAME, headers, values);
        var value = ReadString(HEAD_VALUE, headers, values);
        if (typeof(T).GetField(name, BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic) is not { } field)
        {
            Host.Current.Log.Error($"No valid var type found, name = {name}. Is it server only?");
            return;
        }
        // The type cell, in any letter case, picks the boxed type, not the field: "float" for an
        // int field makes SetValue throw an ArgumentException.
        field.SetValue(null, ReadString(HEAD_TYPE, headers, values).ToLowerInvariant() switch
        {
            TYPE_FLOAT => StringConverter.StringToFloat(value, 0),
            TYPE_INT => StringConverter.StringToInt(value, 0),
            TYPE_BOOL => StringConverter.StringToBool(value, false),
            TYPE_STRING => value,
            _ => null,
        });
    }
}
