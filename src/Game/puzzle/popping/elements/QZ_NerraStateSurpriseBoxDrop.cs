using Quarvel.LevelData;

/// <summary>Something out of a box on its way to a tile, which becomes what the box held.</summary>
public sealed class QZ_NerraStateSurpriseBoxDrop(NodeState s, int l, QZ_NerraNodeInstance owner) : QZ_NodeNerraState(s, l, owner)
{
    private DropProp _dropProp = new();

    public override PopableElementType PopableType => PopableElementType.SurpriseBoxDrop;

    public override void SetLauncher(QZ_GameNerraNode launcher, int index)
    {
        base.SetLauncher(launcher, index);
        if (launcher.NodeInstance?.StayingBlock?.NodeGenerator.DropConfig is { } content && index < content.DropList.Count)
            _dropProp = content.DropList[index].ProbilityData;
    }

    /// <summary>The tile waits for what comes.</summary>
    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraNodeInstance node, float delay)
    {
        Bind(gamePuzzleState);
        ((QZ_GameStateSurpriseBoxDrop)gamePuzzleState).Init(node, _launcherTransform, _dropProp, delay);
        if (node.SceneNode != null)
            node.Lock();
    }

    public override bool CanPopNeighbour(QZ_NerraPoppingMethod popMethod) => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop) => EndWithOwner(popMethod);

    public override InfluenceParam Influence(InfluenceParam influPara) => Swallow(influPara);

    /// <summary>The drop has landed. With layers of its own it may leave the tile and only lay these on it.</summary>
    public void UpdateOwnerProp()
    {
        _Owner.UnLock();
        var prop = _dropProp.Prop.Clone();
        if (_dropProp.ExtraConfigs.Count > 0)
        {
            if (prop.Type == NodeType.None)
                prop = new QZ_NodeInitProp(_Owner.Type, _Owner.Value) { HitPoint = _Owner.HitPoint };
        }
        else if (prop.Type == NodeType.DiscolorBall)
            (prop.Value, prop.HitPoint) = (_Owner.Value, _Owner.HitPoint);
        else if (prop.Type == NodeType.HV1)
            prop.Type = Host.Current.Random.Range(0, 2) == 1 ? NodeType.V1 : NodeType.H1;

        var key = new QZ_NodeKey { Prop = prop };
        key.AddPopables(_dropProp.ExtraConfigs);
        Replace(key);
    }
}
