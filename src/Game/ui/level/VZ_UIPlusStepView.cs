/// <summary>The offer of more moves. It costs an ad, and as none is ever ready, it is refused in the next frame.</summary>
public sealed class VZ_UIPlusStepView : VZ_UIMoveAnimationView
{
    public override void Show()
    {
        Object.Active = true;
        TamselFramework.EngineTimer.Start(this, 0, () =>
        {
            Object.Destroy();
            if (QZ_NerraGameMain.IsGamePlaying)
                QZ_NerraGameMain.Instance.ForceEndGame();
        });
    }
}
