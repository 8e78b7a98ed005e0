using TamselFramework;
using static QZ_LevelInspectorEventDefine;

/// <summary>
/// Lies behind the board and everything else: a touch that comes this far went beside the board. It also knows the places of
/// the display to which things fly.
/// </summary>
public sealed class QZ_LevelInspectorManager : RuntimeSingleton<QZ_LevelInspectorManager>, IPointerDown
{
    /// <summary>The icons of the targets, in their order. The display's target list fills it.</summary>
    public List<SceneObject> LevelTargetsPos { get; } = [];

    public required SceneObject StepLeftText { get; init; }

    /// <summary>The flight of the coins for left over moves.</summary>
    public required SceneObject LastBonusCoinStartPos { get; init; }
    public required SceneObject LastBonusCoinEndPos { get; init; }

    /// <summary>The buttons of the powers, and the places to which they return.</summary>
    public required List<SceneObject> ItemButtonList { get; init; }
    public required List<SceneObject> ItemButtonAnchors { get; init; }

    /// <summary>Takes the button of the armed power.</summary>
    public required SceneObject HighlightNode { get; init; }

    /// <summary>While it is on, nothing of the board can be touched.</summary>
    public required SceneObject clickMask { get; init; }

    /// <summary>The picture of extra moves, with the trail of its flight and the burst at its end.</summary>
    public required Image ImgPlusStepItem { get; init; }
    public required SceneObject FX_Move { get; init; }
    public required SceneObject FX_MoveHit { get; init; }

    public void UpdateClickMask(bool bOn) => clickMask.Active = bOn;

    /// <param name="type">None when the player has none of that power left.</param>
    public void OnPowerClick(EPowerType type) => MarloEventManager.Instance.Raise(new ClickPowerEvent(type));

    public void HandlePointerDown(PointerEvent e)
    {
        if (!clickMask.ActiveInTree)
            MarloEventManager.Instance.Raise(new ClickInvalidAreaEvent());
    }

    /// <summary>Extra moves pop up and fly to the counter. The callback runs when they arrive.</summary>
    public void PlayPlusStepEffect(Callback? onFinish)
    {
        const float fliesAt = 1.2f, flight = 0.8f, effectsStay = 1;
        var icon = ImgPlusStepItem.Object;
        var home = icon.WorldPosition;
        Host.Current.Tweens.Sequence()
            .Append(icon.ScaleTo(1.024f, 0.32f))
            .Append(icon.ScaleTo(0.99f, 0.08f))
            .Append(icon.ScaleTo(0.97f, 0.06f))
            .Append(icon.ScaleTo(1, 0.14f))
            .Insert(fliesAt, icon.ScaleTo(0, flight))
            .Insert(fliesAt, icon.MoveTo(StepLeftText.WorldPosition, flight).Ease(QZ_TimeConfiguration.Instance.DailyRewardCollectCurve)
                .OnStart(() => FX_Move.Active = true)
                .OnComplete(() =>
                {
                    FX_MoveHit.Active = true;
                    icon.WorldPosition = home;
                    onFinish?.Invoke();
                    EngineTimer.Start(this, effectsStay, () => FX_Move.Active = FX_MoveHit.Active = false);
                }));
    }
}
