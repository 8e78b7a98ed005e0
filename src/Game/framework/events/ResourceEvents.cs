using TamselFramework;

// Something the player owns has changed, or has been replaced by another save. Counters read the new value themselves.

public sealed record CashUpdateEvent : MarloGameEvent;
public sealed record CoinUpdateEvent : MarloGameEvent;
public sealed record MapRewardCollectEvent : MarloGameEvent;
public sealed record RefillLifeEvent : MarloGameEvent;
public sealed record ResourceUpdateEvent : MarloGameEvent;
public sealed record TicketUpdateEvent : MarloGameEvent;
public sealed record UpdateBattleItemEvent(int itemId) : MarloGameEvent;
public sealed record UpdateLevelEvent : MarloGameEvent;
public sealed record UpdatePackSaleEvent : MarloGameEvent;
public sealed record UpdateTicketEvent : MarloGameEvent;
