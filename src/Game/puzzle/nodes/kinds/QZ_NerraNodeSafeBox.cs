/// <summary>Only items, powers and the final pop open it.</summary>
public sealed class QZ_NerraNodeSafeBox : QZ_NerraNodeInstance
{
    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        Value = NodeValue.None;
    }

    public override bool CanMatch() => false;
    public override bool CanChangeKey() => false;

    /// <summary>
    /// A SelfPop, for example, is refused here without asking the base; the three kinds let through
    /// still need the base to agree.
    /// </summary>
    public override bool CanPop(EliminateType popMethodType) =>
        popMethodType is EliminateType.Item or EliminateType.Power or EliminateType.FinalPop && base.CanPop(popMethodType);
}
