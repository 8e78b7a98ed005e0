/*
 * Reports the end of a rewarded ad over MarloEventManager to whoever made the offer. The records
 * carry no data, so the class alone tells which offer it was and how the ad ended. A listener that
 * must react to both outcomes therefore registers for two classes.
 */
using TamselFramework;

// How a rewarded ad ended. The names on "Skip", "EarlyFinish" and AdsSpinCloseEvent mean: failed or closed early.

public sealed record AdCoinShopFinishEvent : MarloGameEvent;
/// <summary>
/// Like the coin shop's event, it has no partner here for an ad that failed or was closed early.
/// </summary>
public sealed record AdExtraHammerFinishEvent : MarloGameEvent;
public sealed record AdRestoreLifeEarlyFinishEvent : MarloGameEvent;
public sealed record AdRestoreLifeFinishEvent : MarloGameEvent;
public sealed record AdRestoreTicketEarlyFinishEvent : MarloGameEvent;
public sealed record AdRestoreTicketFinishEvent : MarloGameEvent;
public sealed record AdShopWatchEarlyFinishEvent : MarloGameEvent;
public sealed record AdShopWatchFinishEvent : MarloGameEvent;
public sealed record AdsSpinCloseEvent : MarloGameEvent;
public sealed record AdsSpinEvent : MarloGameEvent;
public sealed record DoubleLoginBonusEvent : MarloGameEvent;
public sealed record DoubleLoginBonusSkipEvent : MarloGameEvent;
public sealed record FreeBoosterEvent : MarloGameEvent;
public sealed record FreeBoosterSkipEvent : MarloGameEvent;
public sealed record FreeCoinEvent : MarloGameEvent;
public sealed record FreeCoinSkipEvent : MarloGameEvent;
public sealed record FreePreItemEvent : MarloGameEvent;
public sealed record FreePreItemSkipEvent : MarloGameEvent;
public sealed record PlusFiveVideoEvent : MarloGameEvent;
public sealed record PlusFiveVideoSkipEvent : MarloGameEvent;
