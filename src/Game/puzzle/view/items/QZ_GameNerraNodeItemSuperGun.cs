using TamselFramework;

/// <summary>A water gun. For now it bursts where it stands.</summary>
public sealed class QZ_GameNerraNodeItemSuperGun : QZ_GameNerraNodeItem
{
    public override string ItemName => "ItemSuperGun";

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("WaterGunPop");
        var place = NodeInstance!.StayingBlock!.SceneBlock.Object;
        After(QZ_EliminateConfiguration.Instance.AreaPopEffectDelay, () => QZ_GameNerraEffect.PlayAreaEffect(place));
        base.DoPop(popMethod, finish);
    }
}
