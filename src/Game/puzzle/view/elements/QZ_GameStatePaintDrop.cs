/*
 * Brings a colour to a tile in stages. Init finds the owner, enters the drop in the board's
 * PaintManager and launches it; Land sets it on the tile and starts a routine that recolours the
 * tile once its owner is idle. HandleDisabled takes the drop out of the manager again.
 */
using System.Collections;

/// <summary>Paint that flies to a tile, and waits there until that has come to rest.</summary>
public sealed class QZ_GameStatePaintDrop : QZ_GameStateChangingDrop
{
    private const float LaunchDelay = 0.2f;

    private NodeValue _color;
    private QZ_PaintDropManager? manager;

    /// <summary>Shown in flight.</summary>
    public required SceneObject EffectPart;

    public override void Reset(int life)
    {
        base.Reset(life);
        EffectPart.Active = true;
    }

    public void Init(QZ_NerraNodeInstance? node, SceneObject? launcher, NodeValue color)
    {
        _color = color;
        // Without an owner the drop is neither registered nor launched, and manager stays as it
        // was.
        if (!FindOwner(node))
            return;
        manager = (node!.StayingBlock?.ParentBoard ?? QZ_NerraGameMain.QZ_NerraScene.CurrentBoard).PaintManager;
        manager.AddFlyingDrop(this);
        LaunchAt(launcher, LaunchDelay, Vector3.Zero);
    }

    protected override void Land()
    {
        Object.WorldPosition = OwnerTransform!.WorldPosition;
        StartRoutine(WaitForIdle());
    }

    /// <summary>However it ends, it is no longer in the air.</summary>
    protected override void HandleDisabled()
    {
        manager?.RemoveFlyingDrop(this);
        // Cleared so that a second disabling does not remove the drop again.
        manager = null;
    }

    private IEnumerator WaitForIdle()
    {
        EffectPart.Active = false;
        var paint = (QZ_NerraStatePaintDrop)logicState!;
        // An owner that is already idle passes without a single yield.
        while (!paint.IsOwnerIdle())
            yield return null;
        QZ_GameNerraEffect.PlayEffect("FX_TargetBucket_" + _color, Object.WorldPosition, EffectTime, 1);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.WaterDropPop);
        paint.UpdateOwnerColor();
    }
}
