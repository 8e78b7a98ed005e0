/*
 * Turns news of ads into work for the main thread: a listener queues one of these objects, and
 * QZ_GameAdsMessageManager calls Pop on each in the order of arrival. Pop raises a game event or
 * calls a static method at once, except after a closed video, where it starts a routine that
 * settles the outcome a little later.
 */
using System.Collections;
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>An item of <see cref="QZ_GameAdsMessageManager"/>.</summary>
public class AdsGameEvent
{
    /// <summary>Runs on the main thread.</summary>
    public virtual void Pop() { }
}

public sealed class RewardedVideoOpenGameEvent : AdsGameEvent
{
    public override void Pop() => MarloEventManager.Instance.Raise(new GRewardedVideoOpenEvent());
}

public sealed class RewardedVideoCloseGameEvent : AdsGameEvent
{
    public override void Pop() => MarloEventManager.Instance.Raise(new GRewardedVideoCloseEvent());
}

/// <summary>Gives the reward a moment to arrive after the close. If the scene ends first, nobody hears the outcome.</summary>
public sealed class EnumRewardedVideoAdClosedEvent : AdsGameEvent
{
    private const float RewardGrace = 0.1f;

    public override void Pop()
    {
        // Pop runs while PopEvents holds its lock, so the wait goes into a routine and the rest of
        // the queue is not held up.
        if (VZ_SceneBase.CurrentScene is { } scene && scene.IsAlive())
            scene.StartRoutine(AdClosedEvent());
    }

    private static IEnumerator AdClosedEvent()
    {
        yield return Wait.Seconds(RewardGrace);
        // Read only after the wait, so a completion that comes just after the close still counts.
        // Without a manager the pattern does not match, and the video ends as unrewarded.
        if (QZ_OrvikAdsManager.Instance is { CompleteReward: true })
            MarloEventManager.Instance.Raise(new GRewardedVideoSuccessEvent());
        else
            MarloEventManager.Instance.Raise(new GRewardedVideoCloseWithoutRewardedEvent());
    }
}

public sealed class InterstitialOpenEvent : AdsGameEvent
{
    public override void Pop() => MarloEventManager.Instance.Raise(new GInterstitialOpenEvent());
}

public sealed class InterstitialCloseEvent : AdsGameEvent
{
    public override void Pop() => MarloEventManager.Instance.Raise(new GInterstitialCloseEvent());
}

public sealed class ReportImpressionGameEvent : AdsGameEvent
{
    public override void Pop() => QZ_OrvikAttributeManager.ReportImpression();
}

public sealed class RewardedVideoPlaySuccessGameEvent : AdsGameEvent
{
    public override void Pop() => QZ_MonetizationUtility.RewardedVideoPlaySuccess();
}

public sealed class InterstitialPlaySuccessGameEvent : AdsGameEvent
{
    public override void Pop() => QZ_MonetizationUtility.InterstitialPlaySuccess();
}
