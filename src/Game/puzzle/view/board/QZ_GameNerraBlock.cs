/// <summary>The view of a cell. It shows nothing itself; it makes the views of the nodes.</summary>
public sealed class QZ_GameNerraBlock : VZ_BehaviourEx
{
    public const string TemplatePath = "Puzzle/PuzzleBlock";

    public QZ_NerraBlockInstance BlockInstance = null!;

    /// <summary>The cell's piece of the ground and its frame.</summary>
    public QZ_GameNerraPanBlock? PanBlock;

    /// <summary>On a generator, what hides its nodes until they have come out.</summary>
    public SceneObject? Chute;

    public static void Register(Templates templates) => templates.Register(TemplatePath, () => new SceneObject
    {
        Size = QZ_GameNerraBoard.BLOCK_SIZE,
        Components = { new QZ_GameNerraBlock() },
    });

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
