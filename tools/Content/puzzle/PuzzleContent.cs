/*
 * Checks and packs the puzzle tables through PuzzleTables.Read: packing writes the nodes as a data
 * asset, the targets as the unchanged text of their file, and drops any problems that reading
 * notes.
 */
namespace Content;

/// <summary>The rules of nodes and the table of targets.</summary>
public sealed class PuzzleContent : IContentKind
{
    public void Check(ContentFolders folders, Problems problems) => PuzzleTables.Read(folders.Source, problems);

    public void Pack(ContentFolders folders)
    {
        folders.Write(QZ_NodeBasicPropList.PROP_FILE_PATH, DataAsset.Write(PuzzleTables.Read(folders.Source, new Problems()).Nodes));
        folders.Write(QZ_TargetToNodeTypeConfiguration.CONFIG_PATH, File.ReadAllText(Path.Combine(folders.Source, PuzzleTables.TargetsFile)));
    }
}
