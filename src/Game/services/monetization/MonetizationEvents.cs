using TamselFramework;

namespace Quarvel.Air.Monetization;

// A rewarded ad raises open, close, and then success or close without reward; or only failed.

public sealed record GRewardedVideoOpenEvent : MarloGameEvent;
public sealed record GRewardedVideoCloseEvent : MarloGameEvent;
public sealed record GRewardedVideoSuccessEvent : MarloGameEvent;
public sealed record GRewardedVideoCloseWithoutRewardedEvent : MarloGameEvent;
public sealed record GRewardedVideoFailedEvent : MarloGameEvent;

// An interstitial raises open and close; or only failed.

public sealed record GInterstitialOpenEvent : MarloGameEvent;
public sealed record GInterstitialCloseEvent : MarloGameEvent;
public sealed record GInterstitialFailedEvent : MarloGameEvent;
