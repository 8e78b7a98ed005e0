using TamselFramework;

/// <summary>A rocket and a bomb. It stands until the last of its missiles is on its way.</summary>
public sealed class QZ_GameNerraNodeItemMergeLineArea : QZ_GameNerraNodeItemMerged
{
    public override string ItemName => "ItemLineArea";

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        _startDropOutDelay += QZ_EliminateConfiguration.Instance.LineEffectProperty.LineAreaVerticalDelay;
        _dieDelay = _startDropOutDelay;
        VZ_GameSoundManager.Instance?.PlaySFX("Big_Rocket");
        base.DoPop(popMethod, finish);
    }

    /// <summary>Its rows are on their way.</summary>
    public void OnPopHorizontal() => QZ_GameNerraEffect.PlayLineBomEffect(Object);

    /// <summary>Its columns are on their way.</summary>
    public void OnPopVertical() { }
}
