using System.Text;

namespace Headless;

/// <summary>The authored rules of nodes and targets, without sprites: all that a level needs to be played unseen.</summary>
/// <param name="source">The folder of the authored content.</param>
public sealed class RuleAssets(string source) : AssetSource
{
    private readonly byte[] rules = Encoding.UTF8.GetBytes(DataAsset.Write(PuzzleTables.Read(source, new Problems()).Nodes));
    private readonly byte[] targets = File.ReadAllBytes(Path.Combine(source, PuzzleTables.TargetsFile));

    public override byte[]? Bytes(string path) =>
        Is(path, QZ_NodeBasicPropList.PROP_FILE_PATH) ? rules : Is(path, QZ_TargetToNodeTypeConfiguration.CONFIG_PATH) ? targets : null;

    private static bool Is(string path, string asset) => path.Equals(asset, StringComparison.OrdinalIgnoreCase);
}
