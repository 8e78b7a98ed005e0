using static QZ_NerraScene;

/// <summary>What items show when they go off.</summary>
public static partial class QZ_GameNerraEffect
{
    private const float BlastTime = 3;

    private static readonly string[] Missiles = [.. Enumerable.Range(0, 4).Select(dir => "FX_Line_daodan_" + (PuzzleDir)dir)];

    private static readonly string[] BallHits = [.. Enumerable.Range(0, 6).Select(value => "FX_AllTriggeredPop_" + (NodeValue)value)];

    public static void PlayAreaEffect(SceneObject transform) => PlayEffect("FX_BombPop", transform.WorldPosition, BlastTime, 1);

    public static void PlayMergedAreaEffect(QZ_NerraNodeInstance node) => PlayEffect("FX_7x7Pop", node.SceneNode!.Object.WorldPosition, BlastTime, 1);

    /// <summary>A missile for a line of pops, which moves it; none when no more can be lent.</summary>
    /// <param name="blockOffset">From the object to the start, in cells.</param>
    /// <param name="extraDelay">How much longer than others it lives.</param>
    public static QZ_GameNerraLineFX? PlayLineEffect(SceneObject transform, PuzzleDir dir, Vector2 blockOffset, float extraDelay = 0)
    {
        var start = transform.WorldPosition + GetBlockWorldSize(transform.Parent!, blockOffset.X, blockOffset.Y);
        return PlayEffect(Missiles[(int)dir], start, QZ_EliminateConfiguration.Instance.LineDestroyDelay + extraDelay, 1)?.Get<QZ_GameNerraLineFX>();
    }

    // The colour ball

    public static SceneObject? PlayItemAllRotateEffect(SceneObject allTrans) => PlayEffect("FX_Compose", allTrans, allTrans.WorldPosition, 0, 1);

    public static void PlayItemAllRotateEndEffect(SceneObject allTrans) =>
        PlayEffect("FX_ComposeEnd", QZ_GameMain.Instance!.GetPopEffLayer("ItemAll"), allTrans.WorldPosition, 1, 1);

    /// <summary>An arc, which its owner returns; none when no more can be lent.</summary>
    public static LightningBoltEx? PlayItemAllLineBoltEffect(QZ_GameNerraNode srcNode, QZ_GameNerraNode targetNode)
    {
        var bolt = PlayEffect("FX_LightingBolt", srcNode.Object.WorldPosition, 0, 1)?.Get<LightningBoltEx>();
        bolt?.SetTarget(targetNode.Object, TileColors.Light(srcNode.NodeInstance!.Value));
        return bolt;
    }

    /// <summary>Lifts a tile that an arc has hit and lets it tremble until it pops.</summary>
    public static void PlayItemAllNodeReadyToPopEffect(QZ_NerraNodeInstance node)
    {
        var times = QZ_EliminateConfiguration.Instance.ItemAllEffectProperty;
        var view = node.SceneNode!;
        var isFree = node.CanAllPopableSwitch() && node.StayingBlock!.CanAllPopableSwitch();
        view.Object.SetParent(QZ_GameMain.QZ_GameNerraScene!.GetGridLayer("NodeUpperLayer"));
        view.Object.LocalMoveBy(isFree ? times.NodeOffset : Vector3.Zero, times.NodeOffsetTime).OnComplete(() =>
        {
            if (view.ImageForAni is not { IsActiveAndEnabled: true } image)
                return;
            var name = node.Type == NodeType.JigsawPiece || node.Value == NodeValue.None ? "FX_AllTriggeredPop_Puzzlebroke" : BallHits[(int)node.Value];
            if (PlayEffect(name, image.Object, image.Object.WorldPosition, 0, 1) is { } effect)
                view.AttachItemAllreadyEffect(effect);
            view.Object.Rotation = times.NodeOffsetRotate;
            view.Object.RotateTo(-times.NodeOffsetRotate, times.NodeOffsetRotateTime).Loops(-1, backAndForth: true);
        });
    }
}
