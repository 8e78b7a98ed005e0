/*
 * Carries a power from its button to its effect. TryPreparePower marks the board and lifts the
 * button, TryUsePuzzleItem aims at a cell, and RemoveMaskEffect, which callers must invoke
 * themselves, takes the marks down. The hammers and the colour change strike, are paid and are
 * counted in one call, and then a timer holds back the next power. The glove only aims here: its
 * swap runs elsewhere, and DoUseExchangeGlove charges for it afterwards. _triggerBlock hands the
 * aimed cell from TryUsePuzzleItem to UsePower, while _isUsingHammer and GloveStatus together
 * decide whether another power may be prepared.
 */
using Quarvel.UI;
using TamselFramework;
using static QZ_NerraPatternGroup;

/// <summary>The powers that a player uses during a level: from the pressed button to the blow on a cell.</summary>
public sealed class QZ_NerraPowerManager
{
    private const string MASK_PATH = "Prefabs/UI/PanelUsePower", MASK_PAN = "PowerMaskPan";
    private const string LIGHT_EFFECT_NAME = "FX_Hammer_02";
    private const string HAMMER_NODE_HIGHLIGHT = "FX_Plane_Glow", SUPERHAMMER_NODE_HIGHLIGHT = "FX_Plane_Glow_superhammer";
    private const float LightStays = 5;

    /// <summary>
    /// One match is enough, either on the cell itself or on the tile that stays on it; see
    /// CanUseHammer.
    /// </summary>
    private static readonly PopableElementType[] sCanUseHammer =
    [
        PopableElementType.Box, PopableElementType.Chain, PopableElementType.Cookie,
        PopableElementType.Cracker, PopableElementType.Ice, PopableElementType.Node,
        PopableElementType.Snowman, PopableElementType.Jelly, PopableElementType.WaterDrop, PopableElementType.Launcher, PopableElementType.PaintBox,
    ];

    /// <summary>
    /// Names the button that now hangs under HighlightNode, or None. It doubles as an index into
    /// the button lists, so None, being -1, must be ruled out before each use.
    /// </summary>
    private EPowerType _currentHighlightIndex = EPowerType.None;
    private SceneObject? _maskPanel;
    private SceneObject? buttonLight;
    private Routine? lightTimer;
    /// <summary>
    /// Set after an accepted blow and cleared by the timer of PlayPowerAnimation, so it outlasts
    /// the call that struck.
    /// </summary>
    private bool _isUsingHammer;

    /// <summary>The cell at which the present use aims.</summary>
    private QZ_NerraBlockInstance? _triggerBlock;

    /// <summary>
    /// This class sets it only to InUse. Whoever carries out the swap must bring it back to Idle,
    /// or TryPreparePower keeps answering false.
    /// </summary>
    public ExchangeGloveStatus GloveStatus { get; set; } = ExchangeGloveStatus.Idle;

    private static QZ_NerraGameStatistics.PuzzleInfo Turn => QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;

    // Taking up a power

    /// <summary>Shows where the power can be used; false while the last one is still at work.</summary>
    public bool TryPreparePower(QZ_NerraBoard board, EPowerType power)
    {
        if (_isUsingHammer || GloveStatus != ExchangeGloveStatus.Idle)
            return false;
        PrepareMaskEffect(board, power);
        return true;
    }

    /// <summary>The power was used or laid down.</summary>
    public void RemoveMaskEffect()
    {
        if (_maskPanel.IsAlive())
            _maskPanel.Destroy();
        _maskPanel = null;
        // Only a button that was really lifted is put back under its anchor, so a call without a
        // highlighted power passes over this step.
        if (_currentHighlightIndex != EPowerType.None && QZ_LevelInspectorManager.Instance is { } places)
            places.ItemButtonList[(int)_currentHighlightIndex].SetParent(places.ItemButtonAnchors[(int)_currentHighlightIndex]);
        _currentHighlightIndex = EPowerType.None;
        PutOutButtonLight();

        VZ_GameSoundManager.Instance?.PlaySFX("Button_Effective");
        QZ_SpliceUtility.Clear(MASK_PAN);
        MarloEventManager.Instance.Raise(new RemoveMask());
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnHidePowerMaskEvent());
    }

    private void PrepareMaskEffect(QZ_NerraBoard board, EPowerType power)
    {
        _maskPanel = Host.Current.Templates.Instantiate(MASK_PATH, QZ_GameMain.Instance!.TopLayer);
        if (TutorialManager.IsTutorialRunning())
            _maskPanel.Child(0).Image.Color = Color.Clear;
        else
        {
            _maskPanel.Get<PowerPanel>()!.Explain(power);
            // The set is complete before the first Refresh, because legal.Contains is handed over
            // as the test for every marked cell.
            HashSet<QZ_NerraBlockInstance> legal = [.. GetHammerLegalBlocks(board)];
            foreach (var cell in legal)
                QZ_SpliceUtility.Refresh(cell, MASK_PAN, legal.Contains, -1);
        }
        MarloEventManager.Instance.Raise(new AddMask());
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnShowPowerMaskEvent());
        SetItemButtonView(power);
        VZ_GameSoundManager.Instance?.PlaySFX("Button_Effective");
    }

    /// <summary>
    /// Decides only what the mask marks. Whether a blow is accepted is asked separately in
    /// CanUseHammer.
    /// </summary>
    private static IEnumerable<QZ_NerraBlockInstance> GetHammerLegalBlocks(QZ_NerraBoard board) =>
        board.Blocks.Where(static cell => cell.IsActiveSceneBlock() || cell.IsWallPaperStayingBlock());

    /// <summary>Lifts the button over everything, in a light of its own.</summary>
    private void SetItemButtonView(EPowerType power)
    {
        if (QZ_LevelInspectorManager.Instance is not { } places)
            return;
        // Noted only once the inspector is known to exist, so that RemoveMaskEffect has a lifted
        // button to return whenever the index is not None.
        _currentHighlightIndex = power;
        var button = places.ItemButtonList[(int)power];
        button.SetParent(places.HighlightNode);
        buttonLight = QZ_GameNerraEffect.PlayEffect(LIGHT_EFFECT_NAME, places.HighlightNode, button.WorldPosition, 0, 1);
        buttonLight?.SetAsFirst();
        lightTimer = EngineTimer.Start(QZ_GameMain.Instance!, LightStays, PutOutButtonLight);
    }

    /// <summary>After its time, or sooner when the button goes back.</summary>
    private void PutOutButtonLight()
    {
        // Both the timer and RemoveMaskEffect end here. Clearing the two fields makes a second
        // call do nothing, and stopping the timer keeps an old one from putting out the light of a
        // later button.
        lightTimer?.Stop();
        if (buttonLight != null)
            QZ_GameMain.UnloadObject(buttonLight);
        (buttonLight, lightTimer) = (null, null);
    }

    // Using it

    /// <summary>Uses the armed power on a cell; false when it stays armed.</summary>
    public bool TryUsePuzzleItem(EPowerType power, QZ_NerraBlockInstance block)
    {
        // Stored before the power is looked at, since UsePower takes no cell and reads it from
        // here.
        _triggerBlock = block;
        switch (power)
        {
            case EPowerType.NormalHammer or EPowerType.SuperHammer or EPowerType.AllColor:
                return TryUsePuzzleHammer(power, block);
            case EPowerType.ExchangeGlove:
                TryUsePuzzleExchangeGlove(block);
                // The glove stays armed after aiming, because the swap is still to come.
                return false;
            default:
                // With None there is nothing to strike or pay, and the answer is true.
                return true;
        }
    }

    /// <summary>Some layers shut out all powers, and most let them in.</summary>
    public static bool CanUseHammer(QZ_NerraBlockInstance cell)
    {
        // The exclusions come first, so a jigsaw cell or hard foam is refused even if one of its
        // layers is in the list.
        if (cell.IsJigsawBoardBlock() || cell.StayingNode is { Type: NodeType.HardFoam })
            return false;
        return Array.Exists(sCanUseHammer, cell.PuzzleStatuses.Contains)
            || cell.StayingNode is { } node && Array.Exists(sCanUseHammer, node.PuzzleStatuses.Contains);
    }

    public static bool CanUseHammerInTutorial(QZ_NerraBlockInstance cell) => CanUseHammer(cell);

    private bool TryUsePuzzleHammer(EPowerType power, QZ_NerraBlockInstance cell)
    {
        // The colour change needs a plain tile whose colour the ball can take, and both the cell
        // and the tile must permit the switch. A hammer skips this test.
        if (power == EPowerType.AllColor && !(cell.StayingNode is { Type: NodeType.Normal } tile && cell.CanAllPopableSwitch() && tile.CanAllPopableSwitch()))
            return false;
        if (!CanUseHammer(cell))
            return false;
        // The timer started here later clears _triggerBlock, while UsePower reads it within this
        // same call, so the blow still finds its cell.
        PlayPowerAnimation(power, cell);
        UsePower(power);
        _isUsingHammer = true;
        return true;
    }

    /// <summary>The glove does its work in the swap that follows.</summary>
    public void UsePower(EPowerType power)
    {
        switch (power)
        {
            case EPowerType.NormalHammer:
                DoUseNormalHammer(_triggerBlock!);
                break;
            case EPowerType.SuperHammer:
                DoUseSuperHammer(_triggerBlock!);
                break;
            case EPowerType.AllColor:
                DoUseAllColor(_triggerBlock!);
                break;
            // Catches None and undefined values. The glove matches no case and goes straight on to
            // the count.
            case not EPowerType.ExchangeGlove:
                GameDebug.LogError("invalid PuzzleItemType");
                break;
        }
        // Counts the glove when it aims, although its item is taken only in DoUseExchangeGlove.
        QZ_GameMain.Instance!.AddPowerUseCount();
    }

    private static void DoUseNormalHammer(QZ_NerraBlockInstance cell)
    {
        new QZ_NerraPopGroupPower(nameof(EPowerType.NormalHammer), cell, EPowerType.NormalHammer, Pattern.Cross, Offset1, RangeCross1).Pop();
        // Spend runs before the event is built, so the event carries the stock after payment: with
        // three hammers and one taken, it says 2.
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnUseHammerEvent(Spend(EPowerType.NormalHammer)));
        QZ_NerraGameStatistics.SetUseNormalHammer();
        Turn.TotalHammerThisTurn++;
    }

    private static void DoUseSuperHammer(QZ_NerraBlockInstance cell)
    {
        new QZ_NerraPopGroupSuperHammer(cell).Pop();
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnUseSuperHammerEvent(Spend(EPowerType.SuperHammer)));
        QZ_NerraGameStatistics.SetUseSuperHammer();
        Turn.TotalSuperHammerThisTurn++;
    }

    /// <summary>The tile becomes a colour ball of its colour, which goes off at once.</summary>
    private static void DoUseAllColor(QZ_NerraBlockInstance cell)
    {
        // TryUsePuzzleHammer has made sure of a plain tile, so its colour can be read here. The
        // new node must really be a ball before it can be fired.
        if (cell.ExecuteKey(new QZ_NodeKey(NodeType.All, cell.StayingNode!.Value), false) is QZ_NerraItemNodeAll ball)
        {
            ball.ResetInitTime();
            new QZ_NerraPopGroupClickDrumo(ball, cell).Pop();
        }
        SpendColourChange();
    }

    /// <summary>Returns how many are left.</summary>
    private static int Spend(EPowerType power)
    {
        // The number of the power is the index of its item, so the order of ITEM_IDS has to follow
        // EPowerType.
        var id = QZ_NerraHUD.ITEM_IDS[(int)power];
        VZ_UserItemManager.Instance.TryRemoveItem(id, 1);
        return VZ_UserItemManager.Instance.GetCount(id);
    }

    /// <summary>The glove is paid with the same item.</summary>
    private static void SpendColourChange()
    {
        // The colour change and the finished swap both come through here. Each takes the item at
        // index 2, and each is reported and counted as a glove.
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnUseUseExchangeGloveEvent(Spend(EPowerType.AllColor)));
        QZ_NerraGameStatistics.SetUseExchangeGlove();
        Turn.TotalGloveThisTurn++;
    }

    /// <summary>Until it has ended, neither the board nor another power can be touched.</summary>
    private void PlayPowerAnimation(EPowerType power, QZ_NerraBlockInstance cell)
    {
        var config = QZ_PowerConfiguration.Instance;
        var place = cell.SceneBlock.Object.WorldPosition;
        var hammer = power == EPowerType.NormalHammer ? QZ_GameNerraEffect.PlayEffect("FX_Hammer_01", place, 0, 1) : null;
        // Only the normal hammer has a time of its own. The super hammer, the colour change and
        // the glove share SuperHammerAniTime, which is 1.5 seconds against 1 unless configured
        // otherwise.
        var time = power == EPowerType.NormalHammer ? config.HammerAniTime : config.SuperHammerAniTime;
        // The super hammer gets a sound but no glow from here. The normal hammer gets both, and
        // the colour change and the glove only the glow.
        if (power == EPowerType.SuperHammer)
            VZ_GameSoundManager.Instance?.PlaySFX("RowCube_Clear");
        else
        {
            if (power == EPowerType.NormalHammer)
                VZ_GameSoundManager.Instance?.PlaySFX("AnyCube_Clear");
            QZ_GameNerraEffect.PlayEffect(
                power == EPowerType.NormalHammer ? HAMMER_NODE_HIGHLIGHT : SUPERHAMMER_NODE_HIGHLIGHT,
                cell.ParentBoard.BoardView.GetGridLayer("BlockUpperLayer")!, place, time, 1);
        }

        QZ_LevelInspectorManager.Instance?.UpdateClickMask(true);
        // The click mask, the hammer effect and the lock end together, so no new power can start
        // while the old one still shows.
        EngineTimer.Start(QZ_GameMain.Instance!, time, () =>
        {
            QZ_LevelInspectorManager.Instance?.UpdateClickMask(false);
            CleanUp(hammer);
            _isUsingHammer = false;
        });
    }

    /// <summary>
    /// The effect is null for every power but the normal hammer, and then only the aimed cell is
    /// forgotten.
    /// </summary>
    private void CleanUp(SceneObject? effect)
    {
        _triggerBlock = null;
        if (effect != null)
            QZ_GameMain.UnloadObject(effect);
    }

    // The exchange glove

    /// <summary>Moves the marks of the cells that can be reached from one cell to another.</summary>
    public void ShowExchangeGloveEffect(QZ_NerraBlockInstance? previous, QZ_NerraBlockInstance cell)
    {
        // The old marks must go first: a cell that neighbours both places would otherwise lose the
        // mark it has just been given.
        HideExchangeGloveEffect(previous);
        foreach (var neighbour in cell.GetActiveNeighboursInExchangeGlove())
            neighbour.SceneBlock.PanBlock?.DoHighLightInExchangeGlove();
    }

    public void HideExchangeGloveEffect(QZ_NerraBlockInstance? source)
    {
        // Without a source the loop runs over an empty list, so the first aim needs no special
        // case.
        foreach (var neighbour in source?.GetActiveNeighboursInExchangeGlove() ?? [])
            neighbour.SceneBlock.PanBlock?.DisableHighLight();
    }

    /// <summary>The swap is done.</summary>
    public void DoUseExchangeGlove() => SpendColourChange();

    private void TryUsePuzzleExchangeGlove(QZ_NerraBlockInstance cell)
    {
        // During OnChange a further aim is dropped without animation or count.
        if (GloveStatus == ExchangeGloveStatus.OnChange)
            return;
        // From here on TryPreparePower refuses, even after the animation has ended, until the
        // status is set back from outside.
        GloveStatus = ExchangeGloveStatus.InUse;
        PlayPowerAnimation(EPowerType.ExchangeGlove, cell);
        UsePower(EPowerType.ExchangeGlove);
    }
}
