/*
 * Checks the authored SVG drawings and packs them into pages, together with an index that tells
 * where each sprite lies. Pack rasterises the drawings, sorts them, places them one by one and
 * only then draws the pages, since a page's content is settled once the last picture has its
 * place. The font follows on a page of its own, and the index is written last. Both Check and Pack
 * start from the sorted list that Drawings returns.
 */
using System.Numerics;
using System.Text;
using Engine;
using SkiaSharp;

namespace Content;

/// <summary>The drawings under <c>art/</c> and the game's font, packed into pages that the window draws from.</summary>
public sealed class ArtContent : IContentKind
{
    /// <summary>The game asks for its one font by both names.</summary>
    private static readonly string[] FontNames = ["Roboto-Black", "Arial"];

    /// <summary>The loading screen draws only from these folders. Their sprites share the first pages, so it shows before the others are read.</summary>
    private static readonly string[] FirstFolders = ["ui", "home", "shell", "effects", "scenery", "puzzle"];

    public void Check(ContentFolders folders, Problems problems)
    {
        foreach (var drawing in Drawings(folders))
            foreach (var (line, rule) in Raster.Faults(File.ReadAllText(drawing.File)))
                problems.Add(Path.GetRelativePath(folders.Source, drawing.File), line, rule);
        // Names are compared without regard to case across all folders. Drawings in a language
        // folder are left out, because the same name is expected once per language.
        foreach (var twins in Drawings(folders).Where(drawing => drawing.Language == "").GroupBy(drawing => drawing.Name, StringComparer.OrdinalIgnoreCase))
            foreach (var twin in twins.Skip(1))
                problems.Add(Path.GetRelativePath(folders.Source, twin.File), 0, $"{twins.First().Folder} has a drawing of this name too");
    }

    public void Pack(ContentFolders folders)
    {
        var drawings = Drawings(folders);
        var pictures = new Raster[drawings.Count];
        // Each drawing writes only to its own index, so the parallel work needs no lock and the
        // pictures stay in line with the drawings.
        Parallel.For(0, drawings.Count, i => pictures[i] = Raster.Draw(File.ReadAllText(drawings[i].File), folders.Cache));

        var pages = new List<Page>();
        var sprites = new List<Sprite>();
        // True sorts before false here, so the first folders fill the first pages. The folder must
        // match exactly: a drawing in a subfolder of ui is not among them. Within each part,
        // taller and then wider pictures go first, which leaves smaller ones to fill the gaps.
        foreach (var i in Enumerable.Range(0, drawings.Count)
            .OrderByDescending(i => FirstFolders.Contains(drawings[i].Folder))
            .ThenByDescending(i => pictures[i].Area.Height)
            .ThenByDescending(i => pictures[i].Area.Width))
        {
            var (page, at) = Place(pages, pictures[i]);
            sprites.AddRange(drawings[i].Names.Select(name => Describe(name, drawings[i].Folder, pictures[i], page, at)));
        }
        // The page's contents serve as the key, so Draw is called only for a page whose contents
        // or maker have changed since the last build.
        Parallel.For(0, pages.Count, i => folders.Write(PackedArt.PageFile(i), "art/", Encoding.UTF8.GetBytes(pages[i].Contents), pages[i].Draw));

        // The font takes the number after the last sprite page. With four sprite pages, 0 to 3, it
        // gets page 4 and the index records five.
        var font = GlyphSheet.Draw(folders, FontNames[0], pages.Count);
        using var index = new MemoryStream();
        new PackedArt(pages.Count + 1, Page.Size, Page.Levels, sprites, [.. FontNames.Select(name => font with { Name = name })]).Write(index);
        folders.Write(PackedArt.File, index.ToArray());
    }

    /// <summary>Every name by which the game can ask for a sprite.</summary>
    public static HashSet<string> Names(ContentFolders folders) =>
        Drawings(folders).SelectMany(drawing => drawing.Names.SelectMany(name => new[] { name, $"{drawing.Folder}/{name}" }))
            .ToHashSet(StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Tries the pages from the first on and adds a new one when none has room, so a small picture
    /// can still land on an early page.
    /// </summary>
    private static (int Page, SKPointI At) Place(List<Page> pages, Raster picture)
    {
        for (var i = 0; ; i++)
        {
            if (i == pages.Count)
                pages.Add(new Page());
            if (pages[i].Place(picture) is { } at)
                return (i, at);
        }
    }

    /// <summary>
    /// Texture coordinates are fractions of the page. The vertical offset is measured from the
    /// bottom: a picture 100 high whose drawn area ends at 80 gets an offset of 20.
    /// </summary>
    private static Sprite Describe(string name, string folder, Raster picture, int page, SKPointI at) => new()
    {
        Name = name,
        Folder = folder,
        Page = page,
        UvMin = new Vector2(at.X, at.Y) / Page.Size,
        UvMax = new Vector2(at.X + picture.Area.Width, at.Y + picture.Area.Height) / Page.Size,
        Size = picture.Size,
        Offset = new Vector2(picture.Area.Left, picture.Size.Y - picture.Area.Bottom),
        Drawn = new Vector2(picture.Area.Width, picture.Area.Height),
        Border = picture.Border,
    };

    /// <summary>
    /// The ordinal sort makes the order independent of how the system lists files, so equal sources
    /// give equal pages. Folders use forward slashes everywhere, as sprite names do.
    /// </summary>
    private static List<Drawing> Drawings(ContentFolders folders)
    {
        var root = Path.Combine(folders.Source, "art");
        return [.. Directory.EnumerateFiles(root, "*.svg", SearchOption.AllDirectories)
            .Select(file => new Drawing(
                file, Path.GetFileNameWithoutExtension(file), Path.GetRelativePath(root, Path.GetDirectoryName(file)!).Replace('\\', '/')))
            .OrderBy(drawing => drawing.File, StringComparer.Ordinal)];
    }

    /// <summary>
    /// A drawing called title in Multilingual_EN yields two sprites, title and title_EN, that share
    /// one place on the page.
    /// </summary>
    private readonly record struct Drawing(string File, string Name, string Folder)
    {
        /// <summary>Sprites with words lie in a folder for each language, such as Multilingual_EN.</summary>
        public string Language => Folder.EndsWith("_EN") || Folder.EndsWith("_ID") ? Folder[^3..] : "";

        /// <summary>With the language behind its name, a sprite is also found without its folder.</summary>
        public IEnumerable<string> Names => Language == "" ? [Name] : [Name, Name + Language];
    }
}
