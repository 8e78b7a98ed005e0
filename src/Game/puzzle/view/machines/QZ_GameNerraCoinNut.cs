using Quarvel.UI;
using TamselFramework;

/// <summary>A nut with coins in it. They are the player's as soon as it breaks, and fly to their counter after that.</summary>
public sealed class QZ_GameNerraCoinNut : QZ_GameNerraHPNode
{
    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("CoinPop");
        base.DoPop(popMethod, finish);
        var value = QZ_DroppingConfiguration.Instance.CoinValue;
        VZ_UserItemManager.Instance.AddItem(VZ_CollectintDollarCoin.CoinId, value, "GameLevel");
        QZ_NerraGameMain.Instance.Level.CollectGold += value;
    }

    public override void OnDropOutDone(Callback finish)
    {
        if (QZ_NerraHUD.Instance is { } hud)
            QZ_GameNerraEffect.PlayDollarDropOutAnimation(
                VZ_CollectintDollarCoin.CoinId, hud.CoinAnchor.WorldPosition, Object,
                static () => MarloEventManager.Instance.Raise(new CoinUpdateEvent()));
        base.OnDropOutDone(finish);
    }
}
