/*
 * Moves the light around the ring, both at rest and in a spin, from the one frame handler.
 * StartSpin, the video's callback, draws and pays the series; then StartOneSpin, EndSpin, the
 * slot's effect and the banner take turns until the last draw leads to DisplayRewards. These steps
 * steer HandleFrame through shared fields: interval and speed set the pace, and targetTicks is 0
 * whenever no spin runs. OnResultClosed frees the button and, after a big win, chooses the next
 * one and rebuilds the slots.
 */
using System.Collections;
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>
/// The ring of slots with its running light. A watched video draws and pays a whole series at once (<see cref="LotteryRing"/>);
/// the light then only shows it, one spin for each draw.
/// </summary>
public sealed partial class LotterySpinView : Component
{
    // An interval so long that the light stands still.
    private const float Stopped = int.MaxValue;

    private readonly LotteryVideo video;
    private readonly List<int> itemList = [];
    /// <summary>
    /// Indexed by slot number, with entry 0 empty. The lit slot is therefore at
    /// currentHighlightIndex + 1, and the first index, -1, falls on the empty entry.
    /// </summary>
    private LotterySpinItem?[] currentSpinItems = [];
    private List<int> targetIndexes = [];
    private LotteryRewards spinRewards = [];
    private Routine? resetIdleRoutine;
    /// <summary>
    /// The light steps once t, the seconds since its last step, reaches interval / speed.
    /// </summary>
    private float interval, t, speed = 1;
    /// <summary>
    /// Counted in steps of the light: those taken in this spin, the one from which it slows down,
    /// and the one on which it stops.
    /// </summary>
    private int tick, slowDownTicks, targetTicks;
    /// <summary>
    /// The first counts the finished stops of the series, so it is also the index of the next draw.
    /// </summary>
    private int curSeriesNum, curBigWinId;
    private bool shouldForceGenBigWinID;

    public LotterySpinView() => video = new LotteryVideo(EPlacement.LotterySpin, StartSpin);

    /// <summary>The anchors of the slots by their numbers; entry 0 is empty.</summary>
    public required SceneObject?[] positions { get; init; }

    /// <summary>A template for each of <see cref="positions"/>.</summary>
    public required Func<SceneObject>?[] spinItems { get; init; }

    /// <summary>A template for each item that the big win may be, in the order of the table.</summary>
    public required Func<SceneObject>[] bigWinSpinItems { get; init; }

    public required Animator spinAnimator { get; init; }
    public required Func<SceneObject> luckTime { get; init; }
    public required SceneObject luckyTimeRoot { get; init; }
    public required Button spinButton { get; init; }

    // Seconds between two steps of the light, at rest and at full speed.
    public float idleInterval { get; init; } = 1;
    public float spinInterval { get; init; } = 0.08f;

    /// <summary>Whole laps of a spin, beside the way to its target.</summary>
    public int spinCircles { get; init; } = 4;

    public int slowDownSteps { get; init; } = 9;
    public float slowDownRatio { get; init; } = 1.5f;

    /// <summary>Seconds after the result has closed until the light moves again.</summary>
    public float resetIdleDelay { get; init; } = 3;

    /// <summary>The number of the lit slot less 1, like a target.</summary>
    public int currentHighlightIndex { get; private set; } = -1;

    private int SlotCount => positions.Length - 1;

    public void OnSpinButtonClicked()
    {
        LotterySound.Play(SFXName.Button_Effective);
        TryShowAd();
    }

    protected override void HandleStarted()
    {
        // Must come before the slots are filled: RefreshSpinItems looks this id up among the big
        // win's items, and an id not found there gives index -1, which throws.
        GenerateBigWinId();
        RefreshSpinItems();
        (interval, t) = (idleInterval, idleInterval / 2);
        video.ReportEntry();
    }

    protected override void HandleFrame()
    {
        t += Time.Delta;
        if (t < interval / speed)
            return;
        // Set to 0 without keeping the rest, so a long frame still moves the light by one slot
        // only.
        t = 0;
        StepLight();
        // At rest the light just walks on; the counting below belongs to a spin.
        if (targetTicks == 0)
            return;
        if (++tick >= slowDownTicks)
            SlowDown();
        // The step is already taken and counted, so the light now stands on the target.
        if (tick >= targetTicks)
            EndSpin();
    }

    protected override void HandleDestroyed() => video.Forget();

    private void TryShowAd() => video.TryShow();

    private void GenerateBigWinId() => curBigWinId = LotteryRing.ChooseBigWin(renew: shouldForceGenBigWinID);

    private void RefreshSpinItems()
    {
        foreach (var item in currentSpinItems)
            item?.Object.Destroy();
        currentSpinItems = new LotterySpinItem?[positions.Length];
        itemList.Clear();
        for (var number = 0; number < positions.Length; number++)
        {
            if (positions[number] is not { } anchor)
                continue;
            var slot = LotteryRing.Slot(number);
            itemList.Add(slot.isBigWin ? curBigWinId : slot.itemId);
            var template = slot.isBigWin ? bigWinSpinItems[slot.bigWinItems.ToList().IndexOf(curBigWinId)] : spinItems[number]!;
            var item = currentSpinItems[number] = anchor.Occupy<LotterySpinItem>(template);
            // An item without a fragment row gets a null name, which InitView shows as empty text.
            item.InitView(LotteryFragDataManager.Instance.GetDataById(itemList[^1])?.fragName, slot.count);
        }
    }

    private void StepLight()
    {
        currentSpinItems[currentHighlightIndex + 1]?.Unhighlight();
        // Wraps around after the last slot: with eight slots, index 7 is followed by 0.
        currentHighlightIndex = (currentHighlightIndex + 1) % SlotCount;
        currentSpinItems[currentHighlightIndex + 1]!.Highlight();
    }

    private void StartSpin()
    {
        spinButton.Interactable = false;
        // A reset still waiting from the last result would otherwise put the light back to its
        // idle pace in the middle of this spin.
        StopRoutine(resetIdleRoutine);
        MarloEventManager.Instance.Raise(new LotteryLockUIEvent(LockOn: true));
        GenerateTargetIndexes();
        StartOneSpin();
    }

    private void GenerateTargetIndexes()
    {
        targetIndexes = LotteryRing.DrawSeries();
        curSeriesNum = 0;
        shouldForceGenBigWinID = targetIndexes.Contains(LotteryRing.BigWinTarget);
        spinRewards = LotteryRing.Pay(targetIndexes);
    }

    private void StartOneSpin()
    {
        LotterySound.Play(SFXName.LotteryAdSpin);
        spinAnimator.SetTrigger("Spin");
        (tick, interval) = (0, spinInterval);
        var distance = targetIndexes[curSeriesNum] - currentHighlightIndex;
        // Always a way forward, plus the whole laps. From index 6 to target 2 the distance is -4,
        // so 4 steps and 4 * 8 more make 36. A target equal to the lit slot takes a full extra
        // lap, 40 steps.
        targetTicks = (distance > 0 ? distance : distance + SlotCount) + spinCircles * SlotCount;
        slowDownTicks = targetTicks - slowDownSteps;
    }

    private void SlowDown()
    {
        // Grows from 0 to 1 over the last nine steps. In a spin of 36 steps, step 27 gives 0 and
        // keeps 0.08 s; step 30 gives (1/3)^1.5, about 0.19, and so 0.26 s; step 35 gives the
        // longest wait, about 0.85 s.
        var slowed = MathF.Pow(1 - (float)(targetTicks - tick) / slowDownSteps, slowDownRatio);
        interval = float.Lerp(spinInterval, idleInterval, Math.Clamp(slowed, 0, 1));
    }

    private void EndSpin()
    {
        tick = slowDownTicks = targetTicks = 0;
        interval = Stopped;
        spinAnimator.SetTrigger("End");
        // Counted up first, so the first stop has pace 1 and the second 1.25. The next spin keeps
        // the pace of the stop before it.
        speed = SpinPace.At(++curSeriesNum);
        // In a series of three, stops 1 and 2 lead to a banner and stop 3 to the rewards.
        currentSpinItems[currentHighlightIndex + 1]!.ShowEffect(curSeriesNum < targetIndexes.Count ? ShowLuckyTime : DisplayRewards, curSeriesNum);
    }

    private void ShowLuckyTime()
    {
        var banner = luckTime();
        luckyTimeRoot.Children.Add(banner);
        // The banner destroys itself when its clip ends and then starts the next spin, which reads
        // the draw at curSeriesNum.
        banner.Get<LotteryLuckyTime>()!.InitView(curSeriesNum, StartOneSpin);
    }

    private void DisplayRewards()
    {
        MarloEventManager.Instance.Raise(new LotteryLockUIEvent(LockOn: false));
        // The lock is lifted here, but the spin button stays off until the result has closed.
        MarloEventManager.Instance.Raise(new LotteryDisplayRewardsEvent(spinRewards, OnResultClosed));
    }

    private void OnResultClosed()
    {
        spinButton.Interactable = true;
        resetIdleRoutine = StartRoutine(ResetToIdle());
        MarloEventManager.Instance.Raise(new LotteryRefreshItemEvent());
        if (!shouldForceGenBigWinID)
            return;
        Host.Current.Log.Info("Re-Generate BigWinItem!");
        GenerateBigWinId();
        RefreshSpinItems();
        // The rebuilt slots come without light, and the light stands still until the reset, so the
        // slot it stopped on must be lit again.
        currentSpinItems[currentHighlightIndex + 1]!.Highlight();
    }

    private IEnumerator ResetToIdle()
    {
        // The time since the stop runs on in t during this wait, so the light takes its first step
        // as soon as the idle pace is back.
        yield return Wait.Seconds(resetIdleDelay);
        (interval, speed) = (idleInterval, 1);
    }
}
