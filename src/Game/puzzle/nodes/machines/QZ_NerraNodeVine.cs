public sealed class QZ_NerraNodeVine : QZ_NerraGroupNode
{
    /// <summary>The cell's vine id, which names its parts.</summary>
    private int vineType;

    protected override NodeGroupManager Groups => ParentBoard.QZ_VineManager;

    public int GetVineType() => vineType;

    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        vineType = block.VineID;
    }
}
