using Quarvel.LevelData;

/// <summary>A tile that takes another colour after each move.</summary>
public sealed class QZ_NerraNodeDiscolorBall : QZ_NerraNodeNormal
{
    private bool _isFirstTurn = true;

    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        if (Value == NodeValue.None)
            Value = GetRandomValue(null, ParentBoard.InitProp.List);
    }

    public override void UpdateExtra() { }

    public override void OnEndTurn()
    {
        if (SceneNode is not QZ_GameNerraNodeDiscolorBall view)
        {
            TamselFramework.GameDebug.LogError("no scene node");
            return;
        }
        if (StayingBlock is not { } block || !block.IsCurrentBlock() || QZ_NerraGameMain.Instance.Level.LeftStep <= 0)
            return;

        // It keeps its colour for the move in which it came.
        if (_isFirstTurn)
        {
            _isFirstTurn = false;
            return;
        }
        if (!IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
            return;

        var old = Value;
        var drawn = GetRandomValue([new QZ_NodeInitProp(NodeType.Normal, old)], ParentBoard.InitProp.List);
        if (drawn == NodeValue.None)
            return;
        Value = drawn;
        view.OnColorChange(drawn, old);
    }

    /// <summary>A colour by weight, or None when nothing could be drawn.</summary>
    public static NodeValue GetRandomValue(List<QZ_NodeInitProp>? notAccept, List<DropProp> dropPropList) =>
        QZ_NodeFactory.GetRandomProp(dropPropList, notAccept, null, false)?.Prop.Value ?? NodeValue.None;
}
