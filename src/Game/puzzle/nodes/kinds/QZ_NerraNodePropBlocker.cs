/// <summary>Stops whatever flies along its line.</summary>
public sealed class QZ_NerraNodePropBlocker : QZ_NerraNodeInstance
{
    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        Value = NodeValue.None;
    }

    public override bool CanMatch() => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        // The caller's forcePop is not passed on, so a forced pop goes to the base as an ordinary
        // one.
        var result = base.PopSelf(popMethod, source, false);
        // A hit stops the line whether or not the blocker breaks; with NotPop, or from a
        // "SuperHammer" group, the line goes on.
        result.Obstruct = result.popResult is PopResult.NotDestroy or PopResult.Destroy
            && popMethod.PoppingGroup.CreatePara != "SuperHammer";
        return result;
    }
}
