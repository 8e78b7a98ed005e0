using static QZ_NerraPatternGroup;

/// <summary>The water gun. For now it only bursts.</summary>
public sealed class QZ_NerraItemNodeSuperGun() : QZ_NerraItemNodeInstance(Pattern.Area, new QZ_ItemKey(Offset5, RangeCross5))
{
    /// <summary>Goes off together with another item.</summary>
    public void TriggerSuperItem(NodeType other, QZ_NerraBlockInstance triggerBlock)
    {
        SceneNode?.Kill();
        new QZ_NerraPopGroupItem("ItemSuperGun", triggerBlock, Pattern.Area, Offset7, RangeCross7Plus).Pop();
    }
}
