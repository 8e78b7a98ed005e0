namespace Headless;

/// <summary>Broken rules of the authored content, each with the place where a person mends it.</summary>
public sealed class Problems
{
    private readonly List<string> lines = [];

    public IReadOnlyList<string> Lines => lines;

    /// <param name="line">Counted from 1; 0 when the whole file is meant.</param>
    public void Add(string file, int line, string rule) => lines.Add(line > 0 ? $"{file}:{line}: {rule}" : $"{file}: {rule}");
}
