/// <summary>The view of a cell. It makes the views of the nodes, and shades them while they are out of play.</summary>
public sealed class QZ_GameNerraBlock : VZ_BehaviourEx
{
    public const string TemplatePath = "Puzzle/PuzzleBlock";

    private const float ShadeAlpha = 0.6f;

    public QZ_NerraBlockInstance BlockInstance = null!;

    /// <summary>The cell's piece of the ground and its frame.</summary>
    public QZ_GameNerraPanBlock? PanBlock;

    /// <summary>On a generator, what hides its nodes until they have come out.</summary>
    public SceneObject? Chute;

    /// <summary>Over the cell and all that is on it, under the bars. Active only while it shows.</summary>
    public required Image Shade { get; init; }

    public static void Register(Templates templates) => templates.Register(TemplatePath, () =>
    {
        var shade = new Image { Sprite = Sprite.Plain, Color = Kit.Ink.WithAlpha(0), TakesPointer = false };
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components = { new QZ_GameNerraBlock { Shade = shade } },
            Children =
            {
                new SceneObject("Shade")
                {
                    Active = false, Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { new Canvas { Order = QZ_GameNerraBoard.UpperOrder + 1 }, shade },
                },
            },
        };
    });

    /// <summary>Darkens a cell that is out of play, or lights it again.</summary>
    public void SetShaded(bool isShaded, float seconds)
    {
        if (!isShaded && !Shade.Object.Active)
            return;
        Shade.Object.Active = true;
        Host.Current.Tweens.Stop(Shade);
        Shade.FadeTo(isShaded ? ShadeAlpha : 0, seconds).OnComplete(() => Shade.Object.Active = isShaded);
    }

    /// <summary>Takes a view from its pool and binds it to the node. The node is placed later.</summary>
    public QZ_GameNerraNode? CreateGameNode(QZ_NerraNodeInstance node, QZ_NodeKey key)
    {
        if (PoolManager.Spawn(QZ_NodeFactory.LoadNode(key.Prop))?.Get<QZ_GameNerraNode>() is not { } view)
            return null;
        node.BindSceneNode(view);
        view.BindNodeInstance(node);
        view.Object.SetParent(Object);
        view.Reset();
        foreach (var config in key.nodePopables)
            if (PopableStatusFactory.CreatePopable(config, node) is { } state
                && PopableStatusFactory.CreateGamePopable(config.Type, NodeValue.None) is { } stateView)
            {
                node.PuzzleStatuses.Add(state);
                state.InitGameState(stateView, node, 0);
            }
        return view;
    }
}
