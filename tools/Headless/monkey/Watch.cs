using System.Text.RegularExpressions;
using TamselFramework;

namespace Headless;

/// <summary>What must hold whatever a hand does. It throws a <see cref="MonkeyFaultException"/> at the first thing that doesn't.</summary>
internal sealed partial class Watch(MonkeyGame game)
{
    private const float LookEvery = 0.25f, LongestCurtain = 20, LongestStrayCount = 3, LongestTwins = 2, LongestLag = 5;

    /// <summary>Parts of the error lines with which the game reports a service that fails.</summary>
    private static readonly string[] outsideErrors = ["ShowFailedEvent", "GetGDPRMessage", "Could not resolve all Firebase dependencies"];

    private readonly Dictionary<string, double> since = [];
    private VZ_SceneBase? counting;
    private int faultsRead, popupCount, popupsUnderCurtain;
    private bool wasSwitching, hadCurtain, wasWon;
    private double nextLook;

    /// <summary>A stand-in has been told to fail, or to have no advert, since the game started.</summary>
    public bool OutsideFails { get; set; }

    public HashSet<string> Views { get; } = [];

    public int LevelsWon { get; private set; }

    /// <summary>A new process has started.</summary>
    public void Begin()
    {
        ReadLog();
        (OutsideFails, wasSwitching, hadCurtain, popupsUnderCurtain) = (false, false, false, 0);
        since.Clear();
        MarloEventManager.Instance.AddListener<UpdatePopupLayerCount>(e =>
        {
            // A switch destroys popups without closing them, so each scene counts anew. One that a late answer has opened since then stays.
            if (counting != VZ_SceneBase.CurrentScene)
                (counting, popupCount) = (VZ_SceneBase.CurrentScene, popupsUnderCurtain);
            popupCount += e.changeValue;
        });
    }

    /// <summary>After each frame.</summary>
    public void Check()
    {
        ReadLog();
        if (!VZ_GDEDataManagerEx.GotData())
            return;
        Demand(popupCount >= 0, "more popups have closed than were open");
        if (VZ_UILoadLevelManager.IsSwitching)
            popupsUnderCurtain = VZ_GameInitLoading.root.Children.Count(static panel => panel.Active && panel.Get<VZ_UIMoveAnimationView>() != null);
        CheckCurtain();
        CheckCounts();
        var isWon = QZ_NerraGameMain.IsGamePlaying && PlayedLevel.Game.Level is { TrueForWin: true };
        (LevelsWon, wasWon) = (LevelsWon + (isWon && !wasWon ? 1 : 0), isWon);
        if (game.Played < nextLook)
            return;
        nextLook = game.Played + LookEvery;
        CheckViews();
        CheckTexts();
        CheckCounters();
    }

    private static void Demand(bool holds, string fault)
    {
        if (!holds)
            throw new MonkeyFaultException(fault);
    }

    private static void CheckCounts()
    {
        foreach (var (id, count) in VZ_UserItemManager.Instance.GetCurrentUserItems())
            if (count < 0)
                throw new MonkeyFaultException($"the count of item {id} is below zero");
        Demand(!QZ_NerraGameMain.IsGamePlaying || PlayedLevel.Game.Level is not { LeftStep: < 0 }, "the moves are below zero");
    }

    private void ReadLog()
    {
        while (faultsRead < game.Faults.Count)
        {
            var line = game.Faults[faultsRead++];
            Demand(OutsideFails && outsideErrors.Any(line.Contains), line.Trim());
        }
    }

    /// <summary>The curtain takes the pointer, so a switch that begins while it shows was left over from before.</summary>
    private void CheckCurtain()
    {
        var (isSwitching, hasCurtain) = (VZ_UILoadLevelManager.IsSwitching, VZ_UILoadingProgress.Instance?.root.Active == true);
        Demand(!isSwitching || wasSwitching || !hadCurtain, "a second curtain closes before the first has opened");
        (wasSwitching, hadCurtain) = (isSwitching, hasCurtain);
        Limit(hasCurtain, LongestCurtain, "the curtain stays");
    }

    private void CheckViews()
    {
        var views = game.Host.Scenes.FindAll<VZ_UIMoveAnimationView>();
        foreach (var view in views)
            if (Views.Add(view.GetType().Name))
                game.Note($"first sees {view.GetType().Name}");

        var panels = VZ_GameInitLoading.root.Children.Where(static panel => panel.Active).ToList();
        var twin = panels.Where(static panel => panel.Get<VZ_UIMoveAnimationView>() is not (null or VZ_UICommonPopup))
            .CountBy(static panel => panel.Name).FirstOrDefault(static named => named.Value > 1).Key;
        Limit(twin != null, LongestTwins, "a popup is open twice", twin);

        var isStray = VZ_GameInitLoading.Instance is { } home && !home.HaveNoPopups() && panels.Count == 0 && !LotteryScene.IsLoaded
            && game.Host.Input.FrontMost(game.Host.Screen.Size / 2)?.IsBelow(home.Content) == true;
        Limit(isStray, LongestStrayCount, "the map counts a popup, and none is open");
    }

    private void CheckCounters()
    {
        var items = VZ_UserItemManager.Instance;
        var (coins, cash) = (items.GetCount(VZ_UserItem.diamondId), items.GetCount(VZ_UserItem.dollarId));
        var lagging = !HeadlessGame.IsOnMap ? null : game.Host.Scenes.FindAll<VZ_UILoadingCoin>().Find(counter => counter.coinType switch
        {
            VZ_UILoadingCoin.Coins => counter.diamond.Value != VZ_GameUtility.TransformToShorterForm(coins),
            VZ_UILoadingCoin.Cash => Digits(counter.diamond.Value) != Digits(VZ_GameUtility.TransformDollar(cash, 0)),
            _ => false,
        });
        Limit(lagging != null, LongestLag, "a counter of the map shows another amount than the player has",
            $"\n{lagging?.diamond.Value} for {coins} coins and {cash} cash");

        static string Digits(string text) => string.Concat(Tags().Replace(text, "").Where(char.IsAsciiDigit));
    }

    private void CheckTexts()
    {
        foreach (var item in game.Host.DrawOrder.BackToFront())
            if (item.Graphic is Text { ReadsTags: true } text && Nonsense().IsMatch(text.Value) && !IsLifeCost(text.Object))
                throw new MonkeyFaultException($"{text.Object.Path} shows nonsense:\n{text.Value}");

        // The one number that is meant to be below zero.
        static bool IsLifeCost(SceneObject label) => label.GetInParents<VZ_UISettingView>()?.LifeCosts.Contains(label.Parent!) == true;
    }

    [GeneratedRegex("<.*?>")]
    private static partial Regex Tags();

    /// <summary>A number below zero, or none at all, or a placeholder that was not filled.</summary>
    [GeneratedRegex(@"(?<![\w%])-\d|:-\d|\bNaN\b|\{\d\}")]
    private static partial Regex Nonsense();

    /// <summary>For what may be so for a moment, but not for long.</summary>
    private void Limit(bool isSo, float seconds, string fault, string? detail = null)
    {
        if (!isSo)
            since.Remove(fault);
        else if (!since.TryAdd(fault, game.Played) && game.Played - since[fault] > seconds)
            throw new MonkeyFaultException(detail == null ? fault : $"{fault}: {detail}");
    }
}
