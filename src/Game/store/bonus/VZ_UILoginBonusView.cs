/*
 * Shows the seven tickets of a bonus week, lets the player take today's reward plainly or for a
 * video, and plays the reward's effect once the popup has closed. Init copies the state from
 * VZ_LoginBonusManager and fills the tickets; it must run before Show, which sets the buttons from
 * that copy. The claim button and a rewarded video both end in GetReward, which grants through the
 * manager and then closes, at once or after a burst of notes. PostClose then tells of a refusal or
 * starts the reward's effect, whose first arrival raises ResourceUpdateEvent.
 */
using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>The week of the daily bonus. A claim is granted and saved at once; the flying rewards afterwards are only an animation.</summary>
public sealed partial class VZ_UILoginBonusView : StorePopup
{
    public const string Panel = "XQ_LoginBonusView";

    private const EPlacement Placement = EPlacement.LoginBonusDouble;
    private const float PastAlpha = 0.55f;

    /// <summary>
    /// The row of the table, not the day: a first week uses rows 7 to 13, so GetCurrentIndex turns
    /// row 9 into day 2.
    /// </summary>
    private int rewardIndex;
    /// <summary>
    /// bAccessReward is set by GetReward and not set back here: it blocks a second claim and tells
    /// PostClose that there is something to show.
    /// </summary>
    private bool bAccessReward, bWatchAdReward, bAddLastReward;
    private bool canClaim, isRefused;

    // One entry for each day.
    public List<SceneObject> Items { get; } = [];
    public List<Image> ItemIcons { get; } = [];
    public List<Text> ItemCounts { get; } = [];
    public List<SceneObject> TodayBack { get; } = [];
    public List<SceneObject> FutureBack { get; } = [];
    public List<SceneObject> DoubleSign { get; } = [];

    /// <summary>The stamp on a past day, and on today while a video can pay it once more. Its clip slams it down.</summary>
    public List<SceneObject> BeforeToday { get; } = [];

    /// <summary>In the order of <see cref="VZ_UserItemManager.ItemIdSeries"/>.</summary>
    public required Sprite?[] GiftImages { get; init; }
    public required Image TitlePic { get; init; }
    public required SceneObject NormalMode { get; init; }
    public required SceneObject SpecialMode { get; init; }

    /// <summary>The plain claim. The two video buttons stand outside it.</summary>
    public required SceneObject NormalGroup { get; init; }
    public required SceneObject DoubleButton { get; init; }
    public required SceneObject OnceMoreButton { get; init; }

    /// <summary>Stands in place of the buttons when the day has paid all that it can.</summary>
    public required SceneObject TomorrowLine { get; init; }
    public required SceneObject CloseButton { get; init; }

    /// <summary>Makes the effect with a <see cref="VZ_UILoginFXShow"/>.</summary>
    public required Func<SceneObject> FxRewrad { get; init; }
    public required SceneObject FxDollar { get; init; }
    public float dollarFxTimer { get; init; } = 1;

    private static VZ_LoginBonusManager Bonus => VZ_LoginBonusManager.Instance;

    private bool OffersVideo => (canClaim || bAddLastReward) && !bAccessReward;

    public int GetCurrentIndex() => rewardIndex % VZ_LoginBonusManager.DaysOfAWeek;

    public void Init()
    {
        TranslateManager.Instance.TranslateSprite(TitlePic, $"{LanguageSprite.dailyBonus}", setNativeSize: false);
        (rewardIndex, canClaim, bAddLastReward) = (Bonus.TodayKey, Bonus.CanClaim, Bonus.CanAddLastReward);
        for (var day = 0; day < Items.Count && VZ_LoginBonusManager.Row(Bonus.FirstKey + day) is { } row; day++)
            ShowDay(day, row.RewardIds[0], row.RewardCounts[0]);
    }

    public override void Show()
    {
        base.Show();
        (NormalMode.Active, SpecialMode.Active) = (true, false);
        // canClaim and bAddLastReward cannot both be true, as they stand for different progress of
        // the day, so the claim buttons and the once-more button, which share one row, do not
        // overlap.
        NormalGroup.Active = DoubleButton.Active = canClaim;
        CloseButton.Active = !canClaim;
        OnceMoreButton.Active = bAddLastReward;
        TomorrowLine.Active = !OffersVideo;
    }

    public void OnLoginBonusClick()
    {
        if (canClaim && !bAccessReward)
            GetReward();
    }

    public void WatchAd()
    {
        if (!OffersVideo)
            return;
        if (!QZ_MonetizationUtility.IsReadyForPlacement(Placement))
        {
            Message.Show(LanguageEnum.UI_Message_InternetError);
            return;
        }
        WatchVideo(Placement, isRewarded =>
        {
            // Runs whether or not the video paid, so that a player without a reward can choose
            // again. GetReward switches the buttons off once more.
            ToggleButtonActive(true);
            if (isRewarded)
                GetAdReward();
        });
    }

    public override void PostClose()
    {
        base.PostClose();
        if (!bAccessReward)
            return;
        if (isRefused)
            Message.Show(new TextId("UI_Message_CashLimit"));
        else
            PlayAnimation();
        QZ_AnalyticsUtility.UpdateUserItemProperties();
    }

    private void ShowDay(int day, int id, int count)
    {
        var (today, icon, number) = (GetCurrentIndex(), ItemIcons[day], ItemCounts[day]);
        icon.Sprite = IconOf(id, GiftImages);
        number.Value = id == VZ_UserItem.dollarId ? VZ_GameUtility.TransformDollar(count, 30) : $"{count}";
        TodayBack[day].Active = day == today;
        FutureBack[day].Active = day > today;
        BeforeToday[day].Active = day < today || day == today && bAddLastReward;
        DoubleSign[day].Active = false;
        if (day == today)
            Items[day].Get<ClipPlayer>()!.PlaysOnShow = true;
        else if (day < today)
            (icon.Alpha, number.Look, number.Color) = (PastAlpha, TextLook.Plain, Kit.Brown.WithAlpha(PastAlpha));
    }

    private void GetAdReward()
    {
        // Set first, because GetReward passes it on as the doubling.
        bWatchAdReward = true;
        GetReward();
    }

    private void GetReward()
    {
        bAccessReward = true;
        ToggleButtonActive(false);
        // A day already taken is paid once more, singly; a new day is paid once, or twice after a
        // video.
        isRefused = !(bAddLastReward ? Bonus.AddExtroLoginReward() : Bonus.AddLoginReward(bWatchAdReward));
        if (!isRefused)
            KeepDim();

        var stamp = BeforeToday[GetCurrentIndex()];
        stamp.Active = true;
        stamp.Get<ClipPlayer>()!.Play();
        VZ_GameSoundManager.Instance?.PlaySFX("Turntable_Reward");
        // Only granted cash holds the popup open, for dollarFxTimer seconds, to let the notes
        // burst over today's ticket.
        if (isRefused || VZ_LoginBonusManager.Row(rewardIndex)?.RewardIds is not [VZ_UserItem.dollarId, ..])
        {
            Close();
            return;
        }
        FxDollar.Active = true;
        FxDollar.WorldPosition = Items[GetCurrentIndex()].WorldPosition;
        EngineTimer.Start(this, dollarFxTimer, Close);
    }

    private void PlayAnimation()
    {
        if (VZ_LoginBonusManager.Row(rewardIndex) is not { RewardIds: [var id, ..], RewardCounts: [var count, ..] })
            return;
        var map = VZ_GameInitLoading.Instance;
        // Coins and cash fly to their counters on the map. Without a target nothing flies, and the
        // effect runs its callbacks as it ends.
        var target = id switch
        {
            VZ_UserItem.dollarId => map?.DollarAnchor,
            VZ_UserItem.diamondId => map?.CoinAnchor,
            _ => null,
        };
        var effect = FxRewrad();
        VZ_TransformUtility.SetParent(effect, map?.GetHighlightLayer() ?? VZ_UIManager.Instance.GetHightLightLayer());
        map?.EnableLoginButton(false);
        // The count shown has to match what was granted: 50 shows as 100 when a new day was
        // doubled, but as 50 when a taken day was paid once more, though a video was watched for
        // both.
        effect.Get<VZ_UILoginFXShow>()!.SetUp(id, bWatchAdReward && !bAddLastReward ? 2 * count : count, effect.WorldPosition, target, OnArrived, null);

        // Passed as the first callback, so the button that was disabled above comes back with the
        // first arrival, not the last.
        static void OnArrived()
        {
            MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
            VZ_GameInitLoading.Instance?.EnableLoginButton(true);
        }
    }

    /// <summary>Cash looks as it does in the player's region; an item outside the series has no icon.</summary>
    internal static Sprite? IconOf(int id, Sprite?[] series) => id == VZ_UserItem.dollarId
        ? TranslateManager.Instance.TranslateItem("Dollar")
        : series.ElementAtOrDefault(VZ_UserItemManager.Instance.GetCommonIndex(id));
}
