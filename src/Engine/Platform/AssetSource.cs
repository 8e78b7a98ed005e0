namespace Engine;

/// <summary>
/// What the content build has packed: sprites, fonts, sounds, texts and data, by name in any letter case. An unknown
/// name gives none. This one is empty.
/// </summary>
public class AssetSource
{
    public virtual Sprite? Sprite(string name) => null;

    /// <summary>All sprites of an authored folder or atlas.</summary>
    public virtual IReadOnlyList<Sprite> Sprites(string atlas) => [];

    public virtual Font? Font(string name) => null;

    public virtual int PageCount => 0;

    /// <summary>Reads the pixels of one page from disk, each time anew: the window asks once, when it first draws from it.</summary>
    public virtual AtlasPage Page(int index) => throw new ArgumentOutOfRangeException(nameof(index));

    public virtual AudioClip? Clip(string name) => null;

    public virtual IReadOnlyCollection<AudioClip> Clips => [];

    public virtual byte[]? Bytes(string path) => null;

    public string? Text(string path) => Bytes(path) is { } bytes ? System.Text.Encoding.UTF8.GetString(bytes) : null;
}
