/*
 * Keeps one chosen cell in _srcBlock and swaps its node with that of a second cell.
 * HandleSetSrcBlock checks and stores the first cell and starts the timed frame;
 * HandleSwitchDstBlock then tests the second, and on success both cells are locked and handed to a
 * pooled pair that does the swap. Powers.GloveStatus widens the reach, delays the swap and
 * suspends the time limit. HandleFrame drops a choice that has run out.
 */
using TamselFramework;

/// <summary>The other way to move: a node trades places with one beside it. Nothing but the exchange glove asks for it.</summary>
public sealed partial class QZ_NerraSwitchNodeManager
{
    private static readonly Vector3 OUT_OF_SCREEN_POSTION = new(10000, 10000, 0);

    private readonly QZ_SimplePool<QZ_GameSwitchPairNodes> _gameSwitchPairNodes = new(6);
    private QZ_NerraBlockInstance? _srcBlock;
    private Vector2 _pointDownPosition;
    private float _selectBoxTime;
    private bool _isSelectBoxOutOfSreen = true;

    /// <summary>Frames the chosen node.</summary>
    public SceneObject? SelectBox;

    /// <summary>
    /// INVALID_TARGET covers a missing first cell, a second one that can't take part and a barred
    /// direction, and is the one result that makes the node bounce. INVALID means that a node
    /// refused to be locked.
    /// </summary>
    public enum SwitchResult { INVALID_TARGET, NOT_SWITCH_NEIGHBOUR, SWITCH, INVALID }

    private static QZ_SwitchConfiguration Config => QZ_SwitchConfiguration.Instance;

    // The first node

    public bool HandleSetSrcBlock(QZ_NerraBlockInstance block, bool playFailAnim)
    {
        var can = CanSetAsSrcBlock(block);
        if (can)
            SetSrcBlock(block);
        if (playFailAnim)
            PoppableInfluenceManager.DoInfluence(block, new InfluenceParam { InfluType = InfluenceType.Click });
        return can;
    }

    /// <summary>
    /// An empty cell fails here, whereas CanSetAsDstBlock lets it pass, so a node can move into a
    /// gap but a gap can't be chosen first.
    /// </summary>
    public static bool CanSetAsSrcBlock(QZ_NerraBlockInstance block) => block.StayingNode is { } node && node.CanMove() && block.CanAllStatuesSwitch();

    public void SetSrcBlock(QZ_NerraBlockInstance block)
    {
        // The effect needs the previous cell, so it runs before _srcBlock is overwritten.
        if (Powers.GloveStatus == ExchangeGloveStatus.InUse)
            Powers.ShowExchangeGloveEffect(_srcBlock, block);
        _srcBlock = block;
        SetSelectBox(block.SceneBlock.Object.WorldPosition, block.StayingNode?.IsItemNode() ?? false);
    }

    public void ResetSwitch()
    {
        // Must come before _srcBlock is cleared, since hiding the effect takes that cell.
        if (Powers.GloveStatus != ExchangeGloveStatus.Idle)
            Powers.HideExchangeGloveEffect(_srcBlock);
        _srcBlock = null;
        ResetSelectBox();
    }

    public void SetSelectBox(Vector3 position, bool isItem)
    {
        // Holds a moment, not a length: a duration of 3 set at 10 ends once Time.Now passes 13. It
        // is set even without a SelectBox, so the choice still runs out.
        _selectBoxTime = Time.Now + (isItem ? Config.SelectBoxDurationForItem : Config.SelectBoxDuration);
        _isSelectBoxOutOfSreen = false;
        if (SelectBox == null)
            return;
        SelectBox.WorldPosition = position;
        SelectBox.Active = false;
        SelectBox.Active = true;
    }

    public void ResetSelectBox() => HideSelectBox();

    public void HideSelectBox()
    {
        (_selectBoxTime, _isSelectBoxOutOfSreen) = (0, true);
        if (SelectBox != null)
            (SelectBox.Position, SelectBox.Active) = (OUT_OF_SCREEN_POSTION, false);
    }

    // The second one

    public static bool CanSetAsDstBlock(QZ_NerraBlockInstance block) =>
        (block.StayingNode == null || block.StayingNode.CanMove()) && block.CanAllStatuesSwitch();

    /// <param name="setAsSrcIfFail">A cell too far away becomes the first one.</param>
    public SwitchResult HandleSwitchDstBlock(QZ_NerraBlockInstance block, bool setAsSrcIfFail)
    {
        var result = SwitchDstBlockWithSrc(block);
        // The bounce reads _srcBlock, so it has to play before ResetSwitch clears it.
        if (result == SwitchResult.INVALID_TARGET)
            PlayCannotSwitchBounceAnimation(block);
        // If the far cell can't be a first cell either, HandleSetSrcBlock changes nothing and the
        // earlier choice stays.
        if (result == SwitchResult.NOT_SWITCH_NEIGHBOUR && setAsSrcIfFail)
            HandleSetSrcBlock(block, false);
        else
            ResetSwitch();
        return result;
    }

    public SwitchResult SwitchDstBlockWithSrc(QZ_NerraBlockInstance dstBlock)
    {
        const float gloveReaches = 0.5f;
        if (_srcBlock is not { } src || !CanSetAsDstBlock(dstBlock))
            return SwitchResult.INVALID_TARGET;
        var glove = Powers.GloveStatus == ExchangeGloveStatus.InUse;
        // FreeSwitch lifts the distance rule altogether; the glove adds the cells of
        // IsNeighbourBlockInExchangeGlove to the plain neighbours.
        if (!Config.FreeSwitch && !src.IsNeighbourBlock(dstBlock) && !(glove && src.IsNeighbourBlockInExchangeGlove(dstBlock)))
            return SwitchResult.NOT_SWITCH_NEIGHBOUR;
        if (!glove && !src.CanMoveInDir(dstBlock, QZ_NerraDirUtility.GetDir(src, dstBlock)))
            return SwitchResult.INVALID_TARGET;
        // An empty cell gives null, which isn't false, so it passes.
        if (src.StayingNode?.CanLock() == false || dstBlock.StayingNode?.CanLock() == false)
            return SwitchResult.INVALID;

        var pair = _gameSwitchPairNodes.Get();
        // Locked only after the last refusal, so that no return above leaves a cell locked.
        LockBlock(src);
        LockBlock(dstBlock);
        pair.InitPairNodes(src, dstBlock, glove);
        QZ_GameNerraEffect.PlaySwapEffect(src.SceneBlock, dstBlock.SceneBlock);
        if (!glove)
        {
            pair.DoSwitch();
            return SwitchResult.SWITCH;
        }
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.ExchangeHand);
        QZ_GameNerraEffect.PlayUsingExchangeGloveEffect(src.StayingNode!.SceneNode!, 1, 1);
        // OnChange keeps ClickPower from laying the glove down during the 0.5 wait before
        // DoSwitch.
        Powers.GloveStatus = ExchangeGloveStatus.OnChange;
        EngineTimer.Start(this, gloveReaches, pair.DoSwitch);
        return SwitchResult.SWITCH;
    }

    /// <summary>The cell to which the chosen node was dragged, or none.</summary>
    public QZ_NerraBlockInstance? GetDragToBlock(Vector2 position)
    {
        var way = position - _pointDownPosition;
        return IsDragEnoughDistance(way.X, way.Y)
            ? _srcBlock?.GetCoordNeighbour(QZ_NerraDirUtility.GetDir(new Vector3(_pointDownPosition, 0), new Vector3(position, 0))) : null;
    }

    /// <summary>
    /// Either axis is enough, but the way must exceed the limit: with both limits at 20, a way of
    /// (25, 3) counts and (20, 20) doesn't.
    /// </summary>
    public static bool IsDragEnoughDistance(float x, float y) => MathF.Abs(x) > Config.DragXMinDistance || MathF.Abs(y) > Config.DragYMinDistance;

    public bool HandleDoubleClickBlock(QZ_NerraBlockInstance block)
    {
        if (block != _srcBlock || !DoubleClickSrcBlock())
            return false;
        ResetSwitch();
        return true;
    }

    /// <summary>Fires a node that a double tap sets off. A plain tile becomes a colour ball.</summary>
    public bool DoubleClickSrcBlock()
    {
        if (_srcBlock is not { StayingNode: { } node } src)
            return false;
        if (!node.CanDoubleClickPop())
        {
            if (node.Type == NodeType.Normal)
            {
                // The caller still gets false after this change, although ResetSwitch has dropped
                // the choice by then.
                src.ExecuteKey(new QZ_NodeKey(NodeType.All, node.Value), false);
                ResetSwitch();
            }
            return false;
        }
        if (Powers.GloveStatus != ExchangeGloveStatus.Idle)
            return false;
        var group = new QZ_NerraPopGroupClickDrumo(node, src);
        // A group that can't pop costs no move, yet the method returns true and
        // HandleDoubleClickBlock drops the choice.
        if (group.CanPop())
        {
            MarloEventManager.Instance.Raise(new GameClickDrumoEvent(src.Index, src.Index));
            Scene.PlayerClicked = QZ_NerraSceneInstance.PlayerClickType.Puzzle;
            QZ_NerraGameMain.Instance.AddMoveStep(1);
            group.Pop();
        }
        return true;
    }

    // The frame goes after a while, and when its node moves.
    protected override void HandleFrame()
    {
        if (!_isWorking || _isSelectBoxOutOfSreen)
            return;
        // Time runs out only while the glove is idle; a glove in use keeps the choice open.
        var isOver = Powers.GloveStatus == ExchangeGloveStatus.Idle && Time.Now > _selectBoxTime;
        // A node that left its idle state ends the choice; an emptied cell gives null and doesn't
        // trip that test.
        if (isOver || _srcBlock == null || _srcBlock.StayingNode?.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle) == false)
            ResetSwitch();
    }

    private void PlayCannotSwitchBounceAnimation(QZ_NerraBlockInstance targetBlock)
    {
        if (_srcBlock is not { StayingNode: { } node } src || !src.IsNeighbourBlockInExchangeGlove(targetBlock))
            return;
        var dir = QZ_NerraDirUtility.GetDir(src, targetBlock);
        node.SceneNode?.PlayCannotSwitchBounceAnimation(dir);
        // A barred direction moves the layers too: those of the first cell for Down and Left,
        // those of the target otherwise. A way to the right, say, moves the target's layers.
        if (!src.CanMoveInDir(targetBlock, dir))
            foreach (var layer in (dir is QZ_NerraScene.PuzzleDir.Down or QZ_NerraScene.PuzzleDir.Left ? src : targetBlock).PuzzleStatuses)
                (layer as QZ_NerraState)?.SceneState?.PlayCannotSwitchBounceAnimation((int)dir);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.ElementToWall);
    }

    private static void LockBlock(QZ_NerraBlockInstance block)
    {
        // A node without a view isn't locked itself; the cell is locked in either case, empty or
        // not.
        if (block.StayingNode is { SceneNode: { } view } node)
        {
            ResetGameNodeTransform(view, block);
            node.Lock();
        }
        block.Lock(true);
    }

    /// <summary>A motion that the swap cuts off leaves the view anywhere.</summary>
    private static void ResetGameNodeTransform(QZ_GameNerraNode view, QZ_NerraBlockInstance block)
    {
        if (QZ_GameMain.QZ_GameNerraScene!.AniSeqManager.KillSeqInSwitch(view) == 0)
            return;
        QZ_RectTransformPivotUtility.ResetPivotForTween(view.PresentationObj);
        (view.Object.Scale, view.Object.Rotation, view.Object.WorldPosition) = (Vector3.One, Vector3.Zero, block.SceneBlock.Object.WorldPosition);
        if (view.ImageForAni != null)
            view.ImageForAni.Object.Rotation = Vector3.Zero;
    }
}
