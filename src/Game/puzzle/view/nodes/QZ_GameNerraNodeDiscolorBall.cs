/*
 * Runs two separate colour displays on one tile. The real change starts in OnColorChange, waits on
 * a timer, then ChangeColor fades the old picture out and the new one in, and at the end asks the
 * model to check for a pop. The star is only show: Reset starts a routine that keeps drawing a
 * next colour until none can be drawn, the node is gone or the routines are stopped. Leaving the
 * cell or unloading cancels a change that still waits.
 */
using System.Collections;
using TamselFramework;

/// <summary>A tile that changes its colour. Its star plays through the colours that may come.</summary>
public sealed class QZ_GameNerraNodeDiscolorBall : QZ_GameNerraNode
{
    /// <summary>
    /// Indexed by colour, so only the values 0 to 5 have an effect.
    /// </summary>
    private static readonly string[] EFFECT_NAMES = [.. Enumerable.Range(0, 6).Select(value => "FX_DiscolorBall_" + (NodeValue)value)];

    /// <summary>By colour.</summary>
    public IReadOnlyList<Sprite?> ShowImages = [];
    public IReadOnlyList<Color> StarColor = [];

    public float EffectTime = 1;
    public float ChangeColorDelay = 1;
    public float ChangeColorDuration = 0.3f;

    /// <summary>How long the star takes to change, and how long it then stays.</summary>
    public float ChangeDuration = 0.4f;
    public float StayDuration = 1;

    /// <summary>Shows the old colour during a change.</summary>
    public required Image oldImage;

    public required SceneObject Star;
    public required Image StarImage;

    /// <summary>Everything but the star.</summary>
    public required CanvasGroup NodePart;

    public required Animator NodeAnimator;

    private readonly List<QZ_NodeInitProp> _notAccept = [];
    /// <summary>
    /// Holds only the delay before a change. The timer for the fade is not kept and checks the node
    /// instead.
    /// </summary>
    private int mChangeColorTimer = LogicTimerWorker.INVALID_TIMER_INDEX;
    private NodeValue _starColor = NodeValue.None;

    public override void Reset()
    {
        base.Reset();
        ReSetColor();
        Star.Active = true;
        NodePart.Alpha = 1;
        NodeAnimator.ResetTrigger("Change");
        _starColor = (NodeValue)ColorIndex();
        StarImage.Color = StarColor[(int)_starColor];
        // The base reset has stopped all routines, so just one star loop runs after this.
        StartRoutine(crUpdateStarColor());
    }

    /// <summary>The model has taken a new colour.</summary>
    public void OnColorChange(NodeValue newColor, NodeValue oldColor)
    {
        NodeAnimator.SetTrigger("Change");
        var effect = QZ_GameNerraEffect.PlayEffect(EFFECT_NAMES[(int)newColor], Object, Object.WorldPosition, EffectTime, 1);
        effect?.Get<QZ_DiscolorBallEfcUVOffsetReset>()?.DoReset();
        oldImage.Sprite = ShowImages[(int)oldColor];
        mChangeColorTimer = LogicTimer.Instance.StartTimer(ChangeColorDelay, ChangeColor);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.ColorChange);
    }

    public override void OnDropOutStart(Callback finish)
    {
        // A change still waiting would otherwise swap the picture while the tile leaves.
        StopColorChange();
        base.OnDropOutStart(finish);
    }

    public override void Unload()
    {
        // Must precede the base, which may hand the view back to its pool. ChangeColor checks only
        // that some node is bound, so a late timer could act on the next one.
        StopColorChange();
        base.Unload();
    }

    /// <summary>Only the star flies; the ball shrinks away.</summary>
    public override void PlayNodeDropOutAnimation(Vector3 targetPosition)
    {
        // Kept for the report at the end of the flight, when the view may no longer hold this
        // node.
        var node = NodeInstance!;
        var config = QZ_SwitchConfiguration.Instance;
        // A copy with the star's present sprite and colour, so the flight does not depend on the
        // star, which is hidden below.
        var flying = new SceneObject("FlyingStar")
        {
            Size = Star.Size,
            Components = { new Image { Sprite = StarImage.Sprite, Color = StarImage.Color, TakesPointer = false } },
        };
        flying.SetParent(Star.Parent, keepWorld: false);
        flying.WorldPosition = Star.WorldPosition;
        _presentationObj.ScaleTo(config.EliminateEndScale, config.EliminateTime).Ease(config.EliminateScaleCurve);
        NodePart.FadeTo(0, config.EliminateTime);
        Star.Active = false;
        StopAllRoutines();

        QZ_DroppingConfiguration.Instance.GetNodeDropDelay(node.Type, out var delay);
        MarloFramework.EngineTimer.StartTimer(delay, true, () => QZ_GameNerraEffect.PlayNodeDropOutAnimation(targetPosition, flying, () =>
        {
            flying.Destroy();
            WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.Match3Counter, PlayCollectFX);
            node.DoDropOutDone(false);
        }));
    }

    private void StopColorChange()
    {
        // Clearing the handle afterwards lets Unload call this again after OnDropOutStart without
        // stopping anything twice.
        if (mChangeColorTimer != LogicTimerWorker.INVALID_TIMER_INDEX)
            LogicTimer.Instance.StopTimer(mChangeColorTimer);
        mChangeColorTimer = LogicTimerWorker.INVALID_TIMER_INDEX;
    }

    private void ReSetColor()
    {
        mChangeColorTimer = LogicTimerWorker.INVALID_TIMER_INDEX;
        ImageForAni!.Sprite = ShowImages[ColorIndex()];
        ImageForAni.Color = Color.White;
        oldImage.Color = Color.Clear;
    }

    private void ChangeColor()
    {
        mChangeColorTimer = LogicTimerWorker.INVALID_TIMER_INDEX;
        if (NodeInstance is not { } node)
            return;
        oldImage.Color = Color.White;
        ImageForAni!.Color = Color.Clear;
        // The colour is read from the model now, not remembered from OnColorChange, so a value
        // that changed during the delay shows as it stands.
        ImageForAni.Sprite = ShowImages[ColorIndex()];
        oldImage.FadeTo(0, ChangeColorDuration);
        ImageForAni.FadeTo(1, ChangeColorDuration);
        // The pop check waits until the new colour is fully visible, and is dropped if the view
        // has another node by then.
        LogicTimer.Instance.StartTimer(ChangeColorDuration, () =>
        {
            if (NodeInstance == node)
                node.CheckPop();
        });
    }

    private IEnumerator crUpdateStarColor()
    {
        while (true)
        {
            // With the default times a new colour is drawn every 1.4 seconds: 1 of rest and 0.4 of
            // change.
            yield return Wait.Seconds(StayDuration);
            if (NodeInstance == null || DrawStarColor() is not (not NodeValue.None and var next))
                yield break;
            _starColor = next;
            StarImage.ColorTo(StarColor[(int)next], ChangeDuration);
            yield return Wait.Seconds(ChangeDuration);
        }
    }

    /// <summary>By the weights of the start colours, but unseeded: what is only shown may not change what falls.</summary>
    private NodeValue DrawStarColor()
    {
        var colours = NodeInstance!.ParentBoard.InitProp.List;
        _notAccept.Clear();
        // Leaves out the colour the star shows now, so that the next one differs.
        _notAccept.Add(new QZ_NodeInitProp(NodeType.Normal, _starColor));
        var total = 0f;
        foreach (var entry in colours)
            if (!_notAccept.Contains(entry.Prop))
                total += entry.ForceWeight;
        // The total covers only the entries allowed, so their weights need not add up to any fixed
        // sum.
        var draw = Host.Current.Random.Range(0, total);
        // Each weight is taken off the draw until it reaches zero or less. With weights 2 and 3
        // and a draw of 3.5, the first leaves 1.5 and the second goes below zero, so the second
        // wins. The test for a positive weight keeps a draw of 0 from picking an entry of weight
        // 0.
        foreach (var entry in colours)
            if (!_notAccept.Contains(entry.Prop) && entry.ForceWeight > 0 && (draw -= entry.ForceWeight) <= 0)
                return entry.Prop.Value;
        // Reached when no other colour has weight; the star loop then ends and the star keeps its
        // colour.
        return NodeValue.None;
    }
}
