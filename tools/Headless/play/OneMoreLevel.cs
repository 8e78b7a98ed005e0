/*
 * Wraps another asset source and passes requests on to it, except that Bytes answers the path of
 * one level with a level made from the given text. To play it, a game must start with Name as its
 * named level.
 */
using System.Text;

namespace Headless;

/// <summary>The content of the game, with a level added to it.</summary>
/// <param name="text">In the words of a level file.</param>
public sealed class OneMoreLevel(AssetSource content, string text) : AssetSource
{
    /// <summary>By which the game finds it.</summary>
    public const string Name = "test";

    /// <summary>
    /// Made once, at construction, so a text that can't be parsed throws there and not in the
    /// middle of a game.
    /// </summary>
    private readonly byte[] level = Encoding.UTF8.GetBytes(DataAsset.Write(Parse(text)));

    public override IReadOnlyCollection<AudioClip> Clips => content.Clips;
    public override int PageCount => content.PageCount;
    public override AtlasPage Page(int index) => content.Page(index);
    public override Sprite? Sprite(string name) => content.Sprite(name);
    public override IReadOnlyList<Sprite> Sprites(string atlas) => content.Sprites(atlas);
    public override Font? Font(string name) => content.Font(name);
    public override AudioClip? Clip(string name) => content.Clip(name);

    /// <summary>
    /// Case is ignored, and a level of that name in the content would be hidden.
    /// </summary>
    public override byte[]? Bytes(string path) =>
        path.Equals(QZ_LevelArrangeData.LevelBackupPath + Name, StringComparison.OrdinalIgnoreCase) ? level : content.Bytes(path);

    /// <summary>
    /// Throws a FormatException that lists the problems, one to a line, when the level is
    /// incomplete.
    /// </summary>
    private static QZ_GameData Parse(string text)
    {
        var problems = new Problems();
        var parsed = LevelParser.Parse(Name, text, problems);
        return parsed.IsComplete ? parsed.Data : throw new FormatException(string.Join("\n", problems.Lines));
    }
}
