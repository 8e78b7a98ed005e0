using Quarvel.LevelData;

/// <summary>Something that flies out of a box onto a tile. It looks like what it will become.</summary>
public sealed class QZ_GameStateSurpriseBoxDrop : QZ_GameStateChangingDrop
{
    private bool bItem;
    private bool bJupiter;

    /// <summary>Everything to see; hidden until it flies.</summary>
    public required SceneObject WholeGroup;

    public required SceneObject NormalEffect;
    public required SceneObject ItemEffect;

    /// <summary>A ball by the colour of the tile.</summary>
    public required SceneObject[] JupiterEffect;

    /// <summary>Where on the tile a ball lands.</summary>
    public Vector3 JupiterTargetOffset;

    public override void Reset(int life)
    {
        base.Reset(life);
        WholeGroup.Active = true;
        bItem = bJupiter = false;
    }

    public void Init(QZ_NerraNodeInstance? node, SceneObject? launcher, DropProp prop, float delay)
    {
        if (!FindOwner(node))
            return;
        var kind = prop.Prop.Type;
        bItem = kind is NodeType.Cross or NodeType.H1 or NodeType.V1 or NodeType.HV1 or NodeType.Area3 or NodeType.All;
        bJupiter = kind == NodeType.DiscolorBall;
        NormalEffect.Active = !bItem && !bJupiter;
        ItemEffect.Active = bItem;
        for (var i = 0; i < JupiterEffect.Length; i++)
            JupiterEffect[i].Active = bJupiter && i == (int)node!.Value;

        WholeGroup.Active = launcher == null;
        LaunchAt(launcher, delay, bJupiter ? JupiterTargetOffset : Vector3.Zero);
    }

    protected override void OnLaunched() => WholeGroup.Active = true;

    protected override void Land()
    {
        Object.WorldPosition = OwnerTransform!.WorldPosition;
        QZ_GameNerraEffect.PlayEffect(bItem ? "FX_MagicBox_Hit2" : "FX_MagicBox_Hit", Object.WorldPosition, EffectTime, 1);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.WaterDropPop);
        ((QZ_NerraStateSurpriseBoxDrop)logicState!).UpdateOwnerProp();
    }
}
