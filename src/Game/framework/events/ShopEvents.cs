using TamselFramework;

/// <summary>A boost or power was bought in the item purchase view.</summary>
public sealed record BattleItemViewBuySuccess(int itemID) : MarloGameEvent;

/// <summary>A coin pack was bought.</summary>
public sealed record DiamondPurchaseSucceedEvent(bool bUnlimited, int purchasePrice) : MarloGameEvent;

/// <summary>The reward view of a bought shop item has closed.</summary>
public sealed record OnCloseEvent(GameEventType type) : MarloGameEvent
{
    public new GameEventType GetType() => type;
}

/// <summary>Switches the button of the ad shop on or off.</summary>
public sealed record WatchAdShopEvent(bool bActive) : MarloGameEvent;

public sealed record FinishNoAdsPurchaseEvent : MarloGameEvent;
public sealed record FinishPurchaseEvent : MarloGameEvent;
public sealed record HideRedeemPanel : MarloGameEvent;
public sealed record PurchaseBrenvikPackEvent : MarloGameEvent;
public sealed record RefreshCashGridEvent : MarloGameEvent;
public sealed record RefreshCashHistoryEvent : MarloGameEvent;
public sealed record RefreshExtraBoosterEvent : MarloGameEvent;
public sealed record ShopOperationEvent : MarloGameEvent;
public sealed record StartPurchaseEvent : MarloGameEvent;
public sealed record UpdatePackCellEvent : MarloGameEvent;
