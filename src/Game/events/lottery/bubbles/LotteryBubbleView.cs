/*
 * Runs the bubble board on screen, from the visit's start to the closing of a reward. Starting
 * updates the stored board and then builds an item for each occupied position. A tap only stores a
 * payout in onAdVideoSuccess and asks for a video; OnVideoWatched runs that payout, which removes
 * the bubble, pays and raises the event that shows the reward. When the result is closed,
 * OnResultClosed may lay out the second board.
 */
using Quarvel.Air.Monetization;
using TamselFramework;
using static VZ_UserStatus;

/// <summary>Shows the board of <see cref="LotteryBubbles"/>. A tapped bubble pops and pays once its video has been watched.</summary>
public sealed partial class LotteryBubbleView : Component
{
    private readonly LotteryVideo video;
    private readonly LotteryBubbleItem?[] currentBubbleItems = new LotteryBubbleItem?[LotteryBubbles.Positions + 1];
    /// <summary>
    /// The payout of the bubble tapped last. Another tap before a video has been watched replaces
    /// it.
    /// </summary>
    private Action? onAdVideoSuccess;

    /// <summary>
    /// Set here because a field initializer can't refer to the instance method OnVideoWatched.
    /// </summary>
    public LotteryBubbleView() => video = new LotteryVideo(EPlacement.LotteryBubble, OnVideoWatched);

    /// <summary>The templates by bubble id; entry 0 is empty.</summary>
    public required Func<SceneObject>?[] bubbleItems { get; init; }

    /// <summary>The anchors by position; entry 0 is empty.</summary>
    public required SceneObject?[] positions { get; init; }

    /// <summary>What a bubble leaves behind. It destroys itself.</summary>
    public required Func<SceneObject> popEffect { get; init; }

    // The bubble machine, while the day has bubbles and after its last one.
    public required SceneObject awakeNode { get; init; }
    public required SceneObject asleepNode { get; init; }

    public void TryShowAd() => video.TryShow();

    public void DisplayReward(int itemId, int count)
    {
        Host.Current.Log.Info($"DisplayReward: {itemId}/{count}");
        MarloEventManager.Instance.Raise(new LotteryDisplayRewardsEvent(new() { [itemId] = count }, OnResultClosed));
    }

    protected override void HandleStarted()
    {
        // Must come first: the two calls below read the stored board that this brings up to date.
        LotteryBubbles.StartVisit();
        ShowBubbles();
        ShowMachine();
        video.ReportEntry();
    }

    protected override void HandleDestroyed() => video.Forget();

    private void ShowBubbles()
    {
        for (var position = 1; position < positions.Length; position++)
            if (positions[position] is { } anchor && LotteryBubbles.At(position) is { } bubble)
            {
                var item = currentBubbleItems[position] = anchor.Occupy<LotteryBubbleItem>(bubbleItems[bubble.Id]!);
                // The lambda needs a copy, as all passes of a for loop share one variable, which
                // would be past the last position by the time of a tap.
                var tapped = position;
                item.bubbleAction = () => OnBubbleTapped(tapped, bubble);
                item.Float(position);
            }
    }

    private void ShowMachine() => (awakeNode.Active, asleepNode.Active) = (!LotteryBubbles.IsUsedUp, LotteryBubbles.IsUsedUp);

    private void OnBubbleTapped(int position, LotteryBubbleData bubble)
    {
        // A fixed amount is settled at the tap, before the video: with 400 left and a roll of +10
        // it is 41. A random prize is drawn only after the video, so its 0 here is not used.
        var amount = bubble.isRandom ? 0 : LotteryBubbles.DrawAmount(bubble);
        onAdVideoSuccess = () =>
        {
            RemoveBubble(position);
            if (bubble.isRandom)
                GetRandomReward(bubble);
            else
                Pay(bubble, bubble.itemId, amount, isFragment: true);
        };
        TryShowAd();
    }

    private void OnVideoWatched()
    {
        var pop = onAdVideoSuccess;
        // Cleared before the call, so that one tap can't pay twice.
        onAdVideoSuccess = null;
        pop?.Invoke();
        VZ_UserStatusManager.Instance.AddStatus(StatusType.LotteryBubbleTimes, 1);
    }

    private void RemoveBubble(int position)
    {
        positions[position]!.Occupy<Component>(popEffect);
        currentBubbleItems[position]!.Object.DestroyNow();
        currentBubbleItems[position] = null;
        // Empties the stored slot too, or the bubble would be back at the next visit. TryRefill
        // also counts on it to see an empty board.
        LotteryBubbles.Remove(position);
    }

    private void GetRandomReward(LotteryBubbleData bubble)
    {
        var prize = LotteryBubbles.DrawPrize();
        Pay(bubble, prize.itemId, prize.count, prize.isFrag);
    }

    private void Pay(LotteryBubbleData bubble, int item, int count, bool isFragment)
    {
        LotteryBubbles.Pay(bubble, item, count, isFragment);
        DisplayReward(item, count);
    }

    private void OnResultClosed()
    {
        MarloEventManager.Instance.Raise(new LotteryRefreshItemEvent());
        if (LotteryBubbles.TryRefill())
            ShowBubbles();
        // Needed without a refill too: after the last bubble of the second board TryRefill returns
        // false, and the machine must go to sleep.
        ShowMachine();
    }
}
