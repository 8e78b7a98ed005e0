using TamselFramework;

/// <summary>Retry and quit. Each books the running level as lost.</summary>
public sealed partial class VZ_UISettingView
{
    /// <summary>A retry waits for the view that refills lives or tickets.</summary>
    private bool bPendingStart;

    public SceneObject? RetryGroup { get; init; }
    public SceneObject? QuitGroup { get; init; }

    /// <summary>The hearts on both buttons, which say that leaving costs a life.</summary>
    public List<SceneObject> LifeCosts { get; init; } = [];

    private static int SpecialLevel => VZ_GameLevelManager.Instance.SpecialLevel;

    public void OnBtnRetryClicked()
    {
        if (QZ_LevelRushManager.Instance.NeedShowWarning())
            OnQuitInLevelRushMode();
        else
            OnStartLevel();
    }

    /// <summary>Warns that a retry costs the place in the level rush.</summary>
    public void OnQuitInLevelRushMode() =>
        VZ_UILevelRushWarningView.Open(resumeAction: Close, retryAction: OnStartLevel, closeAction: Close, quit: false);

    public void OnBtnQuitClicked()
    {
        if (QZ_LevelRushManager.Instance.NeedShowWarning())
            VZ_UILevelRushWarningView.Open(resumeAction: Close, retryAction: QuitGame, closeAction: Close, quit: true);
        else
            QuitGame();
    }

    public void OnStartLevel()
    {
        if (TryStartLevel())
            return;
        bPendingStart = true;
        QZ_GameMain.Instance?.ShowRestoreLifeView();
    }

    /// <summary>Retries if the player can pay for it.</summary>
    public bool TryStartLevel()
    {
        var canPay = SpecialLevel > 0 && Status.GetQuenbrelTicket() > 0 || Status.GetStaminaCount() >= 0;
        if (canPay)
            RetryGame();
        return canPay;
    }

    public bool TryStartSpecialLevel()
    {
        if ((SpecialLevel == 1 ? Status.GetQuenbrelTicket() : Status.GetChickTicket()) <= 0)
            return false;
        Close();
        VZ_UILoadLevelManager.LoadLevel();
        return true;
    }

    public void RetryGame()
    {
        if (QZ_GameMain.Instance is not { } main)
            return;
        LevelFailures.CountRetry();
        LeaveLevel();
        main.StartRoutine(main.crRetryLevel(showStart: true));
    }

    public void QuitGame()
    {
        if (QZ_GameMain.Instance is not { } main)
            return;
        if (SpecialLevel == 0)
            LevelFailures.CountFailure();
        main.DoWhileLevelFailed(retry: false);
        LeaveLevel();
        main.StartRoutine(main.crReturnToLoading());
        EnableButtons(false);
    }

    /// <summary>Switches the buttons for retry and quit on or off.</summary>
    public void EnableButtons(bool isOn)
    {
        RetryGroup?.GetInChildren<Button>()?.Enabled = isOn;
        QuitGroup?.GetInChildren<Button>()?.Enabled = isOn;
    }

    public void TurnOnButtons() => EnableButtons(true);

    /// <summary>Unlimited lives can run out while the view is open.</summary>
    protected override void HandleFrame()
    {
        foreach (var heart in LifeCosts)
            heart.Active = !Status.HaveUnlimitedStamina();
    }

    private void LeaveLevel()
    {
        MarloEventManager.Instance.Raise(new OrmunOverlayShowEvent());
        Close();
    }

    private void OnRestoreLifePostCloseEvent(RestoreLifePostCloseEvent e)
    {
        if (bPendingStart)
            TryStartLevel();
        bPendingStart = false;
    }

    private void OnRestoreTicketPostCloseEvent(RestoreTicketPostCloseEvent e)
    {
        if (bPendingStart)
            TryStartSpecialLevel();
        bPendingStart = false;
    }
}
