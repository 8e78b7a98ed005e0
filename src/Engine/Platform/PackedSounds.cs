using System.Globalization;

namespace Engine;

/// <summary>The list of all sounds with their lengths, one a line. The sounds lie beside it, one file each.</summary>
public static class PackedSounds
{
    public const string File = "sounds/index";

    public static string SoundFile(string name) => $"sounds/{name}.qoa";

    public static string Write(IEnumerable<AudioClip> clips) =>
        string.Concat(clips.Select(clip => string.Create(CultureInfo.InvariantCulture, $"{clip.Name} {clip.Length}\n")));

    public static IEnumerable<AudioClip> Read(string index) =>
        from line in index.Split('\n', StringSplitOptions.RemoveEmptyEntries)
        let words = line.Split(' ')
        select new AudioClip(words[0], float.Parse(words[1], CultureInfo.InvariantCulture)) { Path = SoundFile(words[0]) };
}
