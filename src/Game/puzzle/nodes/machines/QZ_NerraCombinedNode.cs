/// <summary>
/// A thing over several cells. It holds the hit points and the one view; on the cells stand its parts, which planes, hits and
/// falls see. It belongs to the first of the cells without being that cell's node.
/// </summary>
public abstract class QZ_NerraCombinedNode : QZ_NerraNodeInstance
{
    protected readonly List<QZ_NerraSubNode> _mSubNodes = [];
    private int _lastClickDrumoPopGroupId = -1;

    /// <summary>Never below 0, whatever hits it.</summary>
    public override int HitPoint
    {
        get => _HitPoint;
        set => _HitPoint = Math.Max(value, 0);
    }

    public override IReadOnlyList<QZ_NerraNodeInstance> GetSiblingNodes() => _mSubNodes;

    /// <summary>Makes a whole, with its view, of each group of parts with which a board starts.</summary>
    public static void Combine(IReadOnlyList<QZ_NerraBlockInstance> blocks, NodeType part, NodeType whole)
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

    /// <summary>Puts the parts on these cells together, and their hit points.</summary>
    public void TakeParts(IReadOnlyList<QZ_NerraBlockInstance> subBlocks)
    {
        HitPoint = 0;
        foreach (var block in subBlocks)
        {
            if (block.StayingNode is not QZ_NerraSubNode part)
                continue;
            if (_mSubNodes.Count == 0 || CountsAllParts)
                HitPoint += part.GetSubHitPoint();
            _mSubNodes.Add(part);
        }
        foreach (var part in _mSubNodes)
            part.SetOwner(this);
    }

    public void SetStayingBlock(QZ_NerraBlockInstance block) => StayingBlock = block;

    public virtual void AdjustGameNodePosition() { }

    /// <summary>Whether a hit may reach it. One pop hits it only once, however many of its cells it covers.</summary>
    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) =>
        StayingBlock != null && StayingBlock.LastPopInfo.CanPop(popMethod, this) && popMethod.PoppingGroup.ID != _lastClickDrumoPopGroupId;

    /// <summary>This pop has had its hit.</summary>
    public void NoteHit(QZ_NerraPoppingMethod popMethod) => _lastClickDrumoPopGroupId = popMethod.PoppingGroup.ID;

    /// <summary>Whether a hit finds room for what it would set free.</summary>
    public virtual bool HasRoom(QZ_NerraPoppingMethod popMethod) => true;

    /// <summary>A part has been hit.</summary>
    public virtual void OnHpChange(QZ_NerraPoppingMethod popMethod)
    {
        PopMethod = popMethod;
        if (HitPoint == 0)
            FSM?.DoPop();
        PopScene(popMethod);
    }

    /// <summary>The cells become empty together.</summary>
    public override void Die()
    {
        foreach (var part in _mSubNodes)
        {
            part.FSM?.DoDropOut();
            part.Die();
        }
        _mSubNodes.Clear();
        base.Die();
    }

    /// <summary>Otherwise only those of the first part count.</summary>
    protected virtual bool CountsAllParts => true;
}
