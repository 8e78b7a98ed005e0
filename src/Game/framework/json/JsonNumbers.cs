using System.Globalization;
using System.Text.Json.Nodes;

/// <summary>Number lists as the server and the cloud save send them.</summary>
internal static class JsonNumbers
{
    /// <summary>Whole numbers exactly; the others are cut towards zero.</summary>
    public static List<long> ToIntegers(this JsonArray list) =>
        [.. list.Select(static node => (long)decimal.Parse(node?.ToJsonString() ?? "", NumberStyles.Float, CultureInfo.InvariantCulture))];
}
