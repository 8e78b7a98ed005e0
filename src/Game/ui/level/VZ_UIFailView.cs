using Quarvel.Air.Monetization;
using TamselFramework;
using static QZ_NerraBoostManager;

/// <summary>A level was lost: play it again, with boosters or with one more for a video, or leave.</summary>
public sealed partial class VZ_UIFailView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_FailLevelView";

    private const EPlacement Placement = EPlacement.PropsLevelFail;

    private static readonly int[] ITEM_IDS = VZ_UserItem.BoostIds;
    private static readonly BoostItemType[] boostItemTypes = [BoostItemType.HORV, BoostItemType.Area, BoostItemType.All];

    private readonly int[] boosterCount = new int[3];
    private readonly bool[] _selectStatus = new bool[3];
    private int _extraItemIndex = -1;
    private bool _willUseFreeItem;

    public required Text PassLevel { get; init; }

    // One of each for a booster

    public required List<SceneObject> UnSelectGroups { get; init; }
    public required List<SceneObject> SelectGroups { get; init; }
    public required List<SceneObject> BoosterPlus { get; init; }
    public required List<Text> BoosterCounts { get; init; }

    /// <summary>The pictures of the booster that comes with the video.</summary>
    public required List<SceneObject> ExtraBoosters { get; init; }

    /// <summary>The retry buttons with and without a video.</summary>
    public required SceneObject AdGroup { get; init; }
    public required SceneObject NormalGroup { get; init; }

    public required SceneObject levelRushIcon { get; init; }

    public override void Show()
    {
        if (QZ_LevelRushManager.Instance.IsOpen)
            QZ_LevelRushManager.Instance.Refresh();
        VZ_GameSoundManager.Instance?.PlaySFX("Level_Lose");
        base.Show();

        LevelFailures.CountFailure();
        TranslateManager.Instance.InitTextComponent(PassLevel, $"{LanguageEnum.UI_Common_Level}", VZ_UserStatusManager.Instance.GetClearedLevel() + 1);
        Array.Clear(_selectStatus);
        RefreshBoosters();
        SetupExtraBooster();
        levelRushIcon.Active = QZ_LevelRushManager.Instance.IsOpen;
    }

    public override bool IfShowOpenSound() => false;

    /// <summary>Back to the map.</summary>
    public override void Close()
    {
        base.Close();
        QZ_GameMain.Instance!.StartRoutine(QZ_GameMain.Instance.crReturnToLoading());
    }

    public void SelectBooster(int slot)
    {
        if (boosterCount[slot] == 0)
        {
            MarloEventManager.Instance.Raise(new BattleItemViewShowEvent(ITEM_IDS[slot]));
            return;
        }
        _selectStatus[slot] = !_selectStatus[slot];
        ShowSelected(slot);
    }

    public void OnClickLevelRushButton() => VZ_UILevelRushView.Open();

    public void OnStartLevel()
    {
        if (CheckStamina())
            Retry();
        else
            OpenRestoreLifeView();
    }

    public void WatchAd()
    {
        if (!CheckStamina())
        {
            OpenRestoreLifeView();
            return;
        }
        QZ_MonetizationUtility.ClickRewardedVideoEntry(Placement, true);
        VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.defaultButtonSoundName);
        ToggleButtonActive(false);
        RewardedVideo.Show(Placement, static isRewarded =>
        {
            if (isRewarded)
                MarloEventManager.Instance.Raise(new FreePreItemEvent());
            else
                MarloEventManager.Instance.Raise(new FreePreItemSkipEvent());
        });
    }

    protected override void HandleEnabled()
    {
        var bus = MarloEventManager.Instance;
        bus.AddListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.AddListener<FreePreItemEvent>(OnFreePreItem);
        bus.AddListener<FreePreItemSkipEvent>(OnFreePreItemSkip);
        bus.AddListener<RefreshExtraBoosterEvent>(OnRefreshExtraBooster);
    }

    protected override void HandleDisabled()
    {
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.RemoveListener<FreePreItemEvent>(OnFreePreItem);
        bus.RemoveListener<FreePreItemSkipEvent>(OnFreePreItemSkip);
        bus.RemoveListener<RefreshExtraBoosterEvent>(OnRefreshExtraBooster);
    }

    private void OnResourceUpdate(ResourceUpdateEvent e) => RefreshBoosters();

    private void OnFreePreItem(FreePreItemEvent e)
    {
        _willUseFreeItem = true;
        // The lives may have run out during the video; then the player goes on from here.
        ToggleButtonActive(true);
        OnStartLevel();
    }

    private void OnFreePreItemSkip(FreePreItemSkipEvent e) => ToggleButtonActive(true);

    private void OnRefreshExtraBooster(RefreshExtraBoosterEvent e)
    {
        var last = _extraItemIndex;
        while (_extraItemIndex == last)
            _extraItemIndex = DrawExtraBooster();
        ShowExtraBooster();
    }

    private void RefreshBoosters()
    {
        for (var i = 0; i < ITEM_IDS.Length; i++)
        {
            boosterCount[i] = VZ_UserItemManager.Instance.GetCount(ITEM_IDS[i]);
            BoosterCounts[i].Value = $"{boosterCount[i]}";
            BoosterCounts[i].Object.Active = boosterCount[i] != 0;
            BoosterPlus[i].Active = boosterCount[i] == 0;
            ShowSelected(i);
        }
    }

    private void ShowSelected(int slot)
    {
        SelectGroups[slot].Active = _selectStatus[slot];
        UnSelectGroups[slot].Active = !_selectStatus[slot];
    }

    private void SetupExtraBooster()
    {
        if (_extraItemIndex < 0)
            _extraItemIndex = DrawExtraBooster();
        ShowExtraBooster();
        var isReady = QZ_MonetizationUtility.IsReadyForPlacement(Placement);
        AdGroup.Active = isReady;
        NormalGroup.Active = !isReady;
        if (isReady)
            QZ_MonetizationUtility.ShowRewardedVideoEntry(Placement, true);
    }

    private void ShowExtraBooster()
    {
        for (var i = 0; i < ExtraBoosters.Count; i++)
            ExtraBoosters[i].Active = i == _extraItemIndex;
    }

    private static int DrawExtraBooster() => Host.Current.Random.Range(0, 100) switch { < 40 => 0, < 80 => 1, _ => 2 };

    private static bool CheckStamina()
    {
        var status = VZ_UserStatusManager.Instance;
        return VZ_GameLevelManager.Instance.SpecialLevel > 0 ? status.GetChristmasTicket() > 0 : status.GetStaminaCount() >= 0;
    }

    private static void OpenRestoreLifeView() => VZ_UIManager.Instance.PopPanel<VZ_UIRestoreLifeView>(VZ_UIRestoreLifeView.Panel)?.Setup();

    private void Retry()
    {
        var levels = VZ_GameLevelManager.Instance;
        levels.ClearLevelItem();
        levels.FreeGoLevelItem = -1;
        levels.FreeBoostItemType = null;
        sBoost = 0;
        for (var i = 0; i < _selectStatus.Length; i++)
            if (_selectStatus[i])
                sBoost |= 1 << i;
        if (_willUseFreeItem)
        {
            levels.FreeBoostItemType = boostItemTypes[_extraItemIndex];
            levels.SetGoLevelItem(ITEM_IDS[_extraItemIndex]);
            levels.FreeGoLevelItem = ITEM_IDS[_extraItemIndex];
        }
        base.Close();
        QZ_GameMain.Instance!.StartRoutine(QZ_GameMain.Instance.crRetryLevel(false));
    }
}
