/// <summary>Knows which nodes of a board leave together: those whose cells have the same preset group.</summary>
public abstract class NodeGroupManager
{
    protected readonly Dictionary<int, List<QZ_NerraNodeInstance>> groups = [];

    public void RegisterNode(QZ_NerraNodeInstance node, QZ_NerraBlockInstance block)
    {
        if (!groups.TryGetValue(block.PresetGroupID, out var group))
            groups[block.PresetGroupID] = group = [];
        group.Add(node);
    }

    /// <summary>Whether all of the node's group are worn down.</summary>
    public bool CanGroupPop(QZ_NerraNodeInstance node) => GroupOf(node)?.TrueForAll(static other => other.HitPoint <= 0) ?? true;

    /// <summary>Pops the others of the group, which is forgotten first: each of them comes here again.</summary>
    public virtual void PopGroup(QZ_NerraNodeInstance node)
    {
        if (GroupOf(node) is not { } group)
            return;
        groups.Remove(node.StayingBlock!.PresetGroupID);
        foreach (var other in group)
            if (other != node)
                QZ_NerraPopGroupSelf.CreateAndPop(other, true, null, 0);
    }

    protected List<QZ_NerraNodeInstance>? GroupOf(QZ_NerraNodeInstance node) =>
        node.StayingBlock is { } block ? groups.GetValueOrDefault(block.PresetGroupID) : null;
}
