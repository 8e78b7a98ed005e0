using TamselFramework;

/// <summary>A counter of the top bar. It runs to a new amount when the bus tells of one.</summary>
public sealed class VZ_UILoadingCoin : Component
{
    public const int Coins = 0, Cash = 1, Tickets = 2;

    private int oldValue, newValue, tempValue;
    private Tween? tween;

    /// <summary>Coins, Cash or Tickets; any other value shows nothing.</summary>
    public int coinType { get; init; }
    public required Text diamond { get; init; }

    /// <summary>It plays its clip, if it has one, when the amount rises.</summary>
    public required Image Icon { get; init; }

    /// <summary>By <see cref="coinType"/>. That of cash follows the player's region instead.</summary>
    public required Sprite?[] icons { get; init; }

    /// <summary>What a level's prize has granted counts only when it has flown here.</summary>
    private int CountedValue => coinType switch
    {
        Coins => VZ_UserItemManager.Instance.GetCount(VZ_UserItem.diamondId) - VZ_UserStatusManager.LevelPassDiamond,
        Cash => VZ_UserItemManager.Instance.GetCount(VZ_UserItem.dollarId) - VZ_UserStatusManager.LevelPassDollar,
        Tickets => VZ_UserItemManager.Instance.GetCount(VZ_UserItem.Ticket),
        _ => 0,
    };

    public void OnClick() { }

    // In HandleStarted, the first frame of the map would show an empty counter.
    protected override void HandleEnabled()
    {
        Show(oldValue = newValue = CountedValue);
        Icon.Sprite = (coinType == Cash ? TranslateManager.Instance.TranslateItem($"{LanguageSprite.Dollar}") : icons.ElementAtOrDefault(coinType))
            ?? Icon.Sprite;

        var bus = MarloEventManager.Instance;
        bus.AddListener<ResourceUpdateEvent>(Count);
        if (coinType == Coins)
            bus.AddListener<CoinUpdateEvent>(Count);
        else if (coinType == Cash)
            bus.AddListener<CashUpdateEvent>(Count);
        else if (coinType == Tickets)
            bus.AddListener<TicketUpdateEvent>(Count);
    }

    protected override void HandleDisabled()
    {
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<ResourceUpdateEvent>(Count);
        bus.RemoveListener<CoinUpdateEvent>(Count);
        bus.RemoveListener<CashUpdateEvent>(Count);
        bus.RemoveListener<TicketUpdateEvent>(Count);
    }

    /// <summary>Always from the number shown, so that a count which is overtaken can't end on its old target.</summary>
    private void Count(MarloGameEvent e)
    {
        tween?.Stop();
        var target = CountedValue;
        if (target > newValue)
            Icon.Get<ClipPlayer>()?.Play();
        (oldValue, newValue) = (tempValue, target);
        // Linked to the number: a tap stops the tweens of the counter itself.
        if (newValue != oldValue)
            tween = Host.Current.Tweens.Number(0, 1, VZ_OsgarGlobals.Instance.AddMoneyNumberChangeTime, ShowPart).LinkTo(diamond.Object);
    }

    private void ShowPart(float part) => Show((int)Math.Floor(double.Lerp(oldValue, newValue, part)));

    private void Show(int value)
    {
        tempValue = value;
        diamond.Value = coinType switch
        {
            Coins => VZ_GameUtility.TransformToShorterForm(value),
            Cash => VZ_GameUtility.TransformDollar(value, 40),
            Tickets => $"{value}",
            _ => "",
        };
    }
}
