using TamselFramework;

/// <summary>The ladder of the level rush, built like a high striker. After a win the fox hits the knob and the marker climbs one rung.</summary>
public sealed partial class VZ_UILevelRushView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_LevelRushView";

    private const float StrikeTime = 0.35f, ClimbTime = 0.4f;

    // Rungs count from 0; -1 is the ground.
    private int currentFocusIndex = -1, targetFocusIndex = -1;
    private Action? onPlayAction, onCloseAction;
    private bool isToPlay;
    private Vector3 originIndicatorPos;
    private long shownSeconds = -1;

    /// <summary>The parent of the marker.</summary>
    public required SceneObject transRoot { get; init; }

    /// <summary>Entry i is rush level i + 1.</summary>
    public required IReadOnlyList<QZ_LevelRushReward> rewardItems { get; init; }

    /// <summary>The marker and its frame show only on their way: a lit rung has its own.</summary>
    public required Image indicator { get; init; }
    public required SceneObject indicatorHighlight { get; init; }
    public required Vector2 indicatorHighlightMinSize { get; init; }
    public required Vector2 indicatorHighlightMaxSize { get; init; }

    public required Image progressBar { get; init; }
    public required SceneObject buttonNode { get; init; }
    public required Text countDownTxt { get; init; }

    /// <summary>Both do the same. The first shows where that leads into a level, the second elsewhere.</summary>
    public required SceneObject playButton { get; init; }
    public required SceneObject okButton { get; init; }

    /// <summary>The fox and the bell. Knows the states "Strike" and "Ring".</summary>
    public required Animator scenery { get; init; }

    /// <summary>Shows the rung that the player holds.</summary>
    public static void Open(Action? playAction = null, Action? closeAction = null) =>
        Open(QZ_LevelRushManager.Instance.RushLevel, -1, playAction, closeAction);

    /// <inheritdoc cref="Setup"/>
    public static void Open(int currentRushLevel, int prevRushLevel, Action? playAction, Action? closeAction)
    {
        var view = VZ_UIManager.Instance.LoadPanel<VZ_UILevelRushView>(Panel);
        view?.Setup(currentRushLevel, prevRushLevel, playAction, closeAction);
        view?.Show();
    }

    /// <param name="prevRushLevel">From where the marker climbs; -1 for no climb.</param>
    public void Setup(int currentRushLevel, int prevRushLevel, Action? playAction, Action? closeAction)
    {
        (onPlayAction, onCloseAction) = (playAction, closeAction);
        // A climb follows a win, and from there the way leads to the map.
        playButton.Active = playAction != null && prevRushLevel < 0;
        okButton.Active = !playButton.Active;
        targetFocusIndex = RungOf(currentRushLevel);
        FocusTo(prevRushLevel < 0 ? targetFocusIndex : RungOf(prevRushLevel), force: true);
        if (currentFocusIndex == targetFocusIndex)
            return;

        buttonNode.Active = false;
        isToPlay = false;
        scenery.Play("Strike");
        // On the shared timer: the view is not active until it is shown.
        EngineTimer.Instance.StartTimer(StrikeTime, () =>
        {
            if (this.IsAlive())
                ScrollTo(targetFocusIndex, () => buttonNode.Active = true);
        });
    }

    public void ResetLevel() => FocusTo(currentFocusIndex, force: true);

    public void OnPlayButtonClicked()
    {
        isToPlay = true;
        Close();
    }

    public override void PostClose()
    {
        base.PostClose();
        (isToPlay ? onPlayAction : onCloseAction)?.Invoke();
    }

    protected override void HandleCreated()
    {
        originIndicatorPos = indicator.Object.Position;
        for (var level = 1; level <= rewardItems.Count; level++)
            if (VZ_GameLevelRushManager.Instance.GetDataById(level) is { } row)
                rewardItems[level - 1].InitInfo(level, row.IconIndex, row.ShownCount);
    }

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<QZ_LevelRushManager.OnLeftTimeTickEvent>(OnLeftTimeTick);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<QZ_LevelRushManager.OnLeftTimeTickEvent>(OnLeftTimeTick);

    private void OnLeftTimeTick(QZ_LevelRushManager.OnLeftTimeTickEvent tick)
    {
        if (tick.LeftTime != shownSeconds)
            countDownTxt.Value = RushTexts.Countdown(shownSeconds = tick.LeftTime);
    }

    /// <summary>A table may have more rows than the ladder has rungs.</summary>
    private int RungOf(int rushLevel) => Math.Min(rushLevel, rewardItems.Count) - 1;

    private float HeightOf(QZ_LevelRushReward rung) => transRoot.ToLocal(rung.FocusPosition).Y;

    private void FocusTo(int index, bool force)
    {
        if (index == currentFocusIndex && !force)
            return;
        currentFocusIndex = index;
        foreach (var item in rewardItems)
            item.UnHighlight();

        var rung = rewardItems.ElementAtOrDefault(index);
        rung?.Highlight();
        indicator.Object.Position = rung == null ? originIndicatorPos : originIndicatorPos with { Y = HeightOf(rung) };
        indicator.Enabled = rung == null;
        indicatorHighlight.Active = false;
        progressBar.FillAmount = rung?.progress ?? 0;
    }

    private void ScrollTo(int index, Action done)
    {
        if (index == currentFocusIndex)
            return;
        var previous = rewardItems.ElementAtOrDefault(currentFocusIndex);
        currentFocusIndex = index;
        VZ_GameSoundManager.Instance?.PlaySFX("LevelRushGirl");
        if (index < 0)
            return;

        var rung = rewardItems[index];
        previous?.UnHighlight();
        indicator.Enabled = true;
        indicatorHighlight.Active = previous != null || index == 0;
        indicatorHighlight.Size = previous != null ? indicatorHighlightMaxSize : indicatorHighlightMinSize;
        if (previous == null && index == 0)
            indicatorHighlight.SizeTo(indicatorHighlightMaxSize, ClimbTime).Ease(Ease.InOutQuad);
        progressBar.FillTo(rung.progress, ClimbTime).Ease(Ease.OutCubic);
        indicator.Object.LocalMoveYTo(HeightOf(rung), ClimbTime).Ease(Ease.OutCubic).OnComplete(() =>
        {
            rung.PlayTitleAnimation();
            rung.PlayRewardAnimation();
            (indicator.Enabled, indicatorHighlight.Active) = (false, false);
            rung.Highlight();
            if (index == rewardItems.Count - 1)
                scenery.Play("Ring");
            done();
        });
    }
}
