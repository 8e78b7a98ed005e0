namespace Engine;

/// <summary>
/// Reads the folder that the content build has packed. Names, sizes and places are known at once; pixels, sounds and
/// data are read when somebody asks.
/// </summary>
public sealed class ContentSource : AssetSource
{
    private readonly string folder;
    private readonly PackedArt art;
    private readonly Dictionary<string, Sprite> sprites = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, List<Sprite>> atlases = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Font> fonts;
    private readonly Dictionary<string, AudioClip> clips;
    private readonly HashSet<string> missing = new(StringComparer.OrdinalIgnoreCase);

    /// <exception cref="StartException">The list of the art or of the sounds can't be read.</exception>
    public ContentSource(string folder)
    {
        this.folder = folder;
        art = NeededFile.Read(PathOf(PackedArt.File), path => PackedArt.Read(File.OpenRead(path)));
        fonts = art.Fonts.ToDictionary(font => font.Name, StringComparer.OrdinalIgnoreCase);
        clips = NeededFile.Read(PathOf(PackedSounds.File), path => PackedSounds.Read(File.ReadAllText(path)).ToList())
            .ToDictionary(clip => clip.Name, StringComparer.OrdinalIgnoreCase);
        foreach (var sprite in art.Sprites)
        {
            sprites.TryAdd(sprite.Name, sprite);
            sprites[$"{sprite.Folder}/{sprite.Name}"] = sprite;
            if (!atlases.TryGetValue(sprite.Folder, out var atlas))
                atlases[sprite.Folder] = atlas = [];
            atlas.Add(sprite);
        }
    }

    /// <summary>The folder "content" beside the program, where the build puts it.</summary>
    public static ContentSource BesideProgram() => new(Path.Combine(AppContext.BaseDirectory, "content"));

    /// <param name="name">The name alone, or with its folder where several folders have one of that name.</param>
    public override Sprite? Sprite(string name) => sprites.GetValueOrDefault(name) ?? Missing<Sprite>("picture", name, isError: true);

    public override IReadOnlyList<Sprite> Sprites(string atlas) => atlases.GetValueOrDefault(atlas) ?? [];

    /// <param name="name">With or without a folder and the ending of a font file.</param>
    public override Font? Font(string name) => fonts.GetValueOrDefault(Path.GetFileNameWithoutExtension(name)) ?? Missing<Font>("font", name);

    public override int PageCount => art.Pages;

    public override AtlasPage Page(int index) => NeededFile.Read(PathOf(PackedArt.PageFile(index)), path => art.ReadPage(File.OpenRead(path)));

    public override AudioClip? Clip(string name) => clips.GetValueOrDefault(name) ?? Missing<AudioClip>("sound", name);

    public override IReadOnlyCollection<AudioClip> Clips => clips.Values;

    public override byte[]? Bytes(string path) =>
        !Storage.LeadsOut(path) && File.Exists(PathOf(path)) ? NeededFile.Read(PathOf(path), File.ReadAllBytes) : null;

    /// <summary>Says so once for each name; whoever asked goes on without.</summary>
    private T? Missing<T>(string kind, string name, bool isError = false) where T : class
    {
        if (!missing.Add($"{kind} {name}") || !Host.IsRunning)
            return null;
        var line = $"There is no {kind} \"{name}\".";
        if (isError)
            Host.Current.Log.Error(line);
        else
            Host.Current.Log.Warning(line);
        return null;
    }

    private string PathOf(string path) => Path.Combine(folder, path.ToLowerInvariant());
}
