/*
 * Answers the taps on the map by opening panels, noting some of the tapped icons for analytics,
 * and leads the player into a level. OnStartLevel first checks whether all levels are won, then
 * tries to start, and otherwise opens the lives view with bPendingStart set, so that the handler
 * of its closing can try again. A start goes through the level rush manager and the start view
 * before EnterLevel is called.
 */
using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;
using DiamondStatus = VZ_UserStatusManager.DiamondStatus;
using EInteractionIcon = Quarvel.Air.Analytics.QZ_AnalyticsData.EInteractionIcon;

/// <summary>What the buttons of the map do, and the way from the play button into a level.</summary>
public sealed partial class VZ_GameInitLoading
{
    /// <summary>A level start waits for the lives view to close.</summary>
    private bool bPendingStart;

    public int DollarOpenTimes { get; private set; }

    private static VZ_UIManager Panels => VZ_UIManager.Instance;

    public void EnableLoginButton(bool isEnabled) => LoginBonusButton.Enabled = isEnabled;

    public bool CanWatchAd() => QZ_MonetizationUtility.IsReadyForPlacement(EPlacement.FreeCoins);

    public void SwitchSceneClick(int index) => gameMainScene.OnClick(index);

    public void OnClickMainLevelButton()
    {
        QZ_AnalyticsUtility.ClickIcon(EInteractionIcon.MainLevel);
        OnStartLevel();
    }

    public void OnClickMapLevelButton()
    {
        QZ_AnalyticsUtility.ClickIcon(EInteractionIcon.MapLevel);
        OnStartLevel();
    }

    public void OnClickJumpToNextScene()
    {
        QZ_AnalyticsUtility.ClickIcon(EInteractionIcon.Login);
        LoadInGameScene();
    }

    public void PressTopDiamond() => OpenShop(EInteractionIcon.MainDiamond, DiamondStatus.buy_gems);

    public void PressShopDiamond() => OpenShop(EInteractionIcon.MainShop, DiamondStatus.store);

    public void ShowDiamondView() => Panels.PopPanel(VZ_UIDiamondView.Panel);

    public void ShowSettingView()
    {
        QZ_AnalyticsUtility.ClickIcon(EInteractionIcon.MainSetting);
        Panels.ShowPanel(VZ_UISettingView.Panel);
    }

    /// <param name="bForce">Not used.</param>
    public void ShowRestoreLifeView(bool bForce = false)
    {
        QZ_AnalyticsUtility.ClickIcon(EInteractionIcon.MainLife);
        VZ_UIRestoreLifeView.Open();
    }

    public void ShowLoginBonusView()
    {
        // The map may have stayed open past midnight, and a finished week must start anew before the view reads it.
        VZ_LoginBonusManager.Instance.TryLoginBonus();
        VZ_LoginBonusManager.Instance.GetLoginRewrad();
    }

    public void OnClick_NewPlayerGift()
    {
        // Opens only while the tick is above zero; at zero or below the tap does nothing.
        if (VZ_NewPlayerGiftController.Instance.GetOpenGiftTick() > 0)
            VZ_NewPlayerGiftView.Open();
    }

    public void OnClickFreeCoinButton() => Panels.ShowPanel(VZ_UIFreeCoinView.Panel);

    public void OnClickLevelRushButton()
    {
        QZ_AnalyticsUtility.ClickIcon(EInteractionIcon.LevelRush);
        ShowLevelRushView(OnStartLevel, null);
    }

    public void ShowLevelRushView(Action? play, Action? close) => VZ_UILevelRushView.Open(play, close);

    public void ShowLotteryCarnival() => LotteryScene.Open();

    public void OnOpenDollarView() => OpenDollarView();

    public void ShowRestoreTicketView() { }

    public void OnStartSpecialLevel() { }

    public void OnStartLevel()
    {
        // The order counts: a player who has won the last level gets the closing view and is never
        // sent to the lives view.
        if (TryShowClosingView() || TryStartLevel())
            return;
        // Set before the view opens, so that the handler of its closing finds the flag however
        // soon that comes.
        bPendingStart = true;
        ShowRestoreLifeView();
    }

    /// <summary>False while there is a level left to play.</summary>
    private static bool TryShowClosingView()
    {
        // With 100 levels, 99 cleared lets the start go on and 100 shows the closing view.
        if (VZ_UserStatusManager.Instance.GetClearedLevel() < VZ_GameLevelManager.Instance.GetLevelCount())
            return false;
        Panels.ShowPanel(VZ_UIFinishAllLevelView.Panel);
        return true;
    }

    /// <summary>False, with nothing changed, when the lives don't suffice.</summary>
    private bool TryStartLevel()
    {
        if (VZ_UserStatusManager.Instance.GetStaminaCount() < 0)
            return false;
        // Keeps a second tap on this button from starting again while the views are open. Of the
        // two callbacks given to the start view, only the second turns it on again; Play leaves it
        // off, as the level follows.
        StartGameButton.Enabled = false;
        QZ_LevelRushManager.Instance.LeadToStartView(ShowLevelRushView, ShowStartLevelView);
        return true;
    }

    private void ShowStartLevelView()
    {
        VZ_UIStartLevelView.Open(Play, () => StartGameButton.Enabled = true);

        void Play()
        {
            // The curtain is told before the level is entered, and the field is emptied so that
            // this map no longer holds on to it.
            loadingTheme?.GotoGameScene();
            loadingTheme = null;
            EnterLevel();
        }
    }

    private void OpenShop(EInteractionIcon icon, DiamondStatus origin)
    {
        // The origin must be stored before the view opens, or a view that reads it on opening
        // would see the one of an earlier visit.
        QZ_AnalyticsUtility.ClickIcon(icon);
        VZ_UserStatusManager.currentDiamondStatus = origin;
        ShowDiamondView();
    }

    private SceneObject? OpenDollarView()
    {
        var view = Panels.ShowPanel<VZ_UIDollarShow>(VZ_UIDollarShow.MapPanel);
        // The count is compared before it goes up, so SetDollar runs at the first opening only. It
        // rises even when no view comes back.
        if (DollarOpenTimes++ == 0)
            view?.SetDollar();
        return view?.Object;
    }
}
