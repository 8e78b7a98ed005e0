/// <summary>An obstacle that only its own colour hits, or a hit without one.</summary>
public sealed class QZ_NerraNodeColoredBasic : QZ_NerraNodeBasic
{
    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        Value = key.Prop.Value;
    }

    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) =>
        (popMethod.Value == NodeValue.None || popMethod.Value == Value) && base.CanPop(popMethod, bSkipInfoCheck);
}
