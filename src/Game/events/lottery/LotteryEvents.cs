using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>A series of spins begins or ends; meanwhile the lottery takes no input.</summary>
public sealed record LotteryLockUIEvent(bool LockOn) : MarloGameEvent;

/// <summary>Something has been granted, and is to be shown.</summary>
/// <param name="IsIK">Shows it with the result view's second set of templates.</param>
public sealed record LotteryDisplayRewardsEvent(LotteryRewards Rewards, Action? OnClose, bool IsIK = false) : MarloGameEvent;

/// <summary>A video was asked for, and none is loaded.</summary>
public sealed record LotteryNoAdFilledEvent(EPlacement Placement) : MarloGameEvent;

/// <summary>A video is loaded, but its placement cools down or has reached its limit.</summary>
public sealed record LotteryAdInCDOrLimitedEvent(EPlacement Placement) : MarloGameEvent;

/// <summary>A video failed, or was closed early.</summary>
public sealed record LotteryAdFailedEvent(EPlacement Placement) : MarloGameEvent;

/// <summary>A result view has closed, so the booth may show the new counts.</summary>
public sealed record LotteryRefreshItemEvent : MarloGameEvent;

/// <summary>The player has left the lottery.</summary>
public sealed record LotteryIconTipRefreshEvent : MarloGameEvent;
