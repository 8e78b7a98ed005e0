/// <summary>How templates ask for sprites, one by one or in rows.</summary>
public static class PuzzleSprites
{
    /// <summary>As they stand in the names of sprites, in the order of <see cref="NodeValue"/>.</summary>
    public static readonly string[] Colours = ["cyan", "yellow", "green", "blue", "red", "purple"];

    public static Sprite?[] ByColour(string prefix) => Array.ConvertAll(Colours, colour => Kit.Art(prefix + colour));

    /// <summary>By the hits that are left, from one up.</summary>
    public static Sprite?[] Levels(string prefix, int count) => Array.ConvertAll(Names(prefix, count), Kit.Art);

    /// <summary>The names of sprites or clips that are numbered from one up.</summary>
    public static string[] Names(string prefix, int count) => [.. Enumerable.Range(1, count).Select(number => prefix + number)];
}
