/*
 * Checks each touch against the game state and the tutorial, finds its cell, and hands it either
 * to the armed power or to Tap, which builds a pop group and pops it. Button events arm or lay
 * down a power in _powerType, and OnPowerUseDone is the shared way back to plain taps.
 * HandleStarted subscribes to the bus, whose end, stop and restart events switch touches off and
 * on through _isWorking.
 */
using Quarvel.UI;
using TamselFramework;
using static QZ_LevelInspectorEventDefine;

/// <summary>Turns a touch on the board into a tap on a cell, which pops, uses a power, or is refused.</summary>
public sealed partial class QZ_NerraSwitchNodeManager : VZ_BehaviourEx, IPointerDown
{
    /// <summary>
    /// Holds back touches and the frame's time limit, but not the power buttons, which ask
    /// CanPlayerClick instead.
    /// </summary>
    private bool _isWorking = true;
    private EPowerType _powerType = EPowerType.None;

    /// <summary>None as long as a tap pops tiles.</summary>
    public EPowerType ArmedPower => _powerType;

    private static QZ_NerraSceneInstance Scene => QZ_NerraGameMain.QZ_NerraScene;

    private static QZ_NerraPowerManager Powers => Scene.PuzzleItemMag;

    protected override void HandleStarted()
    {
        var bus = MarloEventManager.Instance;
        bus.AddListener<ClickPowerEvent>(ClickPower);
        bus.AddListener<ClickInvalidAreaEvent>(ClickInvalid);
        bus.AddListener<GameEndEvent>(OnGameEnd);
        bus.AddListener<GameStopEvent>(OnGameStop);
        bus.AddListener<GameRestartEvent>(OnGameStart);
        bus.AddListener<UseExchangeGloveDoneEvent>(UseExchangeGloveDone);
        HideSelectBox();
    }

    /// <summary>
    /// Mirrors HandleStarted: a listener added there has to be removed here, or the bus would go on
    /// calling a destroyed object.
    /// </summary>
    protected override void HandleDestroyed()
    {
        _isWorking = false;
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<ClickPowerEvent>(ClickPower);
        bus.RemoveListener<ClickInvalidAreaEvent>(ClickInvalid);
        bus.RemoveListener<GameEndEvent>(OnGameEnd);
        bus.RemoveListener<GameStopEvent>(OnGameStop);
        bus.RemoveListener<GameRestartEvent>(OnGameStart);
        bus.RemoveListener<UseExchangeGloveDoneEvent>(UseExchangeGloveDone);
    }

    // Taps

    public void HandlePointerDown(PointerEvent e)
    {
        if (!_isWorking || Scene is not { FSM: not null } scene)
            return;
        _pointDownPosition = e.Position;
        scene.ResetIndicates();
        var view = QZ_NerraSwitchHelper.TransformPointToGameBlock(e.Position, out _);
        var cell = view?.BlockInstance;
        if (cell is { StayingNode: not null } && !TutorialBlackBoard.IsBlockCanClick(cell))
            return;
        // Without this, a stray touch during a tutorial would reach UsePower, which lays the armed
        // power down when no cell was hit.
        if (TutorialManager.IsTutorialRunning() && (cell == null || !cell.IsActiveSceneBlock() || !QZ_NerraGameMain.CanPlayerClick))
            return;

        // The copy is needed because UsePower can set _powerType back to None. Only the glove goes
        // on to the tap checks below.
        if (_powerType is not EPowerType.None and var power)
        {
            UsePower(view);
            if (power != EPowerType.ExchangeGlove)
                return;
        }
        if (cell == null || !QZ_NerraGameMain.CanPlayerClick)
            ResetSwitch();
        else if (cell.StayingNode is { } node && scene.IsInIdle() && node.CanAllPopableSwitch() && cell.CanAllStatuesSwitch())
            Tap(cell, node);
    }

    private void Tap(QZ_NerraBlockInstance cell, QZ_NerraNodeInstance node)
    {
        // No group, for a node that is neither item nor normal, is refused like one that can't
        // pop, and neither costs a move.
        if (ChooseGroup(cell, node) is { } group && group.CanPop())
        {
            Scene.PlayerClicked = QZ_NerraSceneInstance.PlayerClickType.Puzzle;
            // Counted before TryShowStepGift, which asks about the step count.
            QZ_NerraGameMain.Instance.AddMoveStep(1);
            TryShowStepGift(cell);
            group.Pop();
            return;
        }
        VZ_GameSoundManager.Instance?.PlaySFX("Cube_Invalid");
        if (node.IsNormalNode())
            node.SceneNode?.Shake();
    }

    private static QZ_NerraPopGroup? ChooseGroup(QZ_NerraBlockInstance cell, QZ_NerraNodeInstance node) =>
        node.IsItemNode() ? TappedItem.ChooseGroup(cell, node)
        : node.IsNormalNode() ? new QZ_NerraPopGroupClickDrumo(node, cell) : null;

    /// <summary>Offers the gift when the player has spent the moves for it.</summary>
    private static void TryShowStepGift(QZ_NerraBlockInstance cell)
    {
        if (QZ_NerraGameMain.Instance.CheckMoveStep(QZ_NerraHUD.PackageStep))
            MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnLastStepMoveGiftShow(cell.SceneBlock.Object.WorldPosition));
    }

    // Powers

    /// <summary>Uses the armed power on a cell. One that can't be used there stays armed.</summary>
    public void UsePower(QZ_GameNerraBlock? gameBlock)
    {
        // The order matters: the power is tried only on an active cell while clicks are allowed.
        // Any other touch lays it down untried.
        if (gameBlock == null || !gameBlock.BlockInstance.IsActiveSceneBlock() || !QZ_NerraGameMain.CanPlayerClick
            || Powers.TryUsePuzzleItem(_powerType, gameBlock.BlockInstance))
            OnPowerUseDone();
    }

    public void OnPowerUseDone()
    {
        var power = _powerType;
        if (Powers.GloveStatus != ExchangeGloveStatus.Idle)
            Powers.HideExchangeGloveEffect(_srcBlock);
        // Raised while _powerType is still set, so a listener that reads ArmedPower finds the
        // power that is ending.
        MarloEventManager.Instance.Raise(new UsePowerDoneEvent(power));
        _powerType = EPowerType.None;
        Powers.RemoveMaskEffect();
        Powers.GloveStatus = ExchangeGloveStatus.Idle;
        MarloEventManager.Instance.Raise<GameTutorialEvent>(GameTutorialUserPowerDoneEvent.Event);
    }

    /// <summary>Lays down an armed power.</summary>
    public void ForceStopPowerUse()
    {
        // Without this test each touch beside the board would announce the end of a power even
        // when none was armed.
        if (_powerType != EPowerType.None)
            OnPowerUseDone();
    }

    /// <summary>Arms a power, or lays the armed one down, whichever button was pressed.</summary>
    private void ClickPower(ClickPowerEvent e)
    {
        if (!QZ_NerraGameMain.CanPlayerClick)
            return;
        // A press while a power is armed only lays that one down; arming another takes a second
        // press. A glove in OnChange ignores the press.
        if (_powerType == EPowerType.None)
        {
            if (e.PowerType == EPowerType.None)
                return;
            if (Powers.TryPreparePower(Scene.CurrentBoard, e.PowerType))
                _powerType = e.PowerType;
            ResetSwitch();
        }
        else if (_powerType != EPowerType.ExchangeGlove || Powers.GloveStatus != ExchangeGloveStatus.OnChange)
            OnPowerUseDone();
    }

    private void ClickInvalid(ClickInvalidAreaEvent e) => ForceStopPowerUse();

    private void UseExchangeGloveDone(UseExchangeGloveDoneEvent e)
    {
        // With the status already Idle, OnPowerUseDone doesn't hide the glove effect.
        Powers.GloveStatus = ExchangeGloveStatus.Idle;
        Powers.DoUseExchangeGlove();
        OnPowerUseDone();
    }

    private void OnGameEnd(GameEndEvent e) => _isWorking = false;

    private void OnGameStop(GameStopEvent e) => _isWorking = false;

    private void OnGameStart(GameRestartEvent e) => _isWorking = true;
}
