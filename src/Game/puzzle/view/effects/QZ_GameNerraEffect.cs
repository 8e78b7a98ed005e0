using TamselFramework;

/// <summary>Short effects by name. Each is lent by its pool, for some seconds of engine time or until its owner returns it.</summary>
public static partial class QZ_GameNerraEffect
{
    /// <param name="time">0 leaves it until its owner returns it.</param>
    public static SceneObject? PlayEffect(string path, Vector3 pos, float time, float scale) =>
        PlayEffect(path, pos, Vector3.Zero, time, scale);

    public static SceneObject? PlayEffect(string path, Vector3 pos, Vector3 rotation, float time, float scale) =>
        QZ_GameMain.Instance is { } main ? PlayEffect(path, main.GetPopEffLayer(path), pos, rotation, time, scale) : null;

    public static SceneObject? PlayEffect(string path, SceneObject parent, Vector3 pos, float time, float scale) =>
        PlayEffect(path, parent, pos, Vector3.Zero, time, scale);

    /// <summary>So many cells as a way in the world.</summary>
    public static Vector3 GetBlockWorldSize(SceneObject uiRoot, float xScale, float yScale) =>
        uiRoot.VectorToWorld(new Vector3(QZ_GameMain.GetBlockSize() * new Vector2(xScale, yScale), 0));

    public static void PlayHPDownEffcet(QZ_GameNerraNode node, string effectName, float time)
    {
        if (effectName != "")
            PlayEffect(effectName, node.Object.WorldPosition, time, 1);
    }

    public static void PlayItemGeneratedEffect(QZ_NerraNodeInstance itemNode) =>
        PlayEffect("FX_MageHV", itemNode.SceneNode!.Object.WorldPosition, 1, 1);

    /// <summary>Flies views together on one of them. Two rockets then turn into a larger one before it goes on.</summary>
    public static void PlayMergeEffect(QZ_GameNerraNode mergeToNode, List<QZ_GameNerraNode> mergeNodes, Callback finishCallback)
    {
        var main = QZ_GameMain.Instance!;
        var place = mergeToNode.Object.WorldPosition;
        var sequence = Host.Current.Tweens.Sequence();
        foreach (var view in mergeNodes)
        {
            sequence.Insert(0, view.Object.MoveTo(place, main.MergingItemDuration).Ease(main.MergingItem));
            view.AddMergingEff(mergeToNode.NodeInstance!);
        }
        var isRocketPair = IsRocket(mergeToNode) && mergeNodes.Count > 0 && IsRocket(mergeNodes[0]);
        // It ends without a word when the level is left, and only then: a tile that dies on the way counts as arrived.
        sequence.LinkTo(main._gamePuzzleScene.PanCanvsGroup.Object).OnComplete(() =>
        {
            if (isRocketPair)
                PlayRocketPair(mergeToNode, mergeNodes[0], finishCallback);
            else
                finishCallback();
        });

        static bool IsRocket(QZ_GameNerraNode view) => view.NodeInstance is { Type: NodeType.H1 or NodeType.V1 };
    }

    private static void PlayRocketPair(QZ_GameNerraNode mergeToNode, QZ_GameNerraNode first, Callback finishCallback)
    {
        var config = QZ_SwitchConfiguration.Instance;
        mergeToNode.PresentationObj.Active = false;
        PlayEffect("FX_MageHV", mergeToNode.Object.WorldPosition, 1, 1);
        var layer = QZ_GameMain.Instance!.GetPopEffLayer("default");
        PlayEffect("FX_PairRays", layer, mergeToNode.Object.WorldPosition, 1, 1);
        first.Object.SetParent(layer);
        Host.Current.Tweens.Sequence()
            .Append(first.Object.ScaleTo(config.HVScale, config.HVTime).Ease(config.HVCurve))
            .LinkTo(QZ_GameMain.Instance._gamePuzzleScene.PanCanvsGroup.Object).OnComplete(() => finishCallback());
    }

    private static SceneObject? PlayEffect(string path, SceneObject parent, Vector3 pos, Vector3 rotation, float time, float scale) =>
        VZ_GameUtility.PlayPooledAutoNew(path, parent, pos, new Vector3(scale), rotation, null, time);
}
