/// <summary>A rocket and a bomb.</summary>
public sealed class QZ_NerraItemNodeMergedLineArea : QZ_NerraItemNodeInstance
{
    protected override void TriggerItemPop() => new WideLines(FiredFrom, SceneNode as QZ_GameNerraNodeItem).Fire();
}
