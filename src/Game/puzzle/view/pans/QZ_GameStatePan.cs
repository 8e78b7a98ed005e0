/// <summary>An element that is drawn as one shape over several cells.</summary>
public class QZ_GameStatePan : QZ_GameNerraState, QZ_IGamePan
{
    /// <summary>By splice index.</summary>
    public List<Sprite?> PanSpriteList = [];

    public virtual void ReSet(int index) => image!.Sprite = PanSpriteList[index];

    public virtual void AddToTarget(QZ_NerraBlockInstance block, int groupId) { }

    public virtual void RemoveFromTarget() => QZ_GameMain.UnloadObject(Object);

    /// <summary>Lays a piece over its cell.</summary>
    /// <param name="first">Below everything else in the layer.</param>
    internal static void Attach(SceneObject pan, QZ_NerraBlockInstance block, string layer, bool first)
    {
        pan.WorldPosition = block.SceneBlock.Object.WorldPosition;
        pan.SetParent(block.ParentBoard.BoardView.GetGridLayer(layer));
        if (first)
            pan.SetAsFirst();
        pan.Scale = Vector3.One;
    }
}
