using TamselFramework;

/// <summary>A jar of bubbles that throws them out when it has been emptied, and fills up again.</summary>
public sealed class QZ_GameNerraNodeLauncher : QZ_GameNerraNodeHPSpine
{
    private const int Resting = 1;
    private const string POP_NAME = "FX_Bubble";

    /// <summary>What flies from the second kind, and what its drops leave.</summary>
    public const string ChocolateEffect = "FX_Chocolate";

    /// <summary>Rises in the jar, by hit points from one up.</summary>
    public IReadOnlyList<string> idleEffect = [];

    /// <summary>Fills the jar in place of bubbles.</summary>
    public required SceneObject Chocolate;

    private SceneObject? _eff;

    private bool HoldsChocolate => NodeInstance?.Type == NodeType.Launcher2;

    public override void Reset()
    {
        base.Reset();
        SkeletonAni.Order = Resting;
        Chocolate.Active = HoldsChocolate;
        QZ_NerraShadowHelper.ResetPuzzleLayer(Object);
        ShowIdleEffect();
    }

    /// <summary>A wrap stops its motion and leaves its size.</summary>
    public override void PauseNodeIdleEffect(bool withScale) => base.PauseNodeIdleEffect(withScale: false);

    public override void PlayNodeIdleEffect(bool withScale) => base.PlayNodeIdleEffect(withScale: false);

    /// <summary>Its clips go by the points that are left. The throw plays with the points already refilled.</summary>
    public override void OnHPDown()
    {
        PlayOnce(PopAniName, HP);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.LauncherPop);
        QZ_GameNerraEffect.PlayEffect(HoldsChocolate ? ChocolateEffect : POP_NAME, Object.WorldPosition, EffectTime, 1);
        ShowIdleEffect();
    }

    public override void UnloadEffs()
    {
        base.UnloadEffs();
        _eff = null;
    }

    /// <summary>It hangs below the view, so that it slides with the board.</summary>
    private void ShowIdleEffect()
    {
        if (_eff != null)
        {
            mEffList.Remove(_eff);
            QZ_GameMain.UnloadObject(_eff);
        }
        _eff = !HoldsChocolate && HP > 0 && HP <= idleEffect.Count
            ? QZ_GameNerraEffect.PlayEffect(idleEffect[HP - 1], Object, Object.WorldPosition, 0, 1)
            : null;
        if (_eff != null)
            mEffList.Add(_eff);
    }
}
