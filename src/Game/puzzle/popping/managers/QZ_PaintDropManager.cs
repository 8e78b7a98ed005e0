/// <summary>Knows the paint that is still in the air.</summary>
public sealed class QZ_PaintDropManager
{
    private readonly List<QZ_GameStatePaintDrop> _flyingDrops = [];

    public void AddFlyingDrop(QZ_GameStatePaintDrop drop) => _flyingDrops.Add(drop);

    public void RemoveFlyingDrop(QZ_GameStatePaintDrop drop) => _flyingDrops.Remove(drop);

    public bool HaveFlyingDrop() => _flyingDrops.Count > 0;
}
