/// <summary>The drop on a tile, with which it falls.</summary>
public sealed class QZ_GameStateWaterDrop : QZ_GameStateCollectedDrop
{
    protected override QZ_GameTargetType Target => QZ_GameTargetType.WaterDrop;

    /// <param name="launcher">None for a drop with which the level begins.</param>
    public void Init(QZ_NerraNodeInstance? node, SceneObject? launcher)
    {
        if (!FindOwner(node))
            return;
        var board = node!.StayingBlock?.ParentBoard ?? QZ_NerraGameMain.QZ_NerraScene.CurrentBoard;
        Object.SetParent(board.BoardView.GetGridLayer("NodeUpperLayer"));
        Launch(launcher);
    }

    protected override void Land()
    {
        Object.SetParent(OwnerTransform, keepWorld: false);
        Object.Position = Object.Rotation = Vector3.Zero;
        Object.Scale = Vector3.One;
        base.Land();
    }

    protected override void PlayPopSound() => WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.WaterDropPop);
}
