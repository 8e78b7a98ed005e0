/*
 * Lets a component ask for something on screen without knowing the view that does it. The sender
 * raises a record, and the bus calls the handlers before the raise returns. If no handler is
 * registered at that moment, the request is dropped and not kept for later. Lists, callbacks and
 * scene objects travel as references, so sender and handlers hold the same ones.
 */
using TamselFramework;

// Requests to open, close or play something on screen, and the news that a view has closed.

public sealed record BattleItemViewShowEvent(int itemId, bool autoFunc = false) : MarloGameEvent;
public sealed record BattleItemViewCloseEvent(int itemId) : MarloGameEvent;

/// <summary>
/// Built without arguments it carries Show = false and all three Hide flags set, so a sender that
/// wants to show the overlay has to say so.
/// </summary>
public sealed record OrmunOverlayShowEvent(
    bool Show = false, bool HideTop = true, bool HideBottom = true, bool HideGrid = true) : MarloGameEvent;

/// <summary>Flies <paramref name="flyingObject"/> to the counter of the top bar that <paramref name="targetId"/> names.</summary>
public sealed record PlayMapGiftGainingEvent(
    SceneObject flyingObject, int targetId, float duration, int count, float jump,
    Ease easeType = Ease.OutQuad, bool isVertical = false) : MarloGameEvent;

public sealed record ShowDiamondEvent(bool bForce = false) : MarloGameEvent;
public sealed record ShowInputViewEvent(Callback<string> callback, string placeholder = "", int charLimit = 0) : MarloGameEvent;
public sealed record ShowMessageEvent(string message, string? extra = null) : MarloGameEvent;
/// <summary>
/// Has the same shape as ShowRewardEvent but is a class of its own, so handlers of one don't hear
/// the other.
/// </summary>
public sealed record ShowRewardAnimEvent(List<int> itemIDList, List<int> itemCountList) : MarloGameEvent;

/// <summary>
/// Ids and counts belong together by position, so both lists need the same length. As lists compare
/// by reference, two events with equal numbers in separate lists are not equal.
/// </summary>
public sealed record ShowRewardEvent(List<int> ItemIds, List<int> ItemCounts) : MarloGameEvent
{
    /// <summary>
    /// Wraps a single reward in two lists of one entry: (5, 3) becomes [5] and [3].
    /// </summary>
    public ShowRewardEvent(int itemId, int itemCount) : this([itemId], [itemCount]) { }
}

/// <summary>Holds either a reward list or, with <see cref="useItemID"/> set, ids and counts.</summary>
public sealed record ShowRewardViewEvent : MarloGameEvent
{
    /// <summary>
    /// Null when the event was built from ids and counts, so look at useItemID first.
    /// </summary>
    public RewardList? rewardList { get; }
    public bool useItemID { get; }
    public List<int>? itemIDList { get; }
    public List<int>? itemCountList { get; }
    public string? claimText { get; }

    /// <summary>
    /// Leaves useItemID false and both id lists null.
    /// </summary>
    public ShowRewardViewEvent(RewardList rewardList, string? claimText = null)
    {
        this.rewardList = rewardList;
        this.claimText = claimText;
    }

    public ShowRewardViewEvent(List<int> itemIDList, List<int> itemCountList, string? claimText = null)
    {
        useItemID = true;
        this.itemIDList = itemIDList;
        this.itemCountList = itemCountList;
        this.claimText = claimText;
    }
}

public sealed record ShowTipsViewEvent(Callback callback, string message) : MarloGameEvent;
public sealed record ShowUnlimitedViewEvent(int hours) : MarloGameEvent;

/// <summary>Changes the count of open popups by +1 or -1.</summary>
public sealed record UpdatePopupLayerCount(int changeValue) : MarloGameEvent;

/// <summary>A star of the result view has arrived.</summary>
public sealed record UpdateStarInfoEvent(int starCount, bool bPostTreasure) : MarloGameEvent;

/// <summary>
/// Carries nothing that names its sender, so a handler can't tell from the event whose mask it is.
/// </summary>
public sealed record AddMask : MarloGameEvent;
public sealed record RemoveMask : MarloGameEvent;

public sealed record CloseUnlimitedViewEvent : MarloGameEvent;
public sealed record HiliteDiamondEvent : MarloGameEvent;
public sealed record InitTableFinishedEvent : MarloGameEvent;
public sealed record ResumeBGMEvent : MarloGameEvent;
public sealed record ShowAchievementEvent : MarloGameEvent;
public sealed record ShowAskForStaminaEvent : MarloGameEvent;
public sealed record ShowElementDetailEvent : MarloGameEvent;
public sealed record ShowFeedbackEvent : MarloGameEvent;
public sealed record ShowFreeSkinEvent : MarloGameEvent;
public sealed record ShowGoldEvent : MarloGameEvent;
public sealed record ShowNextPanel : MarloGameEvent;
public sealed record ShowNoStaminaEvent : MarloGameEvent;
public sealed record ShowSendStaminaEvent : MarloGameEvent;
public sealed record StartLevelViewShowEvent : MarloGameEvent;
public sealed record UnloadCharacterEvent : MarloGameEvent;

/// <summary>
/// The bus doesn't search base classes, so a listener registers separately for each closing it
/// waits for.
/// </summary>
public sealed record CommonPopupCloseEvent : MarloGameEvent;
public sealed record DiamondViewPostCloseEvent : MarloGameEvent;
public sealed record FeedbackCloseEvent : MarloGameEvent;
public sealed record GoldViewPostCloseEvent : MarloGameEvent;
public sealed record PackSalePostCloseEvent : MarloGameEvent;
public sealed record RestoreLifePostCloseEvent : MarloGameEvent;
public sealed record RestoreTicketPostCloseEvent : MarloGameEvent;
