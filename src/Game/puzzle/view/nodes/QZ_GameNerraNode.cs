using TamselFramework;
using static QZ_GameNodeAniSeqManager;
using static QZ_NerraScene;

/// <summary>
/// The view of a node: a pooled object that shows what the model decides, and reports the ends of its motions. The model
/// waits for these reports, so each of them comes exactly once.
/// </summary>
public class QZ_GameNerraNode : VZ_BehaviourEx, IPooledComponent
{
    private const float FadeOutTime = 0.3f;
    private const float UnwrapTime = 0.5f;
    private const float TwistTime = 0.01f;

    /// <summary>What animations move, scale and pivot. Falls move the root, wraps scale <see cref="ScalingNode"/>.</summary>
    public SceneObject _presentationObj = null!;

    /// <summary>The picture is a skeleton, which keeps its pivot.</summary>
    public bool IsSpineNode;

    public Image? ImageForAni;

    /// <summary>Shrinks while a chain, jelly or bag wraps the node.</summary>
    public SceneObject? ScalingNode;

    public Vector3 ScalingSize = new(0.95f);
    public Vector3 ScalingOffset;
    public Vector3 ScalingAngle;

    /// <summary>Where the merge effect lies.</summary>
    public Vector3 MergeOffset = new(0, -10, 0);

    protected float _startDropOutDelay;
    protected float _dieDelay;

    /// <summary>Points per second.</summary>
    public float DroppingVelocity;

    /// <summary>The number of the pop in which the node was collected, for the sound of its counter; -1 for none.</summary>
    public int PlayCollectFX = -1;

    protected readonly List<SceneObject> mEffList = [];
    private SceneObject? mMergingHintEff;
    private Sequence? shake;
    private SceneObject? mItemAllReadyEff;
    private AnimWithCallBack? mDeadAnim;

    /// <summary>The bounce of a usual fall and the end of a plain pop, kept because tiles land and pop all the time.</summary>
    private Sequence? landing, shrinking;

    private Vector3 ImageForAniInitScale = Vector3.One;

    /// <summary>A last animation before the view goes back to its pool.</summary>
    public delegate void AnimWithCallBack(Callback finish);

    public QZ_NerraNodeInstance? NodeInstance { get; private set; }

    public virtual SceneObject PresentationObj => _presentationObj;

    /// <summary>The view of the cell on which the node stands.</summary>
    public QZ_GameNerraBlock? StayingBlock => NodeInstance?.StayingBlock?.SceneBlock;

    /// <summary>The running motion of each kind.</summary>
    internal Sequence?[] Sequences { get; } = new Sequence?[(int)SeqAniType.Count];

    public void BindNodeInstance(QZ_NerraNodeInstance node) => NodeInstance = node;

    // Coming and going

    protected override void HandleCreated()
    {
        if (ImageForAni != null)
            ImageForAniInitScale = ImageForAni.Object.Scale;
    }

    protected override void HandleDestroyed()
    {
        NodeInstance?.Destroy(true);
        NodeInstance = null;
    }

    void IPooledComponent.OnSpawned() { }

    /// <summary>
    /// When a level is left, all clones go back at once. The effects then belong to their pools and not to this view, and the
    /// node would keep its whole level in memory.
    /// </summary>
    void IPooledComponent.OnDespawned()
    {
        NodeInstance = null;
        mEffList.Clear();
        mMergingHintEff = mItemAllReadyEff = null;
    }

    /// <summary>Makes a used view equal to a fresh one.</summary>
    public virtual void Reset()
    {
        _presentationObj.Active = true;
        _presentationObj.Pivot = QZ_RectTransformPivotUtility.PivotCenter;
        TransformUtility.SetIdentityLocal(_presentationObj);
        if (ScalingNode != null)
            TransformUtility.SetIdentityLocal(ScalingNode);

        _startDropOutDelay = _dieDelay = 0;
        DroppingVelocity = 0;
        PlayCollectFX = -1;
        mDeadAnim = null;
        StopAllRoutines();
        ResetSize();
        UnloadEffs();

        if (ImageForAni != null)
        {
            ImageForAni.Enabled = true;
            ImageForAni.Color = Color.White;
            ImageForAni.Object.Rotation = Vector3.Zero;
            ImageForAni.Object.Position = Vector3.Zero;
            ImageForAni.Object.Scale = ImageForAniInitScale;
        }
        ReturnStateViews(Object);
    }

    public virtual void ResetSize()
    {
        Object.Pivot = QZ_RectTransformPivotUtility.PivotCenter;
        TransformUtility.FullInGridCell(Object);
    }

    public void SetDeadAnim(AnimWithCallBack anim) => mDeadAnim = anim;

    /// <summary>Ends the model and returns the view to its pool.</summary>
    public virtual void Kill()
    {
        if (NodeInstance == null)
            return;
        NodeInstance.Destroy(false);
        NodeInstance = null;
        Unload();
    }

    public virtual void Unload()
    {
        var tweens = Host.Current.Tweens;
        tweens.Stop(Object);
        tweens.Stop(_presentationObj);
        if (ImageForAni != null)
            tweens.Stop(ImageForAni);
        QZ_GameMain.QZ_GameNerraScene?.AniSeqManager.KillAllSeqControled(this);
        UnloadEffs();

        var last = mDeadAnim;
        mDeadAnim = null;
        if (last != null)
            last(ReturnToPool);
        else
            ReturnToPool();
    }

    public virtual void UnloadEffs()
    {
        mMergingHintEff = null;
        DestroyItemAllReadyEff();
        foreach (var effect in mEffList)
            QZ_GameMain.UnloadObject(effect);
        mEffList.Clear();
        (ImageForAni as QZ_MorphImage)?.StopTwist();
    }

    /// <summary>Runs a step after so many seconds of puzzle time, unless the view has another node by then.</summary>
    protected void After(float seconds, Callback step)
    {
        var node = NodeInstance;
        LogicTimer.Instance.StartTimer(seconds, () =>
        {
            if (NodeInstance == node)
                step();
        });
    }

    /// <summary>The sorting order above the board.</summary>
    protected static int TopOrder => QZ_GameMain.Instance?.TopLayer.Get<Canvas>()?.Order ?? 0;

    private void ReturnToPool() => QZ_GameMain.UnloadObject(Object);

    /// <summary>Views of elements that the last node carried.</summary>
    private static void ReturnStateViews(SceneObject obj)
    {
        for (var i = obj.ChildCount - 1; i >= 0; i--)
            if (obj.Child(i).Get<QZ_GameNerraState>() != null)
                QZ_GameMain.UnloadObject(obj.Child(i));
            else
                ReturnStateViews(obj.Child(i));
    }

    // Its place

    public virtual bool NeedSetRow() => true;

    /// <summary>Puts the view into the row of its cell.</summary>
    public void SetRow()
    {
        if (NeedSetRow() && NodeInstance?.StayingBlock is { } block)
            block.ParentBoard.BoardView.SetNodeToNodeLayer(this, true);
    }

    /// <summary>A chute shows only what lies before its generator, and the node's way may bend back or lead through a teleport.</summary>
    public void LeaveChute()
    {
        if (Object.Parent?.Get<ClipArea>() != null)
            SetRow();
    }

    public virtual void SetPositionZ() { }

    /// <summary>Stands in the middle of the cells that these nodes fill.</summary>
    protected void StandOver(IReadOnlyList<QZ_NerraNodeInstance> subNodes)
    {
        var sum = Vector3.Zero;
        foreach (var node in subNodes)
            sum += node.SceneNode!.Object.WorldPosition;
        Object.WorldPosition = sum / subNodes.Count;
    }

    public void MoveToHighestLayer() => Object.SetParent(QZ_GameMain.Instance!.GetPopEffLayer("AllEff"));

    public virtual void DoInit(Callback finish)
    {
        OnLoadToScene();
        finish();
    }

    public virtual void OnLoadToScene() => SetRow();

    public virtual void OnLeavingIdle() { }

    // Drops

    /// <summary>Waits unseen in its generator.</summary>
    public virtual void BeginDrop(float velocity)
    {
        if (ImageForAni != null)
        {
            ImageForAni.Alpha = 0;
            DroppingVelocity = velocity;
        }
        foreach (var layer in NodeInstance!.PuzzleStatuses)
            if (layer is QZ_NerraState { SceneState: { } view })
                view.BeginDrop();
    }

    /// <summary>Comes out of the generator.</summary>
    public virtual void DoFadeIn(float duration)
    {
        if (ImageForAni != null)
            ImageForAni.Alpha = 1;
        foreach (var layer in NodeInstance!.PuzzleStatuses)
            if (layer is QZ_NerraState { SceneState: { } view })
                view.DoFadeIn(duration);
    }

    /// <summary>Lets a figure appear while it comes out of its generator.</summary>
    protected void FadeInFigure(float duration)
    {
        ImageForAni!.Alpha = 0;
        ImageForAni.FadeTo(1, duration).Ease(QZ_DroppingConfiguration.Instance.AlphaFadeIn);
    }

    /// <summary>The bounce at landing: on in the direction of a fall, back from a slide.</summary>
    public void DoDither(PuzzleDir direction, Callback? finish)
    {
        if (NodeInstance == null || QZ_GameMain.QZ_GameNerraScene is not { } scene)
            return;
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.ElementFall);
        Object.Rotation = Vector3.Zero;
        var isUsual = direction == PuzzleDir.Down && finish == null;
        if (isUsual && landing != null)
        {
            scene.AniSeqManager.Replay(this, SeqAniType.Dither, landing);
            return;
        }
        var sequence = scene.AniSeqManager.GetAnimationSequence(this, SeqAniType.Dither);
        if (isUsual)
            landing = sequence;
        if (finish != null)
            sequence.OnComplete(finish.Invoke);

        var config = QZ_DroppingConfiguration.Instance;
        var distance = config.WeakenKey * config.DitherDistance;
        Vector3? way = direction switch
        {
            PuzzleDir.Down => new(0, -distance, 0),
            PuzzleDir.Up => new(0, distance, 0),
            PuzzleDir.Left => new(distance, 0, 0),
            PuzzleDir.Right => new(-distance, 0, 0),
            _ => null,
        };
        if (way is { } offset)
            sequence.Append(Object.LocalMoveBy(offset, MathF.Sqrt(config.WeakenKey) * config.DitherTime).Ease(config.DitherCurve));
    }

    /// <summary>Appears on its cell.</summary>
    public virtual void FadeIn(float duration)
    {
        if (ImageForAni == null)
            return;
        ImageForAni.Alpha = 0;
        ImageForAni.FadeTo(1, duration);
    }

    public virtual void DoFadeOut(Callback finish)
    {
        if (ImageForAni == null)
            finish();
        else
            ImageForAni.FadeTo(0, FadeOutTime).OnEnd(() => finish());
    }

    // Touches and hits

    public virtual void DoInfluenceAni(InfluenceParam influPara)
    {
        if (influPara.InfluType == InfluenceType.Click)
            WwiseAudioManager.Instance.PostEvent(GetClickEvent());
    }

    public virtual WwiseAudioManager.EventType GetClickEvent() =>
        QZ_NerraGameMain.QZ_NerraScene.PuzzleItemMag.GloveStatus == ExchangeGloveStatus.Idle
            ? WwiseAudioManager.EventType.ElementTap : WwiseAudioManager.EventType.ExchangeHandClick;

    public virtual void DoHurt(QZ_NerraPoppingMethod popMethod) { }

    public virtual void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        _presentationObj.Active = true;
        DestroyItemAllReadyEff();
        PlayPopAnimation(finish);
    }

    /// <summary>Whether the player has tapped this very node. To be asked before the pop, which may end the node.</summary>
    protected bool IsTapped(QZ_NerraPoppingMethod popMethod) =>
        popMethod.PoppingType == EliminateType.PlayerClick && popMethod.PoppingGroup.Trigger == NodeInstance;

    /// <summary>
    /// Shows the pop and decides how long the cell keeps out what falls, and how long the node stays on it. It reports at
    /// once: the lock and the delays do the rest.
    /// </summary>
    public void PlayPopAnimation(Callback finish)
    {
        var node = NodeInstance!;
        var method = node.PopMethod!;
        var group = method.PoppingGroup;
        var config = QZ_SwitchConfiguration.Instance;
        var popDelay = QZ_EliminateConfiguration.Instance.ItemAllEffectProperty.NodePopDelay;
        var hasTarget = QZ_GameMain.GetTargetPosition(node, out _);
        var isMerge = group.IsMergeToItem();
        var isVictimOfBall = group.GroupType == QZ_NerraPopGroupType.ItemAllColor && group.Trigger != node;
        var highlights = !isMerge && !isVictimOfBall && !method.HasPlayedHighlightEffect;
        if (highlights)
            QZ_GameNerraEffect.PlayHighlightEffect(node);

        if (node.Type == NodeType.Normal && !isMerge && !hasTarget)
        {
            QZ_GameNerraEffect.PlayEffect(PopEffects[ColorIndex()], Object.WorldPosition, 1, 1);
            if (!method.IsItemPoping())
                QZ_GameNerraEffect.PlayEffect(CrumbEffects[ColorIndex()], Object.WorldPosition, 1, 1);
            if (shrinking != null)
                shrinking.Replay();
            else
                shrinking = Host.Current.Tweens.Sequence()
                    .Append(_presentationObj.ScaleTo(1.08f, 0.04f))
                    .Append(_presentationObj.ScaleTo(0, 0.04f))
                    .LinkTo(Object);
        }

        if (isMerge)
            LockCell(config.EliminateTimeForMergeItem);
        else if (hasTarget)
            LockCell(config.EliminateTimeForTargetNode);
        else if (!highlights)
            _startDropOutDelay = _dieDelay = popDelay;
        else if (node.Type == NodeType.Normal)
        {
            _startDropOutDelay = _dieDelay = popDelay;
            LockCell(config.EliminateDefaultTime);
        }
        finish();

        void LockCell(float seconds)
        {
            if (seconds <= 0 || node.StayingBlock is not { } block)
                return;
            block.Lock(true);
            block.UnlockAfter(seconds);
        }
    }

    public virtual void RemoveAnimation()
    {
        _presentationObj.Active = true;
        Object.Rotation = Vector3.Zero;
        Object.Scale = Vector3.One;
        Host.Current.Tweens.Stop(Object);
        if (ImageForAni != null)
            Host.Current.Tweens.Stop(ImageForAni);
    }

    /// <summary>Calls back when the node may leave its cell.</summary>
    public virtual void OnDropOutStart(Callback finish) => LogicTimer.Instance.StartTimer(_startDropOutDelay, true, finish);

    /// <summary>Calls back when the node is gone.</summary>
    public virtual void OnDropOutDone(Callback finish) => LogicTimer.Instance.StartTimer(_dieDelay, true, finish);

    /// <summary>Flies to the icon of the target for which the node counts, and reports its end there.</summary>
    public virtual void PlayNodeDropOutAnimation(Vector3 targetPosition)
    {
        var node = NodeInstance!;
        QZ_DroppingConfiguration.Instance.GetNodeDropDelay(node.Type, out var delay);
        MarloFramework.EngineTimer.StartTimer(delay, true, () =>
        {
            // The level may have been left meanwhile.
            if (NodeInstance == node)
                QZ_GameNerraEffect.PlayNodeDropOutAnimation(targetPosition, Object, () =>
                {
                    VZ_GameSoundManager.Instance?.PlaySFX("CollectItem");
                    node.DoDropOutDone(false);
                });
        });
    }

    // Merges

    /// <summary>Springs up as what a merge has made. Returns how long that takes.</summary>
    public virtual float ShowAsMerge()
    {
        var config = QZ_SwitchConfiguration.Instance;
        var full = _presentationObj.Scale;
        _presentationObj.Scale = new Vector3(config.MergeStartScale);
        Host.Current.Tweens.Sequence()
            .Append(_presentationObj.ScaleTo(config.MergeMaxScale, config.MergeTimeFromStartToMax))
            .Append(_presentationObj.ScaleTo(full, config.MergeTimeFromMaxToOne))
            .LinkTo(Object);
        return config.MergeTimeFromStartToMax + config.MergeTimeFromMaxToOne;
    }

    /// <summary>The glow of a tile on its way into a merge.</summary>
    public void AddMergingEff(QZ_NerraNodeInstance triggerNode)
    {
        if (NodeInstance is not { Type: NodeType.Normal })
            return;
        var effect = QZ_GameNerraEffect.PlayEffect(MergeEffects[ColorIndex()], Object, Object.WorldPosition, 0, 1);
        Object.SetParent(QZ_GameMain.QZ_GameNerraScene!.GetGridLayer("NodeUpperLayer"));
        if (effect == null)
            return;
        effect.Position = MergeOffset;
        mEffList.Add(effect);
    }

    public virtual void PlayMergingHint()
    {
        if (mMergingHintEff != null)
            return;
        var place = Object.WorldPosition + Object.VectorToWorld(new Vector3(0, QZ_GameNerraBoard.BLOCK_SIZE.Y / 2, 0));
        mMergingHintEff = QZ_GameNerraEffect.PlayEffect("FX_PromptExchange", Object, place, 0, 1);
        if (mMergingHintEff != null)
            mEffList.Add(mMergingHintEff);
    }

    public void DoTwist(FastVector2Int target, Callback finish) => LogicTimer.Instance.StartTimer(TwistTime, finish);

    public void AttachItemAllreadyEffect(SceneObject effect) => mItemAllReadyEff = effect;

    public void DestroyItemAllReadyEff()
    {
        if (mItemAllReadyEff != null)
            QZ_GameMain.UnloadObject(mItemAllReadyEff);
        mItemAllReadyEff = null;
    }

    // Wraps

    /// <summary>Something wraps the node.</summary>
    public virtual void PauseNodeIdleEffect(bool withScale) => SetWrappedSize(withScale);

    public virtual void PlayNodeIdleEffect(bool withScale) => SetIdleSize(withScale);

    public virtual void SetWrappedSize(bool withScale)
    {
        if (ScalingNode == null || !withScale)
            return;
        ScalingNode.Scale = ScalingSize;
        ScalingNode.Rotation = ScalingAngle;
        ScalingNode.Position = ScalingOffset;
    }

    public virtual void SetIdleSize(bool withScale)
    {
        if (ScalingNode == null || !withScale)
            return;
        ScalingNode.ScaleTo(1, UnwrapTime);
        ScalingNode.RotateTo(Vector3.Zero, UnwrapTime);
        ScalingNode.LocalMoveTo(Vector3.Zero, UnwrapTime);
    }

    /// <summary>Answers a refused tap. It only turns, so a landing bounce goes on beside it.</summary>
    public void Shake()
    {
        const float angle = 5;
        shake?.Stop();
        shake = Host.Current.Tweens.Sequence()
            .Append(Object.RotateTo(new Vector3(0, 0, -angle), 0.1f))
            .Append(Object.RotateTo(new Vector3(0, 0, angle), 0.2f))
            .Append(Object.RotateTo(Vector3.Zero, 0.1f))
            .LinkTo(Object);
    }

    /// <summary>Springs against the side over which a swap was refused.</summary>
    public virtual void PlayCannotSwitchBounceAnimation(PuzzleDir direction)
    {
        var config = QZ_SwitchConfiguration.Instance;
        var scale = config.CannotSwitchBounceScale;
        if (direction is PuzzleDir.Left or PuzzleDir.Right)
            (scale.X, scale.Y) = (scale.Y, scale.X);
        if (!IsSpineNode)
            QZ_RectTransformPivotUtility.SetPivotForTween(_presentationObj, (QZ_NerraDirUtility.ToVector2(direction) + Vector2.One) / 2);
        _presentationObj.ScaleBy(scale, config.CannotSwitchBounceTime).Ease(config.CannotSwitchBounceCurve).OnEnd(() =>
        {
            _presentationObj.Scale = Vector3.One;
            QZ_RectTransformPivotUtility.ResetPivotForTween(_presentationObj);
            _presentationObj.Position = Vector3.Zero;
        });
    }

    // Steps that a kind of node may fill in. Nothing asks for them yet.

    public virtual Vector3 GetStayingOffset() => Vector3.Zero;

    public virtual float GetDefaultRotation() => 0;

    public virtual void MergeToTarget(Vector3 targetPosition, Callback? finish) { }

    public virtual void PostUpdate() { }

    public virtual void OnMoveStart() { }

    public virtual void OnMoveDone() { }

    public virtual void OnDeadAnimatorStateEnter() { }

    public virtual void DoSwitchAnimationStart() { }

    public virtual void DoDoubleClick(Callback? finish) => finish?.Invoke();

    /// <summary>The node's colour as an index. A node whose colour could not be drawn shows the first.</summary>
    protected int ColorIndex()
    {
        if (NodeInstance is { Value: not NodeValue.None and var value })
            return (int)value;
        if (!warnedOfColour.Value)
            Host.Current.Log.Warning($"A {NodeInstance?.Type} has no colour.", Object);
        warnedOfColour.Value = true;
        return 0;
    }

    private static readonly PerHost<bool> warnedOfColour = new();

    private static readonly string[] PopEffects = [.. Enumerable.Range(0, 6).Select(value => "FX_Pop" + (NodeValue)value)];

    /// <summary>More splinters for a tap. Items take too many tiles at once for these.</summary>
    private static readonly string[] CrumbEffects = [.. Enumerable.Range(0, 6).Select(value => "FX_Crumbs" + (NodeValue)value)];

    private static readonly string[] MergeEffects =
        [.. Enumerable.Range(0, 6).Select(value => "FX_ProducePop_" + ((NodeValue)value).ToString().ToLowerInvariant())];
}
