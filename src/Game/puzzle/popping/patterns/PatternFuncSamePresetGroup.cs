/// <summary>The cells that the level has put into one group, as far as something stands on them.</summary>
public sealed class PatternFuncSamePresetGroup(int groupID) : QZ_PatternFunc
{
    public override bool Compare(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode) =>
        compareNode.StayingNode != null && compareNode.PresetGroupID == groupID;

    public override int GetIndex(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode) => GetRing(baseBlock, compareNode);
}
