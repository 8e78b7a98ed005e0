/*
 * Runs the ad shop page: it shows the next box, plays the video, opens the box and counts down to
 * the next video. SetUp copies the state of AdShop and starts the countdown, which switches
 * between the watch button and the grey one. A finished video opens the box and shows its rewards;
 * once they are gone, an event leads back to SetUp. A video broken off only makes the buttons
 * usable again. While isBusy is set, HandleFrame leaves the page alone.
 */
using System.Collections;
using System.Globalization;
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>The map's store page, where each video opens a gift box. It is never shown as a popup; the rules are in <see cref="AdShop"/>.</summary>
public sealed partial class VZ_UIWatchADShop : StorePopup
{
    private const EPlacement Placement = EPlacement.AdShop;
    private const string Hit = "hit";
    private const float TallScreenExtra = 250;

    private Routine? countdown;

    // From the tap on the watch button until the box's rewards have been seen.
    private bool isBusy;

    public int WatchCount { get; private set; }
    public long WatchTick { get; private set; }

    /// <summary>Seconds from <see cref="WatchTick"/> until the next video.</summary>
    public long watchCD { get; private set; }

    /// <summary>The first child of each marks it as chosen.</summary>
    public required List<SceneObject> giftList { get; init; }
    public required List<VZ_UIShopRewardItem> rewardList { get; init; }
    public required ProgressBar progressBar { get; init; }
    public required Skeleton giftBox { get; init; }
    public required Skeleton Character { get; init; }

    /// <summary>The light behind fox and box; it is faint during the countdown.</summary>
    public required CanvasGroup CharacterBack { get; init; }
    public required Button WatchButton { get; init; }
    public required SceneObject grayButton { get; init; }
    public required SceneObject FreeText { get; init; }
    public required Text countDownText { get; init; }

    /// <summary>The cloth below the counter.</summary>
    public required SceneObject buttomImage { get; init; }

    // Decoration: the sign, the row of the five boxes, and the card behind the rewards.
    public required SceneObject buttomWord { get; init; }
    public required SceneObject GiftGrid1 { get; init; }
    public required SceneObject GiftGrid2 { get; init; }

    private static MarloEventManager Bus => MarloEventManager.Instance;

    /// <summary>
    /// The end of the last video plus the pause, less the current time: 20 seconds into a pause of
    /// 60 it gives 40 seconds. It turns negative once the pause is over, so callers compare it with
    /// zero.
    /// </summary>
    private TimeSpan TimeLeft => WatchTick <= 0 ? TimeSpan.Zero : new(WatchTick + watchCD * TimeSpan.TicksPerSecond - UnbiasedTime.Instance.Now.Ticks);

    public static bool CanWatchAd() => QZ_MonetizationUtility.IsReadyForPlacement(Placement);

    public static long GetCD() => AdShop.CoolDown();

    public void SetUp()
    {
        (WatchCount, WatchTick, watchCD, isBusy) = (AdShop.WatchCount, AdShop.WatchTick, GetCD(), false);
        var index = AdShop.NextBox;
        // The share of the current round: after 7 videos the next box is 2 and the bar stands at
        // 0.4. After each fifth video it is empty again.
        progressBar.Value = index / (float)AdShop.BoxCount;
        ToggleButtonActive(true);
        OnGiftClick(index);

        giftBox.SetSkin(SkinOf(index));
        giftBox.Play(GiftBox.In, whenDone: () => giftBox.Play(GiftBox.Idle, loop: true));

        // SetUp runs many times in the life of the page. Without this stop, old countdowns would
        // go on beside the new one and write to the same label.
        StopRoutine(countdown);
        countdown = StartRoutine(crUpdateTick());
    }

    /// <summary>Shows what lies in a box.</summary>
    public void OnGiftClick(int index)
    {
        for (var i = 0; i < giftList.Count; i++)
            giftList[i].Child(0).Active = i == index;
        giftList[index].Get<Animator>()!.SetTrigger(Hit);

        var goods = AdShop.Goods(index);
        // Three goods use slots 1 to 3 and leave slot 0 hidden; any other number starts at slot 0.
        // Goods beyond the last slot are not shown, and a box without goods hides them all.
        var first = goods.Count == 3 ? 1 : 0;
        for (var slot = 0; slot < rewardList.Count; slot++)
        {
            var isFilled = slot >= first && slot - first < goods.Count;
            rewardList[slot].Object.Active = isFilled;
            if (isFilled)
                rewardList[slot].Setup(goods[slot - first].ItemId, goods[slot - first].Count);
        }
    }

    public void WatchAdClick()
    {
        if (!CanWatchAd())
        {
            Message.Show(LanguageEnum.UI_Message_InternetError);
            return;
        }
        // Keeps HandleFrame from rebuilding the page when midnight passes during the video. SetUp
        // clears it after the rewards, OnWatchEarlyFinish after a video that was broken off.
        isBusy = true;
        WatchVideo(Placement, isRewarded =>
        {
            if (isRewarded)
                OnGRewardedVideoSuccessEvent();
            else
                Bus.Raise(new AdShopWatchEarlyFinishEvent());
        });
    }

    protected override void HandleCreated()
    {
        var screen = Host.Current.Screen;
        // Compares the ratio of the screen with 1080 by 1920 by multiplying crosswise, which needs
        // no division. A screen of 1080 by 2400 is taller, as 2,073,600 is less than 2,592,000,
        // and goes on to the lines below.
        if (screen.Width * 1920 >= screen.Height * 1080)
            return;
        buttomImage.Size += new Vector2(0, TallScreenExtra);
        // The cloth grows by 250 around its middle, so moving it down by half of that keeps its
        // upper edge in place.
        buttomImage.Position -= new Vector3(0, TallScreenExtra / 2, 0);
    }

    protected override void HandleStarted()
    {
        SetUp();
        Character.SetSkin($"{TranslateManager.Instance.CurrentLanguage}");
    }

    /// <summary>
    /// The countdown is null until HandleStarted has called SetUp, so enabling the page before that
    /// only adds the listeners. Later it also sets up the page anew.
    /// </summary>
    protected override void HandleEnabled()
    {
        Bus.AddListener<AdShopWatchFinishEvent>(OnWatchFinish);
        Bus.AddListener<AdShopWatchEarlyFinishEvent>(OnWatchEarlyFinish);
        // Hiding the page has ended its routines.
        if (countdown != null)
            SetUp();
    }

    protected override void HandleDisabled()
    {
        Bus.RemoveListener<AdShopWatchFinishEvent>(OnWatchFinish);
        Bus.RemoveListener<AdShopWatchEarlyFinishEvent>(OnWatchEarlyFinish);
    }

    protected override void HandleFrame()
    {
        // A new day has reset the count while the map stayed open.
        if (!isBusy && AdShop.WatchCount != WatchCount)
            SetUp();
    }

    /// <summary>
    /// Used for the large box and, through SmallSpriteOf, for the small one in the row, so both
    /// have the same colour.
    /// </summary>
    private static string SkinOf(int box) => box is 1 or 4 ? GiftBox.Blue : GiftBox.Green;

    private void OnWatchFinish(AdShopWatchFinishEvent e) => SetUp();

    private void OnWatchEarlyFinish(AdShopWatchEarlyFinishEvent e)
    {
        isBusy = false;
        ToggleButtonActive(true);
    }

    private void OnGRewardedVideoSuccessEvent()
    {
        // Must come before OpenBox, which raises the count and so moves NextBox on. With 4 videos
        // watched this shows box 4; afterwards NextBox is 0.
        OnGiftClick(AdShop.NextBox);
        var goods = AdShop.OpenBox();
        (WatchCount, WatchTick) = (AdShop.WatchCount, AdShop.WatchTick);
        VZ_GameSoundManager.Instance?.PlaySFX("AdShopGiftOpen");
        // The goods are already granted by now; the animation and the reward view only show them.
        giftBox.Play(GiftBox.Open, whenDone: () => StartRoutine(ShowRewards(goods)));
        Bus.Raise(new ResourceUpdateEvent());
        Bus.Raise(new WatchAdShopEvent(false));
    }

    private static IEnumerator ShowRewards(List<(int ItemId, int Count)> goods)
    {
        var view = VZ_UIManager.Instance.LoadPanel<VZ_UIRewardView>(VZ_UIRewardView.Panel);
        view?.Setup([.. goods.Select(static good => good.ItemId)], [.. goods.Select(static good => good.Count)], null);
        view?.Show();
        VZ_GameSoundManager.Instance?.PlaySFX("Turntable_Reward");
        // Waits until the reward view is destroyed or hidden. Only then does the finish event move
        // the page on to the next box.
        while (view.IsAlive() && view.Object.Active)
            yield return null;
        Bus.Raise(new AdShopWatchFinishEvent());
    }

    private IEnumerator crUpdateTick()
    {
        // The page turns to waiting only when time is left, so without a pause the watch button
        // does not vanish for a moment.
        if (TimeLeft > TimeSpan.Zero)
            AllowWatching(false);
        // Reads the clock anew on each pass instead of counting down, so late wake-ups do not add
        // up.
        for (var left = TimeLeft; left > TimeSpan.Zero; left = TimeLeft)
        {
            // Hours appear only while there are any: 3700 seconds give "01:01:40" and 90 give
            // "01:30".
            countDownText.Value = left.ToString(left.Hours > 0 ? @"hh\:mm\:ss" : @"mm\:ss", CultureInfo.InvariantCulture);
            yield return Wait.Seconds(1);
        }
        AllowWatching(true);
    }

    private void AllowWatching(bool isAllowed)
    {
        grayButton.Active = countDownText.Object.Active = !isAllowed;
        WatchButton.Object.Active = FreeText.Active = isAllowed;
        CharacterBack.FadeTo(isAllowed ? 1 : 0.4f, 0.4f);
        // Tells listeners outside the page whether a video may be watched now, both when a pause
        // begins and when it ends.
        Bus.Raise(new WatchAdShopEvent(isAllowed));
    }
}
