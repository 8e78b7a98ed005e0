/*
 * Checks the table that links targets with node types, colours and pictures, in both directions.
 * The lookups are static, while the host built for each test supplies the content folder and keeps
 * the log that the last check reads.
 */
namespace Tests.Puzzle.Board;

public sealed class TargetTableTests : IDisposable
{
    private readonly Host host = new(new HostOptions { Assets = new RuleAssets(Path.Combine(Repository.Root, "content")) });

    public void Dispose() => host.Dispose();

    /// <summary>
    /// A normal tile counts by its colour, the other kinds by their type. A kind that no target
    /// asks for gives None.
    /// </summary>
    [Theory]
    [InlineData(NodeType.Normal, NodeValue.Yellow, QZ_GameTargetType.Yellow)]
    [InlineData(NodeType.V1, NodeValue.None, QZ_GameTargetType.ItemHV)]
    [InlineData(NodeType.LockedNone, NodeValue.None, QZ_GameTargetType.Cake)]
    [InlineData(NodeType.MusicDrum, NodeValue.None, QZ_GameTargetType.None)]
    [InlineData(NodeType.Cracker, NodeValue.None, QZ_GameTargetType.None)]
    public void ANodeCountsForItsTarget(NodeType type, NodeValue value, QZ_GameTargetType target) =>
        Assert.Equal(target, QZ_TargetToNodeTypeConfiguration.GetTargetType(new QZ_NerraNodeInstance { Type = type, Value = value }));

    [Fact]
    public void TheTableNamesNodeColourAndPicture()
    {
        Assert.Equal(NodeType.Normal, QZ_TargetToNodeTypeConfiguration.TargetToNodeType(QZ_GameTargetType.Blue));
        Assert.Equal(NodeValue.Blue, QZ_TargetToNodeTypeConfiguration.TargetToNodeValue(QZ_GameTargetType.Blue));
        Assert.Equal("PuzzleNodeSpice3", QZ_TargetToNodeTypeConfiguration.TargetToPicName(QZ_GameTargetType.DropCollect3));

        // Egg has no node type in the table, so the lookup answers None and does not throw. The
        // log is read last because it must hold exactly one error for all the lookups above,
        // though two of them ask for Egg.
        Assert.Equal(NodeType.None, QZ_TargetToNodeTypeConfiguration.TargetToNodeType(QZ_GameTargetType.Egg));
        Assert.Equal("", QZ_TargetToNodeTypeConfiguration.TargetToPicName(QZ_GameTargetType.Egg));
        Assert.Single(host.Log.Lines, line => line.Kind == LogKind.Error);
    }
}
