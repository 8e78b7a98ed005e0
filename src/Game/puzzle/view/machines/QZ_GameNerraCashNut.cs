using Quarvel.UI;
using TamselFramework;

/// <summary>A nut that holds a banknote. The player may have earned all that a day gives; the note flies all the same.</summary>
public sealed class QZ_GameNerraCashNut : QZ_GameNerraHPNode
{
    /// <summary>The money of the player's country.</summary>
    public override Sprite? GetCurrentHPTexture() => TranslateManager.Instance.TranslateItem("Dollar") ?? base.GetCurrentHPTexture();

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("DollarPop");
        base.DoPop(popMethod, finish);
        var value = QZ_DroppingConfiguration.Instance.CashValue;
        if (VZ_UserItemManager.Instance.AddItem(VZ_CollectintDollarCoin.CashId, value, DollarSource.GameLevel, "GameLevel"))
            QZ_NerraGameMain.Instance.Level.CollectDollar += value;
    }

    public override void OnDropOutDone(Callback finish)
    {
        if (QZ_NerraHUD.Instance is { } hud)
            QZ_GameNerraEffect.PlayDollarDropOutAnimation(
                VZ_CollectintDollarCoin.CashId, hud.CashAnchor.WorldPosition, Object,
                static () => MarloEventManager.Instance.Raise(new CashUpdateEvent()));
        base.OnDropOutDone(finish);
    }
}
