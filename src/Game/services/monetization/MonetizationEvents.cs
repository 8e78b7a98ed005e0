using TamselFramework;

// How an ad ended.

public sealed record GInterstitialCloseEvent : MarloGameEvent;
public sealed record GInterstitialFailedEvent : MarloGameEvent;
public sealed record GRewardedVideoSuccessEvent : MarloGameEvent;
public sealed record GRewardedVideoFailedEvent : MarloGameEvent;
public sealed record GRewardedVideoCloseWithoutRewardedEvent : MarloGameEvent;
