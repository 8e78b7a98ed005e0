/// <summary>Vines of one group leave together, once all of them are worn down.</summary>
public sealed class QZ_VineManager
{
    private readonly Dictionary<int, List<QZ_NerraNodeInstance>> _vineDic = [];

    public void RegisterNode(QZ_NerraNodeInstance vine, QZ_NerraBlockInstance block)
    {
        if (!_vineDic.TryGetValue(block.PresetGroupID, out var group))
            _vineDic[block.PresetGroupID] = group = [];
        group.Add(vine);
    }

    public bool CanGroupPop(QZ_NerraNodeInstance vine) => GroupOf(vine)?.TrueForAll(static other => other.HitPoint <= 0) ?? true;

    /// <summary>Pops the others of the group, which is forgotten first: each of them comes here again.</summary>
    public void PopGroup(QZ_NerraNodeInstance vine)
    {
        if (GroupOf(vine) is not { } group)
            return;
        _vineDic.Remove(vine.StayingBlock!.PresetGroupID);
        foreach (var other in group)
            if (other != vine)
                QZ_NerraPopGroupSelf.CreateAndPop(other, true, null, 0);
    }

    private List<QZ_NerraNodeInstance>? GroupOf(QZ_NerraNodeInstance vine) =>
        vine.StayingBlock is { } block ? _vineDic.GetValueOrDefault(block.PresetGroupID) : null;
}
