/// <summary>The marker on a generator cell: up to three kinds that will come, and the side on which they fall out.</summary>
public sealed class QZ_GameBlockGenerator : Component
{
    public required SceneObject RotateGroup;
    public required SceneObject OneItemGroup;
    public required SceneObject TwoItemGroup;
    public required SceneObject ThreeItemGroup;
    public required Image OneItem;
    public required Image[] TwoItems;
    public required Image[] ThreeItems;

    /// <summary>
    /// Registers the marker with the cell first, so that PushPendingNode can reach it and play the
    /// drop sound.
    /// </summary>
    public void Init(QZ_NerraBlockInstance block)
    {
        block.GeneratorBlock = this;
        // Only the first way of high priority turns the marker; without one it keeps its angle.
        if (block.DropOutPriority.Find(way => way.Priority == DropPriorityType.High) is { } way)
            Turn(way.Dir);
        // Null means the cell has no generator, and then the item groups stay as they are.
        if (block.NodeGenerator.GetHighlightTypes() is not { } types)
            return;

        // An empty list also ends up here: the group for one item is shown, but its image is left
        // untouched.
        OneItemGroup.Active = types.Count < 2;
        TwoItemGroup.Active = types.Count == 2;
        ThreeItemGroup.Active = types.Count > 2;
        // Five kinds use the three images, and the last two kinds are not shown. The loop runs
        // over the images, so TwoItems may hold at most two and ThreeItems at most three, or
        // types[i] would run past the end.
        Image[] images = types.Count switch { 0 => [], 1 => [OneItem], 2 => TwoItems, _ => ThreeItems };
        for (var i = 0; i < images.Length; i++)
            SetImage(types[i], images[i]);
    }

    public void SetImage(QZ_NodeInitProp prop, Image image)
    {
        image.Sprite = NodeTemplates.SpriteOf("Puzzle/" + QZ_NodeFactory.LoadDropNode(prop));
        // Must follow the sprite, because the size is taken from it.
        image.SetNativeSize();
    }

    public void OnNodeDropping() => WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.DropBoxStartDrop);

    private void Turn(QZ_NerraScene.PuzzleDir dir)
    {
        // The marker is drawn for a fall downwards, so Down needs no turn and the other sides turn
        // from there.
        switch (dir)
        {
            case QZ_NerraScene.PuzzleDir.Down: RotateGroup.Angle = 0; break;
            case QZ_NerraScene.PuzzleDir.Left: RotateGroup.Angle = -90; break;
            case QZ_NerraScene.PuzzleDir.Up: RotateGroup.Angle = 180; break;
            case QZ_NerraScene.PuzzleDir.Right: RotateGroup.Angle = 90; break;
        }
    }
}
