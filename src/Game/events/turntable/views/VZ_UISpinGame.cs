using System.Collections;
using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>
/// The prize wheel after a won level: a video buys one spin, or the player goes on without. It is activated, not shown, so it does not
/// count among the open popups. Whichever way it ends, it quits exactly once.
/// </summary>
public sealed partial class VZ_UISpinGame : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_SpinGame";

    private const EPlacement Placement = EPlacement.ChestDouble;
    private const string SFX_Turntable_Disappear = "Button_Close";
    private const float IconPause = 0.05f, CounterStays = 0.35f;

    private readonly SpinMode currentMode = SpinMode.Ads;
    private bool bHaveWatchAd, bCollecting, buttonLock;
    private VZ_UITurnableRatio? TurnableRatio;
    private Action? OnQuit;
    private RewardedVideo? video;
    private int paidAmount;

    public required VZ_UISpinNormal SpinNormal { get; init; }
    public required VZ_UISpinAds SpinAds { get; init; }

    /// <summary>One flying icon, and the layer in which they fly.</summary>
    public required Func<SceneObject> FxReward { get; init; }
    public required SceneObject TopLayer { get; init; }

    /// <summary>Holds the two counters.</summary>
    public required SceneObject MoneyObj { get; init; }
    public required ItemCounter CoinAnchor { get; init; }
    public required ItemCounter DollarAnchor { get; init; }

    public VZ_GameDataTurnTable? CurrentReward { get; private set; }

    /// <param name="next">Runs when the wheel has left.</param>
    public static void Open(Action next)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("Turntable_Appear");
        if (VZ_UIManager.Instance.LoadPanel<VZ_UISpinGame>(Panel) is not { } popup)
        {
            next();
            return;
        }
        popup.Setup();
        popup.RegisterQuit(next);
        popup.Object.Active = true;
    }

    /// <summary>Puts the ad wheel in the place of the free one.</summary>
    public void Setup()
    {
        MoneyObj.Active = false;
        SpinAds.mode = currentMode;
        SpinAds.ResetPan();
        SpinNormal.anim.SetTrigger("Hide2");
        SpinAds.Object.Active = true;
    }

    public void RegisterQuit(Action callback) => OnQuit += callback;

    // Buttons

    public void AdsSpin()
    {
        // Either end of a video leads on, so there is never a second one. The quit button stays on, in case it never ends.
        if (video != null)
            return;
        if (!QZ_MonetizationUtility.IsReadyForPlacement(Placement))
        {
            Message.Show(LanguageEnum.UI_Message_InternetError);
            return;
        }
        QZ_MonetizationUtility.ClickRewardedVideoEntry(Placement, true);
        QZ_AnalyticsUtility.ClickIcon(QZ_AnalyticsData.EInteractionIcon.SpinGameFreeSpin);
        video = RewardedVideo.Show(Placement, static isRewarded =>
        {
            if (isRewarded)
                MarloEventManager.Instance.Raise(new AdsSpinEvent());
            else
                MarloEventManager.Instance.Raise(new AdsSpinCloseEvent());
        });
    }

    /// <summary>Spins the free wheel.</summary>
    public void StartSpin()
    {
        QZ_AnalyticsUtility.ClickIcon(QZ_AnalyticsData.EInteractionIcon.SpinGameSpin);
        Spin(SpinNormal, WheelSpin.DrawFreeSpin());
    }

    public void OnUserQuit() => Quit();

    public void ShowRatioTip()
    {
        if (SpinAds.bSpinning || TurnableRatio.IsAlive())
            return;
        TurnableRatio = VZ_UIManager.Instance.LoadPanel<VZ_UITurnableRatio>(VZ_UITurnableRatio.Panel);
        TurnableRatio?.SetUp(SpinMode.Ads);
        TurnableRatio?.Show();
    }

    // The end of a spin

    /// <summary>Lets coins or cash, which are paid already, fly to their counter. False for any other prize.</summary>
    public bool TryPlayCollectEffect()
    {
        if (CurrentReward is not ({ IsCash: true } or { IsCoins: true }))
            return false;
        bCollecting = true;
        StartRoutine(SendIcons(CurrentReward.IsCash ? DollarAnchor : CoinAnchor));
        return true;
    }

    public IEnumerator WaitForCollection()
    {
        MoneyObj.Active = true;
        while (bCollecting)
            yield return null;
        OnFinishSpin();
    }

    public void OnFinishSpin()
    {
        MoneyObj.Active = false;
        Quit();
    }

    public void OnFinishQuit() => Object.Destroy();

    protected override void HandleEnabled()
    {
        MarloEventManager.Instance.AddListener<AdsSpinEvent>(OnAdsSpinEvent);
        MarloEventManager.Instance.AddListener<AdsSpinCloseEvent>(OnAdsSpinCloseEvent);
    }

    protected override void HandleDisabled()
    {
        MarloEventManager.Instance.RemoveListener<AdsSpinEvent>(OnAdsSpinEvent);
        MarloEventManager.Instance.RemoveListener<AdsSpinCloseEvent>(OnAdsSpinCloseEvent);
    }

    protected override void HandleDestroyed() => video?.Forget();

    private void OnAdsSpinEvent(AdsSpinEvent e)
    {
        if (bHaveWatchAd)
            return;
        bHaveWatchAd = true;
        QZ_AnalyticsUtility.ClickIcon(QZ_AnalyticsData.EInteractionIcon.SpinGameFreeSpin);
        Spin(SpinAds, WheelSpin.DrawAdSpin());
        WheelSpin.ReportAdSpin();
    }

    private void OnAdsSpinCloseEvent(AdsSpinCloseEvent e) => Quit();

    private void Spin(VZ_UISpinBase wheel, VZ_GameDataTurnTable? row)
    {
        CurrentReward = row;
        if (row == null)
        {
            Host.Current.Log.Error($"[{VZ_GameTurnTableManager.LogTag}] The wheel {wheel.mode} has no prize that can be paid.");
            Quit();
            return;
        }
        wheel.SetUp(row);
        wheel.StartSpin();
        paidAmount = row.PaidAmount;
        WheelSpin.Pay(row);
    }

    private IEnumerator SendIcons(ItemCounter counter)
    {
        counter.OnItsWay = paidAmount;
        // The icons are numbered downwards, and the first and the last report their arrival.
        for (var index = VZ_OsgarGlobals.Instance.LoginBonusCollectCount; index > 0; index--)
        {
            var icon = FxReward();
            TopLayer.Children.Add(icon);
            icon.Get<VZ_UICollection>()!.PlayCollectionAnimation(counter.ItemId, TopLayer.WorldPosition, counter.Icon, index, OnFirstArrived, OnLastArrived);
            yield return Wait.Seconds(IconPause);
        }

        void OnFirstArrived()
        {
            counter.OnItsWay = 0;
            MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
        }

        void OnLastArrived() => EngineTimer.Start(this, CounterStays, () => bCollecting = false);
    }

    private void Quit()
    {
        if (buttonLock)
            return;
        buttonLock = true;
        video?.Forget();
        SpinAds.anim.SetBool("Hide", true);
        SpinNormal.anim.SetBool("Hide", true);
        Mask!.Image.FadeTo(0, WheelClips.OutTime).Ease(Ease.InQuad);
        ToggleButtonActive(false);
        if (TurnableRatio.IsAlive())
            TurnableRatio.Close();
        VZ_GameSoundManager.Instance?.PlaySFX(SFX_Turntable_Disappear);
        // On the shared timer: the way out of the level hangs on it, and the popup may be gone by then.
        EngineTimer.Instance.StartTimer(WheelClips.OutTime, () => OnQuit?.Invoke());
        QZ_AnalyticsUtility.UpdateUserItemProperties();
    }
}
