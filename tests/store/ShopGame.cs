using TamselFramework;

namespace Tests.Store;

/// <summary>A gallery scene of the shops, with what their tests ask of it.</summary>
internal sealed class ShopGame : HeadlessGame
{
    private static readonly int[] countedItems = [1, 401, 402, 403, 501, 502, 503];

    public ShopGame(string scene, HeadlessOptions? options = null) : base((options ?? new()) with { Scene = scene }) => Arrive();

    /// <summary>The names of the events that end a purchase, and each block and unblock, in their order.</summary>
    public List<string> Heard { get; } = [];

    public List<string> Messages { get; } = [];

    public static int UnlimitedMinutes =>
        Status.HaveUnlimitedStamina() ? (int)Math.Round(new TimeSpan(Status.GetUnlimitedStaminaTicks() - UnbiasedTime.Instance.Now.Ticks).TotalMinutes) : 0;

    /// <summary>What a new player has gained, such as "1:500 401:2 60min".</summary>
    public static string Goods => string.Join(' ', countedItems
        .Select(id => (id, count: Count(id))).Where(item => item.count > 0).Select(item => $"{item.id}:{item.count}")
        .Concat(UnlimitedMinutes > 0 ? [$"{UnlimitedMinutes}min"] : []));

    /// <summary>Waits for the scene, also after a restart, and listens to it.</summary>
    public void Arrive()
    {
        Until<Gallery.StoreStage>();
        Pass(1);
        var bus = MarloEventManager.Instance;
        bus.AddListener<ShowMessageEvent>(e => Messages.Add(e.message));
        bus.AddListener<BlockUserInput>(e => Heard.Add(e.bBlockInput ? "block" : "unblock"));
        Hear<DiamondPurchaseSucceedEvent>();
        Hear<FinishNoAdsPurchaseEvent>();
        Hear<ShowUnlimitedViewEvent>();
        Hear<CloseUnlimitedViewEvent>();
        Hear<OnCloseEvent>();

        void Hear<T>() where T : MarloGameEvent => bus.AddListener<T>(_ => Heard.Add(typeof(T).Name));
    }

    public List<string> ClaimRewards() => ClaimRewards(this);

    /// <summary>Takes the rewards of the reward view, and returns the counts that it showed.</summary>
    public static List<string> ClaimRewards(HeadlessGame game)
    {
        var view = game.Until<VZ_UIRewardView>();
        var counts = view.Object.GetAllInChildren<RewardItem>().ConvertAll(item => item.countTxt.Value);
        game.Tap("XQ_RewardView/UI_Button_Claim");
        game.Until(() => !view.IsAlive());
        game.Step(2);
        return counts;
    }
}
