/// <summary>Hears of every item that goes off. Nothing comes of it now.</summary>
public sealed class QZ_PlaneEventManager
{
    public void CollectItem(NodeType type, SceneObject? view, bool canAll) { }
}
