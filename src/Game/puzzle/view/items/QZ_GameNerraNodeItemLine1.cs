/*
 * Shows a rocket in one of two looks and fades it in through the alpha of its canvas group.
 * BeginDrop makes it invisible and holds the fade back, DoFadeIn lets it go, and HandleFrame then
 * raises the alpha frame by frame. DoPop hides both looks at once and reports its end after the
 * drop-out delay.
 */
using TamselFramework;

/// <summary>A rocket, lying or standing. Its halves fly on as missiles of their own.</summary>
public sealed class QZ_GameNerraNodeItemLine1 : QZ_GameNerraNodeItem
{
    /// <summary>The two looks.</summary>
    public required SceneObject H, V;

    public required CanvasGroup _CanvasGroup;

    private bool _isInGenerator;

    public override string ItemName => "ItemLine";

    public override void Reset()
    {
        base.Reset();
        // Any type but H1, and also a missing node, gives the standing look.
        var isLying = NodeInstance?.Type == NodeType.H1;
        (H.Active, V.Active) = (isLying, !isLying);
        ImageForAni!.Enabled = false;
        _isInGenerator = false;
        _CanvasGroup.Alpha = 1;
    }

    public override void BeginDrop(float velocity)
    {
        DroppingVelocity = velocity;
        _CanvasGroup.Alpha = 0;
        _isInGenerator = true;
    }

    public override void DoFadeIn(float duration) => _isInGenerator = false;

    public override void FadeIn(float duration) => _CanvasGroup.Alpha = 0;

    protected override void HandleFrame()
    {
        if (!_isInGenerator && _CanvasGroup.Alpha < 1)
            _CanvasGroup.Alpha = MathF.Min(1, _CanvasGroup.Alpha + QZ_NerraTimer.deltaTime / QZ_PowerConfiguration.Instance.BoostEntryFadeInTime);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        QZ_GameNerraEffect.PlayLineLightEffect(this);
        MoveToLayer("LineEff");
        H.Active = V.Active = false;
        VZ_GameSoundManager.Instance?.PlaySFX("RowCube_Clear");
        // The base pop gets an empty callback, because finish is left to the timer below.
        base.DoPop(popMethod, static () => { });
        After(_startDropOutDelay, finish);
    }
}
