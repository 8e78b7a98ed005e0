using TamselFramework;

/// <summary>A rocket and a bomb. It stands until the last of its missiles is on its way.</summary>
public sealed class QZ_GameNerraNodeItemMergeLineArea : QZ_GameNerraNodeItemMerged
{
    public override string ItemName => "ItemLineArea";

    /// <param name="way">From the item to the start of the missile, in cells.</param>
    public void OnMissileLaunch(QZ_NerraPatternGroup.Pattern pattern, Vector2 way, Action<QZ_GameNerraLineFX?> done)
    {
        var times = QZ_EliminateConfiguration.Instance.LineEffectProperty;
        After(times.LineAreaDelayBeforeMissileAppear + times.LineAreaDelayBetweenLine * (way.X + way.Y), () =>
            done(QZ_GameNerraEffect.PlayLineEffect(Object, QZ_NerraDirUtility.PatternToOrientation(pattern), way)));
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        _startDropOutDelay += QZ_EliminateConfiguration.Instance.LineEffectProperty.LineAreaVerticalDelay;
        _dieDelay = _startDropOutDelay;
        VZ_GameSoundManager.Instance?.PlaySFX("Big_Rocket");
        base.DoPop(popMethod, finish);
    }
}
