/// <summary>Poses a part by the time since the game started, so that like parts move in step whenever each was shown.</summary>
public sealed class ByTheClock(Action<float> show) : Component
{
    protected override void HandleEnabled() => show(Time.Now);

    protected override void HandleFrame() => show(Time.Now);

    // Like a clip, it leaves no trace on a part that goes back to its pool.
    protected override void HandleDisabled() => show(0);
}
