/*
 * Check reports what is wrong with the palette and the recipes, and Pack writes the encoded sounds
 * and a list of clips with their lengths. Both go through Render, which synthesises a recipe with
 * the palette inside a cache lookup, so checking a recipe means rendering it in full.
 */
using System.Buffers.Binary;
using System.Text;
using System.Text.Json;
using Content.Sounds;
using Engine;

namespace Content;

/// <summary>
/// The recipes under <c>sounds/recipes/</c>, played by the synthesiser. The game asks for each sound by the name of its recipe.
/// </summary>
public sealed class SoundContent : IContentKind
{
    public void Check(ContentFolders folders, Problems problems)
    {
        // Without recipes the palette isn't read, so it may be missing.
        if (Recipes(folders).Length == 0)
            return;
        // The palette is tried alone first, or its fault would be reported again for every recipe.
        var (palette, fault) = Try(() => Palette.Parse(PaletteOf(folders)));
        if (fault is { } broken)
            problems.Add(Path.GetRelativePath(folders.Source, PaletteFile(folders)), broken.Line, broken.Rule);
        if (palette is null)
            return;

        // Recipes render in parallel, so the cache must bear calls at the same time. The loop
        // itself runs on one thread and gets the faults in the order of the files.
        foreach (var (file, found) in Recipes(folders).AsParallel().AsOrdered().Select(file => (file, Try(() => Render(folders, file)).Fault)))
            if (found is { } wrong)
                problems.Add(Path.GetRelativePath(folders.Source, file), wrong.Line, wrong.Rule);
    }

    public void Pack(ContentFolders folders)
    {
        // The query is lazy: sounds are rendered and written only as the clips are enumerated,
        // once for each enumeration.
        var clips = Recipes(folders).AsParallel().AsOrdered().Select(file =>
        {
            var name = Path.GetFileNameWithoutExtension(file);
            var sound = Render(folders, file);
            folders.Write(PackedSounds.SoundFile(name), sound);
            // Bytes 4 to 7 of the encoded sound hold the samples per channel: 88200 make 2
            // seconds.
            return new AudioClip(name, (float)BinaryPrimitives.ReadUInt32BigEndian(sound.AsSpan(4)) / Sound.Rate);
        });
        folders.Write(PackedSounds.File, PackedSounds.Write(clips));
    }

    public static HashSet<string> Names(ContentFolders folders) => [.. Recipes(folders).Select(file => Path.GetFileNameWithoutExtension(file))];

    private static byte[] Render(ContentFolders folders, string file)
    {
        var (palette, recipe) = (PaletteOf(folders), File.ReadAllText(file));
        // The key joins both texts, because the sound depends on both.
        return File.ReadAllBytes(folders.Cache.Find("sounds/", Encoding.UTF8.GetBytes(palette + recipe), () =>
            Qoa.Encode(new Synth(Palette.Parse(palette)).Render(Recipe.Parse(recipe)))));
    }

    /// <summary>
    /// Turns just these two exceptions into a fault; others pass through. JSON counts lines from 0,
    /// hence the 1 added, and a FormatException knows no line and gets 0.
    /// </summary>
    private static (T? Made, (int Line, string Rule)? Fault) Try<T>(Func<T> make) where T : class
    {
        try
        {
            return (make(), null);
        }
        catch (JsonException exception)
        {
            return (null, ((int)(exception.LineNumber ?? 0) + 1, exception.Message));
        }
        catch (FormatException exception)
        {
            return (null, (0, exception.Message));
        }
    }

    private static string PaletteFile(ContentFolders folders) => Path.Combine(folders.Source, "sounds", "palette.json");

    private static string PaletteOf(ContentFolders folders) => File.ReadAllText(PaletteFile(folders));

    private static string[] Recipes(ContentFolders folders)
    {
        var folder = Path.Combine(folders.Source, "sounds", "recipes");
        return Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder, "*.json").Order(StringComparer.Ordinal)] : [];
    }
}
