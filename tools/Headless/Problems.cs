namespace Headless;

/// <summary>Broken rules of the authored content, each with the place where a person mends it.</summary>
public sealed class Problems
{
    private readonly List<string> lines = [];

    public IReadOnlyList<string> Lines => lines;

    /// <param name="file">Is named with "/" on every system.</param>
    /// <param name="line">Counted from 1; 0 when the whole file is meant.</param>
    public void Add(string file, int line, string rule) => lines.Add(file.Replace('\\', '/') + (line > 0 ? $":{line}: {rule}" : $": {rule}"));
}
