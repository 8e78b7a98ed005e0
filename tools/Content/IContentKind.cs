namespace Content;

/// <summary>One kind of authored files, such as tables or levels: it knows their rules and their packed form.</summary>
public interface IContentKind
{
    /// <summary>All kinds; <c>check</c> and <c>pack</c> go through them in this order.</summary>
    static IReadOnlyList<IContentKind> All { get; } =
    [
        new ArtContent(),
        new SoundContent(),
        new PuzzleContent(),
        new LevelContent(),
        new TableContent(),
        new TextContent(),
        new SchemaContent(),
        new ServiceContent(),
        new TutorialContent(),
    ];

    void Check(ContentFolders folders, Problems problems);

    /// <summary>Writes the packed files. Runs only when the check has found nothing.</summary>
    void Pack(ContentFolders folders);
}
