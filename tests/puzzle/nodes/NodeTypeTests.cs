/*
 * Checks the rules for node types: which two items merge into what, how an open rocket compares
 * and is drawn, and when a node needs no further draw. xUnit builds a new instance for each case,
 * so each runs with its own Host, which Dispose releases afterwards. The helpers under test are
 * static, and Item supplies the nodes for the merge cases.
 */
namespace Tests.Puzzle.Nodes;

public sealed class NodeTypeTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(NodeType.Cross, NodeType.Cross, NodeType.Merged_Cross_Cross)]
    [InlineData(NodeType.V1, NodeType.Cross, NodeType.Merged_HV1_Cross)]
    [InlineData(NodeType.H1, NodeType.V1, NodeType.Merged_HV1)]
    [InlineData(NodeType.Cross, NodeType.Area3, NodeType.Merged_Area3_Cross)]
    [InlineData(NodeType.Area3, NodeType.H1, NodeType.Merged_HV3)]
    [InlineData(NodeType.Area3, NodeType.Area3, NodeType.Merged_Area5)]
    [InlineData(NodeType.H1, NodeType.All, NodeType.Merged_All_Changing)]
    [InlineData(NodeType.All, NodeType.All, NodeType.Merged_All_All)]
    [InlineData(NodeType.SuperGun, NodeType.H1, NodeType.None)]
    [InlineData(NodeType.V1Plus, NodeType.H1, NodeType.None)]
    [InlineData(NodeType.Area3, NodeType.Normal, NodeType.None)]
    public void TwoItemsMerge(NodeType one, NodeType other, NodeType result)
    {
        var (a, b) = (new Item { Type = one }, new Item { Type = other });

        // The list is tried in both orders with the same first argument, so its order must not
        // matter: V1 with Cross gives Merged_HV1_Cross each time.
        Assert.Equal(result, QZ_NodeTypeUtils.TryMergeToItem(a, [a, b]));
        Assert.Equal(result, QZ_NodeTypeUtils.TryMergeToItem(a, [b, a]));
    }

    [Fact]
    public void AnOpenRocketEqualsBothDirectionsAndIsDrawnOnDemand()
    {
        Assert.True(NodeTypeHelper.NodeTypeEqual(NodeType.HV1, NodeType.H1));
        Assert.True(NodeTypeHelper.NodeTypeEqual(NodeType.V1, NodeType.HV1));
        Assert.False(NodeTypeHelper.NodeTypeEqual(NodeType.H1, NodeType.V1));

        // Forty draws make it all but certain that both directions turn up.
        var drawn = Enumerable.Range(0, 40).Select(_ => QZ_NodeTypeUtils.GetNodeChangeType(NodeType.HV1, true));
        Assert.Equal([NodeType.H1, NodeType.V1], drawn.Distinct().Order());
        Assert.Equal(NodeType.HV1, QZ_NodeTypeUtils.GetNodeChangeType(NodeType.HV1, false));
    }

    /// <summary>
    /// Normal without a colour still has one to draw, and Preset has its type open even with Red,
    /// while Cracker needs no colour.
    /// </summary>
    [Theory]
    [InlineData(NodeType.Normal, NodeValue.None, false)]
    [InlineData(NodeType.DiscolorBall, NodeValue.None, false)]
    [InlineData(NodeType.Preset, NodeValue.Red, false)]
    [InlineData(NodeType.Normal, NodeValue.Red, true)]
    [InlineData(NodeType.Cracker, NodeValue.None, true)]
    public void ANodeIsSpecifiedWhenNothingIsLeftToDraw(NodeType type, NodeValue value, bool specified) =>
        Assert.Equal(specified, new QZ_NodeInitProp(type, value).IsSpecified());

    private sealed class Item : QZ_NerraNodeInstance
    {
        public override bool IsItemNode() => true;
    }
}
