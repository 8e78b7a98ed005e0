/*
 * Serves just two files, the node rules and the target table, and answers null for any other path.
 * Both are read once and the same arrays are handed out each time, so a caller must not write to
 * them.
 */
using System.Text;
using Content;

namespace Tests.Puzzle;

/// <summary>The authored rules of nodes and targets, without pictures.</summary>
internal sealed class RuleAssets : AssetSource
{
    private static readonly string source = Path.Combine(Repository.Root, "content");

    private static readonly byte[] rules = Encoding.UTF8.GetBytes(DataAsset.Write(PuzzleTables.Read(source, new Problems()).Nodes));
    private static readonly byte[] targets = File.ReadAllBytes(Path.Combine(source, PuzzleTables.TargetsFile));

    public override byte[]? Bytes(string path) =>
        Is(path, QZ_NodeBasicPropList.PROP_FILE_PATH) ? rules : Is(path, QZ_TargetToNodeTypeConfiguration.CONFIG_PATH) ? targets : null;

    private static bool Is(string path, string asset) => path.Equals(asset, StringComparison.OrdinalIgnoreCase);
}
