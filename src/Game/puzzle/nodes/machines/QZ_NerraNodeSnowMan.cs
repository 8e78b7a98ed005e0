/// <summary>A plate of pizza.</summary>
public sealed class QZ_NerraNodeSnowMan : QZ_NerraCombinedNode
{
    public override void AdjustGameNodePosition() => (SceneNode as QZ_GameNerraNodeSnowMan)?.AdjustGameNodePosition(_mSubNodes);

    /// <summary>Also several times by one pop.</summary>
    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) =>
        StayingBlock != null && StayingBlock.LastPopInfo.CanPop(popMethod, this);
}
