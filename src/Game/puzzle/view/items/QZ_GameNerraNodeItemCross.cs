using TamselFramework;

/// <summary>A paper plane. It blasts, and is seen above the blast until planes of its own fly off in its place.</summary>
public class QZ_GameNerraNodeItemCross : QZ_GameNerraNodeItem
{
    /// <summary>The planes as they are about to set off; unseen before.</summary>
    public required SceneObject[] items;

    /// <summary>From the blast to the take-off; below 0 the time of the timing table.</summary>
    public float PopDelay = -1;

    /// <summary>An effect over the blast, which tells it from that of a bomb. It outlasts this view.</summary>
    public string? Gust;

    public override string ItemName => "ItemCross";

    public override void Reset()
    {
        base.Reset();
        ShowPlanes(false);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        PlayFlyPrepareSound();
        QZ_GameNerraEffect.PlayFlightStartEffect(Object, NodeInstance!);
        if (Gust != null)
            QZ_GameNerraEffect.PlayEffect(Gust, Object.WorldPosition, 1, 1);
        ShowPlanes(true);
        base.DoPop(popMethod, static () => { });
        // It makes room for the flying ones at once.
        _dieDelay = 0;
        MoveToLayer("MergedEff");
        After(PopDelay >= 0 ? PopDelay : _startDropOutDelay, finish);
    }

    protected virtual void PlayFlyPrepareSound()
    {
        const float takesOff = 0.2f;
        VZ_GameSoundManager.Instance?.PlaySFX("PaperPlanePop");
        LogicTimer.Instance.StartTimer(takesOff, static () => VZ_GameSoundManager.Instance?.PlaySFX("PaperPlaneFly"));
    }

    private void ShowPlanes(bool setOff)
    {
        ImageForAni!.Object.Active = !setOff;
        for (var i = 0; i < items.Length; i++)
        {
            items[i].Active = setOff;
            // As the flying ones start.
            items[i].Angle = QZ_EliminateConfiguration.Instance.OriginalAngle + i * 90 - 90;
        }
    }
}
