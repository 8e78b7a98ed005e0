using TamselFramework;

/// <summary>Sets a trigger some time after an animator has entered a state. The state's clip calls it at its start.</summary>
public sealed class QZ_TriggerWithInterval : Component
{
    public float intervalMin { get; init; }
    public float intervalMax { get; init; }
    public string trigger { get; init; } = "";

    public void OnStateEnter() => EngineTimer.Instance.StartTimer(Host.Current.Random.Range(intervalMin, intervalMax), () =>
    {
        if (this.IsAlive() && Get<Animator>() is { IsActiveAndEnabled: true } animator)
            animator.SetTrigger(trigger);
    });
}
