using TamselFramework;

/// <summary>A paper plane. It blasts, and is seen above the blast until planes of its own fly off in its place.</summary>
public class QZ_GameNerraNodeItemCross : QZ_GameNerraNodeItem
{
    private const int PLANE_COUNT = 1;

    /// <summary>The planes as they are about to set off; unseen before.</summary>
    public required SceneObject[] items;

    /// <summary>From the blast to the take-off; below 0 the time of the timing table.</summary>
    public float PopDelay = -1;

    /// <summary>An effect over the blast, which tells it from that of a bomb. It outlasts this view.</summary>
    public string? Gust;

    /// <summary>Lets it hover. Pairs, which never rest, have none.</summary>
    public Animator? _cachedAnimator;

    /// <summary>On the ground below the hovering plane.</summary>
    public Image? ShadowImage;

    public override string ItemName => "ItemCross";

    /// <summary>How many of <see cref="items"/> set off.</summary>
    public virtual int PlaneCount => PLANE_COUNT;

    public override void Reset()
    {
        base.Reset();
        ShowPlanes(false);
        ShowShadow();
        _cachedAnimator?.Enabled = true;
        _cachedAnimator?.Play("Idle");
    }

    public override float ShowAsMerge() => ShowAsMerge(_cachedAnimator);

    public override void BeginDrop(float velocity)
    {
        base.BeginDrop(velocity);
        ShowShadow();
    }

    public override void DoFadeIn(float duration)
    {
        base.DoFadeIn(duration);
        ShowShadow();
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        PlayFlyPrepareSound();
        EndMerging();
        _cachedAnimator?.Enabled = false;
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

    /// <summary>The shadow shows as much as the plane does.</summary>
    private void ShowShadow() => ShadowImage?.Color = ImageForAni!.Color;

    private void ShowPlanes(bool setOff)
    {
        ImageForAni!.Object.Active = !setOff;
        ShadowImage?.Enabled = !setOff;
        for (var i = 0; i < PlaneCount; i++)
        {
            items[i].Active = setOff;
            // As the flying ones start.
            items[i].Angle = QZ_EliminateConfiguration.Instance.OriginalAngle + i * 90 - 90;
        }
    }
}
