/// <summary>A row of the table "SubLevel".</summary>
public sealed class GDESubLevelData
{
    public int id { get; init; }
    /// <summary>
    /// A text, unlike the integer id, so the two cannot be compared directly.
    /// </summary>
    public string idx { get; init; } = "";

    /// <summary>Path of a template.</summary>
    public string Grid { get; init; } = "";

    /// <summary>
    /// This and the lists below start empty, so a row without entries can be looped over without a
    /// null check.
    /// </summary>
    public IReadOnlyList<int> targets { get; init; } = [];
    public IReadOnlyList<int> t_counts { get; init; } = [];
    public IReadOnlyList<int> limits { get; init; } = [];
    public IReadOnlyList<int> l_counts { get; init; } = [];
    public IReadOnlyList<int> drop { get; init; } = [];
}
