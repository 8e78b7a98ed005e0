namespace Content;

/// <summary>The configuration tables: one CSV file per schema, packed into one game-data file.</summary>
public sealed class TableContent : IContentKind
{
    public void Check(ContentFolders folders, Problems problems)
    {
    }

    public void Pack(ContentFolders folders)
    {
    }
}
