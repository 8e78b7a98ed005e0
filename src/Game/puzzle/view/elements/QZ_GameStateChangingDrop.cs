using TamselFramework;

/// <summary>A drop that changes the tile on which it lands, and is gone then.</summary>
public abstract class QZ_GameStateChangingDrop : QZ_GameStateDrop
{
    protected const float EffectTime = 5;

    private const float LaunchScale = 0.4f;

    public float flyLineSpeed = 5;

    protected override float Speed => flyLineSpeed;

    /// <summary>It goes only together with its tile, or when it has changed that.</summary>
    public override void Pop(int param, Callback? popFinish)
    {
        StopFlight();
        popFinish?.Invoke();
        if (param > 0)
            return;
        OnDead();
        Host.Current.Tweens.Stop(Object);
    }

    /// <param name="target">Where on the tile it lands.</param>
    protected void LaunchAt(SceneObject? launcher, float delay, Vector3 target)
    {
        Object.SetParent(OwnerTransform, keepWorld: false);
        Launch(launcher, LaunchScale, delay, arrive =>
        {
            OnLaunched();
            QZ_GameNerraEffect.PlayPaintDropFlyAnimation(target, Object, arrive);
        });
        if (launcher == null)
            Object.Position = target;
    }

    protected virtual void OnLaunched() { }

    protected override void Move(Vector3 offset) => Object.WorldPosition -= Vector3.Normalize(offset) * (flyLineSpeed * Time.Delta);
}
