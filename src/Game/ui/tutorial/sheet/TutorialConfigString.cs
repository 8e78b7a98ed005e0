using System.Globalization;
using System.Text.RegularExpressions;

/// <summary>A condition or an action as the sheet writes it: <c>Name(first, second)</c>.</summary>
/// <param name="className">Empty when the entry has another form.</param>
/// <param name="param">Never empty: "Name()" has one empty parameter.</param>
public sealed record TutorialConfigString(string className, List<string> param)
{
    private const string CLASS_REGEX = @"^(\w+)\((.*)\)$";

    /// <summary>A parameter up to its comma; commas between parentheses don't count.</summary>
    private const string PARAM_REGEX = @"^[^,\(\)]+((?'open'\([^\(\)]*)*(?'-open'\)[^\(\)]*?)*)*(?(open)(?!)),";

    public static TutorialConfigString Parse(string entry)
    {
        var call = Regex.Match(entry, CLASS_REGEX);
        var rest = call.Groups[2].Value;
        List<string> param = [];
        while (Regex.Match(rest, PARAM_REGEX) is { Success: true } first)
        {
            param.Add(first.Value[..^1].Trim());
            rest = rest[first.Length..];
        }
        param.Add(rest.Trim());
        return new(call.Groups[1].Value, param);
    }

    /// <exception cref="FormatException">It is no whole number.</exception>
    public int Integer(int index = 0) =>
        int.TryParse(param[index], CultureInfo.InvariantCulture, out var number) ? number : throw NoNumber(index);

    /// <exception cref="FormatException">One is no whole number.</exception>
    public List<int> Integers() => [.. Enumerable.Range(0, param.Count).Select(Integer)];

    /// <exception cref="FormatException">It is no number.</exception>
    public float Seconds() =>
        float.TryParse(param[0], NumberStyles.Float, CultureInfo.InvariantCulture, out var seconds) && float.IsFinite(seconds) ? seconds : throw NoNumber(0);

    private FormatException NoNumber(int index) => new($"\"{param[index]}\" is no number for {className}");
}
