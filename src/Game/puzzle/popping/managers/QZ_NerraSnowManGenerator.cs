/// <summary>Puts the parts with which a board starts together to plates, boulders and boxes.</summary>
public static class QZ_NerraSnowManGenerator
{
    public static void GenerateSnowMan(IReadOnlyList<QZ_NerraBlockInstance> blocks)
    {
        Combine(blocks, NodeType.SubSnowMan, NodeType.SnowMan);
        GenerateBoulder(blocks);
    }

    public static void GenerateBoulder(IReadOnlyList<QZ_NerraBlockInstance> blocks) => Combine(blocks, NodeType.SubBoulder, NodeType.Boulder);

    public static void GeneratePopCorn(IReadOnlyList<QZ_NerraBlockInstance> blocks) => Combine(blocks, NodeType.SubPCornBox, NodeType.PCornBox);

    private static void Combine(IReadOnlyList<QZ_NerraBlockInstance> blocks, NodeType part, NodeType whole)
    {
        foreach (var group in blocks.Where(block => block.StayingNode?.Type == part).GroupBy(block => block.PresetGroupID))
        {
            var cells = group.ToList();
            var key = new QZ_NodeKey(whole, NodeValue.None);
            var node = (QZ_NerraCombinedNode)QZ_NodeFactory.CreateNodeInstance(key, cells[0], cells)!;
            cells[0].SceneBlock.CreateGameNode(node, key);
            node.SetStayingBlock(cells[0]);
            node.AdjustGameNodePosition();
            node.SceneNode?.SetRow();
        }
    }
}
