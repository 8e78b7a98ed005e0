namespace Engine;

/// <summary>
/// What the content build has packed: sprites, fonts, sounds, texts and data, by name in any letter case. An unknown
/// name gives none. This one is empty.
/// </summary>
public class AssetSource
{
    public virtual Sprite? Sprite(string name) => null;

    /// <summary>
    /// A picture that was downloaded or made, to be shown like any other. None when there is no room left, or no atlas.
    /// </summary>
    public Sprite? Sprite(Picture picture)
    {
        if (PageCount == 0)
            return null;
        Loose ??= new LoosePage(PageCount, Page(0));
        return Loose.Sprite(picture);
    }

    /// <summary>The page behind the others; none until something lies on it.</summary>
    public LoosePage? Loose { get; private set; }

    /// <summary>All sprites of an authored folder or atlas.</summary>
    public virtual IReadOnlyList<Sprite> Sprites(string atlas) => [];

    public virtual Font? Font(string name) => null;

    public virtual int PageCount => 0;

    /// <summary>Reads the pixels of one page from disk, each time anew and on any thread: the window asks once.</summary>
    public virtual AtlasPage Page(int index) => throw new ArgumentOutOfRangeException(nameof(index));

    public virtual AudioClip? Clip(string name) => null;

    public virtual IReadOnlyCollection<AudioClip> Clips => [];

    public virtual byte[]? Bytes(string path) => null;

    public string? Text(string path) => Bytes(path) is { } bytes ? System.Text.Encoding.UTF8.GetString(bytes) : null;
}
