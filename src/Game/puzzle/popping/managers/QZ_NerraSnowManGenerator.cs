/// <summary>Puts the parts with which a board starts together to plates and boulders.</summary>
public static class QZ_NerraSnowManGenerator
{
    public static void GenerateSnowMan(IReadOnlyList<QZ_NerraBlockInstance> blocks)
    {
        QZ_NerraCombinedNode.Combine(blocks, NodeType.SubSnowMan, NodeType.SnowMan);
        GenerateBoulder(blocks);
    }

    public static void GenerateBoulder(IReadOnlyList<QZ_NerraBlockInstance> blocks) =>
        QZ_NerraCombinedNode.Combine(blocks, NodeType.SubBoulder, NodeType.Boulder);
}
