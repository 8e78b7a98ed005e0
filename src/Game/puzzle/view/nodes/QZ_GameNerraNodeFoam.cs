/*
 * Shows foam that fills a cell, with a picture that follows its hit points. It starts either at
 * once through InitWithoutAnim or by creeping in through PlayInitAnim. Hits and pops play their
 * effects at the remembered cell and then refresh the picture.
 */
using TamselFramework;
using static QZ_NerraScene;

public class QZ_GameNerraNodeFoam : QZ_GameNerraNode
{
    private const float _effectDuration = 0.667f;
    /// <summary>
    /// As long as the creeping effect, so the still picture appears when that ends.
    /// </summary>
    private const float _showFoamTime = 0.667f;
    private const float PopEffectTime = 3;

    /// <summary>The cell on which the foam grows; it outlives the node.</summary>
    private QZ_NerraBlockInstance? _ownerBlock;

    public required Image FoamImage;

    /// <summary>By hit points.</summary>
    public IReadOnlyList<Sprite?> SpriteList = [];

    public override WwiseAudioManager.EventType GetClickEvent() => WwiseAudioManager.EventType.ClickHoney;

    /// <summary>Creeps in from that direction.</summary>
    public void PlayInitAnim(PuzzleDir dir)
    {
        // Kept for the timer below. If the view serves another node by then, or none, the late
        // step must not touch it.
        var node = NodeInstance!;
        _ownerBlock = node.StayingBlock;
        QZ_GameNerraEffect.PlayEffect("FoamFX", _ownerBlock!.SceneBlock.Object.WorldPosition, _effectDuration, 1)
            ?.Get<QZ_GameNerraNodeFoamFX>()?.PlayEffect(dir);
        // Hidden while the foam creeps in. Any refresh, such as a Reset after this call, shows it
        // early.
        FoamImage.Enabled = false;
        LogicTimer.Instance.StartTimer(_showFoamTime, () =>
        {
            if (NodeInstance == node)
                RefreshFoamPan();
        });
        VZ_GameSoundManager.Instance?.PlaySFX("GrassSpread");
    }

    public void InitWithoutAnim()
    {
        _ownerBlock = NodeInstance?.StayingBlock;
        RefreshFoamPan();
    }

    public override void Reset()
    {
        base.Reset();
        _ownerBlock = NodeInstance?.StayingBlock;
        RefreshFoamPan();
    }

    public override void DoHurt(QZ_NerraPoppingMethod popMethod)
    {
        RefreshFoamPan();
        PlayAtOwner("FX_grass02");
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        _ownerBlock ??= NodeInstance?.StayingBlock;
        // Set before base.DoPop, so that they are in place when it runs.
        _startDropOutDelay = _dieDelay = QZ_EliminateConfiguration.Instance.FoamLeaveBlockDelay;
        base.DoPop(popMethod, finish);
        PlayAtOwner("FX_grass");
        RefreshFoamPan();
        VZ_GameSoundManager.Instance?.PlaySFX("GrassPop");
    }

    /// <summary>
    /// Foam does not travel to a target; it reports the end of its drop at once.
    /// </summary>
    public override void PlayNodeDropOutAnimation(Vector3 targetPosition) => NodeInstance?.DoDropOutDone(false);

    private void RefreshFoamPan()
    {
        FoamImage.Enabled = true;
        // Three hit points show sprite 2, and one or none shows sprite 0. More than the list holds
        // show the last. An empty list keeps the present sprite, as Clamp would throw on it.
        if (SpriteList.Count > 0)
            FoamImage.Sprite = SpriteList[Math.Clamp((NodeInstance?.HitPoint ?? 1) - 1, 0, SpriteList.Count - 1)];
    }

    private void PlayAtOwner(string effect)
    {
        if ((_ownerBlock ?? NodeInstance?.StayingBlock) is { } block)
            QZ_GameNerraEffect.PlayEffect(effect, block.SceneBlock.Object.WorldPosition, PopEffectTime, 1);
    }
}
