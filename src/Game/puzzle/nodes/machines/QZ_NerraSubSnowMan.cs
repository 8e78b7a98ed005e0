/// <summary>Takes a hit for each tile that pops beside it, where all else takes one for the whole group.</summary>
public sealed class QZ_NerraSubSnowMan : QZ_NerraSubNode
{
    /// <summary>Each part is hit for itself, so planes may share them out.</summary>
    public override IReadOnlyList<QZ_NerraNodeInstance>? GetSiblingNodes() => null;

    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck)
    {
        var group = popMethod.PoppingGroup.GroupType;
        return _mOwner is { HitPoint: > 0 } owner
            && CanPopAlone(popMethod, group is QZ_NerraPopGroupType.ClickDrumo or QZ_NerraPopGroupType.ItemAllColor)
            && (group != QZ_NerraPopGroupType.ItemMerge || owner.CanPop(popMethod, false));
    }
}
