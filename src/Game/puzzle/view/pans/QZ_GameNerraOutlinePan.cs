/// <summary>An outline that belongs to no element.</summary>
public abstract class QZ_GameNerraOutlinePan : Component, QZ_IGamePan
{
    public required Image image;

    /// <summary>By splice index.</summary>
    public List<Sprite?> PanSpriteList = [];

    /// <summary>
    /// Name of the grid layer on the block's own board that takes the piece.
    /// </summary>
    protected abstract string Layer { get; }

    /// <summary>
    /// The list starts empty and must be filled first; an index outside it throws.
    /// </summary>
    public void ReSet(int index) => image.Sprite = PanSpriteList[index];

    /// <summary>
    /// The group does not matter here, and the piece is not sent to the bottom.
    /// </summary>
    public void AddToTarget(QZ_NerraBlockInstance block, int groupId) => QZ_GameStatePan.Attach(Object, block, Layer, first: false);

    public void RemoveFromTarget() => QZ_GameMain.UnloadObject(Object);
}
