/*
 * Carries one swap from the first motion to its outcome, and is reusable afterwards. InitPairNodes
 * must set the two cells before DoSwitch, which moves only the views; when the last motion ends,
 * CheckPop exchanges the nodes in the cells and looks for groups to pop. If there are none and the
 * swap is not free, the exchange is undone and the views travel back, ending in DoAfterSwitchFail.
 * The count of running motions joins the two animations at both ends and decides when isUsed is
 * cleared.
 */
using TamselFramework;
using static QZ_NerraSwitchHelper;

/// <summary>Two nodes that trade places. They slide back when nothing comes of it.</summary>
public sealed class QZ_GameSwitchPairNodes : ISimplePoolItem
{
    private QZ_NerraBlockInstance _srcBlock = null!;
    private QZ_NerraBlockInstance _dstBlock = null!;
    private bool _isUsingGlove;

    /// <summary>They stay swapped also when nothing pops.</summary>
    private bool _isFreeSwitch;

    /// <summary>The motions that are still under way.</summary>
    private int _switchAniCount;

    public bool isUsed { get; set; }

    private static QZ_SwitchConfiguration Config => QZ_SwitchConfiguration.Instance;

    private static QZ_NerraSceneInstance Scene => QZ_NerraGameMain.QZ_NerraScene;

    public void InitPairNodes(QZ_NerraBlockInstance src, QZ_NerraBlockInstance dst, bool isUsingGlove) =>
        (_srcBlock, _dstBlock, _isUsingGlove, _switchAniCount) = (src, dst, isUsingGlove, 0);

    /// <summary>
    /// Either cell may be empty; then there is no node to lift and its side of the animation calls
    /// back at once.
    /// </summary>
    public void DoSwitch()
    {
        var (src, dst) = (_srcBlock.StayingNode, _dstBlock.StayingNode);
        var way = _dstBlock.SceneBlock.Object.WorldPosition - _srcBlock.SceneBlock.Object.WorldPosition;
        var (srcWay, dstWay) = (way, -way);
        var isReversed = false;
        if (!_isUsingGlove && src != null && dst != null && src.IsItemNode() && dst.IsItemNode())
        {
            // True when only the target's kind would fly onto the other, as with an Area3 dragged
            // onto a Cross. The dragged node still does the flying; the flag only puts the staying
            // one on top.
            isReversed = !IsOneGoSwitch(src, dst) && IsOneGoSwitch(dst, src);
            if (isReversed || IsOneGoSwitch(src, dst))
                dstWay = Vector3.Zero;
            else
                (srcWay, dstWay) = IsLineArea(src, dst) ? (way / 1.3f, -way / 1.3f) : (way / 2, -way / 2);
        }

        // What is lifted last lies on top.
        Lift(isReversed ? src : dst);
        Lift(isReversed ? dst : src);
        if (!_isUsingGlove && src is QZ_NerraItemNodeAll first && dst is QZ_NerraItemNodeAll second)
        {
            // One shared animation stands for both nodes, so CheckPop is called once and must get
            // to zero on that call.
            _switchAniCount = 1;
            first.ChangeToPopingState();
            second.ChangeToPopingState();
            first.SceneNode!.PresentationObj.Active = second.SceneNode!.PresentationObj.Active = false;
            QZ_GameNerraEffect.PlayItemALLALLSwitchAnimation(_srcBlock, _dstBlock, CheckPop);
            QZ_GameNerraEffect.PlayItemAllAllPopEffect(second.SceneNode.Object);
            return;
        }
        // Set before the motions start, because a side without a view calls back from within
        // PlayPair.
        _switchAniCount = 2;
        if (src != null && dst != null && IsLineArea(src, dst))
            QZ_GameNerraEffect.PlayLineBomEffect(_srcBlock, _dstBlock);
        PlayPair(srcWay, dstWay, CheckPop);
    }

    /// <summary>One of them flies onto the other, which stays.</summary>
    private static bool IsOneGoSwitch(QZ_NerraNodeInstance a, QZ_NerraNodeInstance b) =>
        a.Type == NodeType.All && b.Type != NodeType.All
        || a.Type == NodeType.Area3 && b.Type == NodeType.Area3
        || a.Type == NodeType.Cross
        || IsRocket(a) && IsRocket(b);

    /// <summary>
    /// True in either order, unlike IsOneGoSwitch, whose answer can depend on which node comes
    /// first.
    /// </summary>
    private static bool IsLineArea(QZ_NerraNodeInstance a, QZ_NerraNodeInstance b) =>
        a.Type == NodeType.Area3 && IsRocket(b) || b.Type == NodeType.Area3 && IsRocket(a);

    private static bool IsRocket(QZ_NerraNodeInstance node) => NodeTypeHelper.NodeTypeEqual(node.Type, NodeType.HV1);

    private static void Lift(QZ_NerraNodeInstance? node) => node?.SceneNode?.Object.SetParent(QZ_GameMain.QZ_GameNerraScene!.GetGridLayer("NodeUpperLayer"));

    /// <summary>Both have arrived: pops what fits now.</summary>
    private void CheckPop()
    {
        _isFreeSwitch = Config.FreeSwitch || Scene.PuzzleItemMag.GloveStatus != ExchangeGloveStatus.Idle;
        // The two motions have durations of their own; the first to end only lowers the count, and
        // the second does the work.
        if (--_switchAniCount > 0)
            return;
        // So far only the views have moved. The cells must hold each other's nodes before groups
        // are searched.
        SwitchRelation(_srcBlock, _dstBlock);
        Unlock();

        // A colour ball and another item go off from where they stood.
        var (src, dst) = (_srcBlock.StayingNode, _dstBlock.StayingNode);
        // False only without the glove, when both are items and at least one is of type All. All
        // with Cross is thus put back, while All with a plain tile stays swapped.
        var isSwapped = _isUsingGlove || src?.IsItemNode() != true || dst?.IsItemNode() != true || src.Type != NodeType.All && dst.Type != NodeType.All;
        if (!isSwapped)
            SwitchRelation(_srcBlock, _dstBlock);

        // A missing list counts as empty, and groups that can't pop are dropped, so the count
        // below alone decides whether the swap succeeds.
        var groups = (_isUsingGlove
            ? QZ_NerraPopGroupFactory.GetPopGroupForFreeSwitchPair(_srcBlock, _dstBlock)
            : QZ_NerraPopGroupFactory.GetPopGroupForSwitchPair(_srcBlock, _dstBlock))?.FindAll(static group => group.CanPop()) ?? [];
        if (groups.Count > 0)
            Pop(groups, isSwapped);
        else if (_isFreeSwitch)
        {
            // The nodes stay where they are now, so a hint found on the earlier layout is
            // discarded.
            Scene.ResetIndicates();
            _srcBlock.StayingNode?.DoIdle();
            _dstBlock.StayingNode?.DoIdle();
        }
        else
        {
            // Unlock has just opened both cells, but the nodes still have to travel back. A locked
            // cell lets no falling node in meanwhile.
            LockAgain(_srcBlock);
            LockAgain(_dstBlock);
            DoSwitchNodesFail();
        }
        // After a failed swap the count is normally 2 again, which keeps the pair in use until the
        // way back is done.
        ResetState();

        if (_isUsingGlove)
            MarloEventManager.Instance.Raise(new QZ_LevelInspectorEventDefine.UseExchangeGloveDoneEvent());
        _srcBlock.StayingNode?.CheckDropOutFromSubLevel(_srcBlock);
        _dstBlock.StayingNode?.CheckDropOutFromSubLevel(_dstBlock);
        // Comes last, since the glove flag is read up to here. The way back needs neither flag.
        ResetFreeSwitch();
    }

    private void Pop(List<QZ_NerraPopGroup> groups, bool isSwapped)
    {
        // Listeners see the board as it was before the move.
        if (isSwapped)
            SwitchRelation(_srcBlock, _dstBlock);
        MarloEventManager.Instance.Raise(new GameClickDrumoEvent(_srcBlock.Index, _dstBlock.Index));
        if (isSwapped)
            SwitchRelation(_srcBlock, _dstBlock);

        groups.ForEach(static group => group.Pop());
        RestUnlocked(_srcBlock);
        RestUnlocked(_dstBlock);
        // Set after the event above: a running Puzzling state reacts to that event by ending its
        // turn, and this mark then opens the new one.
        Scene.PlayerClicked = QZ_NerraSceneInstance.PlayerClickType.Puzzle;
        // Only a successful swap without the glove is counted as a move; a failed or free one
        // without a pop never gets here.
        if (!_isUsingGlove)
            QZ_NerraGameMain.Instance.AddMoveStep(1);
    }

    private void DoSwitchNodesFail()
    {
        // The cells get their own nodes back first, while the views still stand in the other cell.
        // That is why the source's view now moves by -way and the target's by way.
        SwitchRelation(_srcBlock, _dstBlock);
        Lift(_dstBlock.StayingNode);
        Lift(_srcBlock.StayingNode);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.ElementNoMatch);
        _switchAniCount = 2;
        var way = _dstBlock.SceneBlock.Object.WorldPosition - _srcBlock.SceneBlock.Object.WorldPosition;
        PlayPair(-way, way, DoAfterSwitchFail);
    }

    private void DoAfterSwitchFail()
    {
        if (--_switchAniCount > 0)
            return;
        Unlock();
        _srcBlock.StayingNode?.DoIdle();
        _dstBlock.StayingNode?.DoIdle();
        ResetState();
        MarloEventManager.Instance.Raise(GameSwitchFailEvent.Event);
    }

    /// <summary>Frees the pair for the next swap, once nothing moves.</summary>
    private void ResetState()
    {
        // Called from both ends of a swap; a count above zero means that motions still need the
        // two cells.
        if (_switchAniCount == 0)
            isUsed = false;
    }

    private void ResetFreeSwitch() => _isFreeSwitch = _isUsingGlove = false;

    private void Unlock()
    {
        foreach (var block in (QZ_NerraBlockInstance[])[_srcBlock, _dstBlock])
        {
            block.StayingNode?.UnLock();
            block.Lock(false);
        }
    }

    private static void LockAgain(QZ_NerraBlockInstance block)
    {
        if (block.StayingNode is { } node && node.CanLock())
        {
            node.SceneNode?.SetRow();
            node.Lock();
        }
        // Locked even when it is empty or its node can't be locked, so that the cell itself stays
        // closed.
        block.Lock(true);
    }

    private static void RestUnlocked(QZ_NerraBlockInstance block)
    {
        // Nodes that popping has already put into another state are left alone; only those still
        // Unlocked go to rest.
        if (block.StayingNode is { } node && node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Unlocked))
            node.DoIdle();
    }

    private void PlayPair(Vector3 srcWay, Vector3 dstWay, Callback callback)
    {
        PlaySwitchAnimation(_srcBlock, srcWay, Config.SwitchGoAniDuration, Config.SwitchScaleSrc, Config.SpeedCurveSrc, callback);
        PlaySwitchAnimation(_dstBlock, dstWay, Config.SwitchBackAniDuration, Config.SwitchScaleDst, Config.SpeedCurveDst, callback);
    }

    private static void PlaySwitchAnimation(QZ_NerraBlockInstance block, Vector3 dis, float duration, float scale, Curve curve, Callback callback)
    {
        // Without a view there is nothing to animate, but the callback must still run, or the
        // count would never reach zero and the pair would stay locked.
        if (block.StayingNode?.SceneNode?.Object is not { } view)
        {
            callback();
            return;
        }
        // The scale at the start is kept as the one to return to: with a factor of 1.2 the view
        // grows to 1.2 times its size in the first half and is back at the end. Depth is not
        // scaled.
        var full = view.Scale;
        Host.Current.Tweens.Sequence()
            .Insert(0, view.MoveBy(dis, duration).Ease(curve))
            .Insert(0, view.ScaleTo(full * new Vector3(scale, scale, 1), duration / 2))
            .Insert(duration / 2, view.ScaleTo(full, duration / 2))
            .LinkTo(view)
            .OnComplete(() => callback());
    }
}
