using StandIns;
using static VZ_UserStatus;

namespace Tests.Events;

/// <summary>A game with the shipped tables that has just scrolled down to the lottery's ring. Its videos are short and pay.</summary>
public sealed class LotteryVisit : HeadlessGame
{
    public const int Stub = 2005;

    /// <param name="options">With them it begins elsewhere, and waits for nothing.</param>
    public LotteryVisit(HeadlessOptions? options = null) : base(options ?? new() { Scene = "lottery" })
    {
        World.Ads.Script(AdEnding.Reward, 0.2f);
        if (options == null)
            Arrive();
    }

    public LotteryView View => Host.Scenes.Find<LotteryView>()!;

    public int BubbleCount => Host.Scenes.FindAll<LotteryBubbleItem>().Count;

    public void Arrive()
    {
        Until<LotteryView>();
        Until(() => !View.mainUIClickMask.Active);
    }

    public void Leave()
    {
        Tap("Lottery/Exit");
        Until(() => !LotteryScene.IsLoaded);
    }

    public void ScrollUp()
    {
        Host.Input.Wheel(new(540, 960), 10);
        Pass(1.5f);
    }

    /// <summary>Watches the video of a series whose draws are scripted, up to the frame in which it begins.</summary>
    /// <param name="parts">The pick, the luck, the next pick and so on, each from 0 to 1.</param>
    public void Spin(params float[] parts)
    {
        // The advert draws random numbers too, so the script comes with its end.
        World.Ads.RewardedVideoEnded += Script;
        Tap("Wagon/Spin");
        Until(() => View.mainUIClickMask.Active);
        World.Ads.RewardedVideoEnded -= Script;

        void Script() => Host.Random.ScriptParts(parts);
    }

    /// <summary>Waits for the result view, reads it and closes it.</summary>
    public List<(int Item, string Count, bool IsLit)> TakeResult()
    {
        var result = Until<LotteryResultView>();
        List<(int, string, bool)> shown =
            [.. result.Object.GetAllInChildren<LotteryBonusItem>().Select(bonus => (bonus.itemId, bonus.txtCount.Value, bonus.lightAnimator.Enabled))];
        Dismiss(result, "OK");
        return shown;
    }

    /// <summary>Taps a button of a popup twice, and waits until the popup is gone.</summary>
    public void Dismiss(VZ_UIMoveAnimationView popup, string button)
    {
        Pass(0.5f);
        var point = Host.Input.Reach($"{popup.Name}/{button}")!.Value;
        Tap(point);
        Tap(point);
        Until(() => !popup.IsAlive());
    }
}
