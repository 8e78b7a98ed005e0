/// <summary>Lets the marker ride on another object and come back, without a jump on the screen.</summary>
public sealed class QZ_LevelRushIndicator : Component
{
    private SceneObject? originParent;

    public SceneObject? lockingTrans { get; private set; }

    public void LockTo(SceneObject? target)
    {
        originParent ??= Object.Parent;
        lockingTrans = target;
        Object.SetParent(target ?? originParent);
    }

    public void Unlock() => LockTo(null);

    protected override void HandleCreated() => originParent = Object.Parent;
}
