namespace Headless;

/// <summary>
/// An impatient player: taps, drags, types and presses Escape anywhere in the whole game, also while things move and while
/// <see cref="Mishaps"/> happen. Now and then it stops, to see that there is a <see cref="WayOut"/>. A seed always plays the same run.
/// </summary>
public sealed class Monkey
{
    private readonly MonkeyGame game;
    private readonly Hand hand;
    private readonly Mishaps mishaps;
    private readonly Dictionary<string, int> tapped = [];

    private Monkey(MonkeyGame game) => (this.game, hand, mishaps) = (game, new Hand(game), new Mishaps(game));

    /// <summary>The classes of all views that a run could report.</summary>
    public static IEnumerable<string> AllViews
    {
        get
        {
            var views = typeof(VZ_UIMoveAnimationView).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(VZ_UIMoveAnimationView))).ToList();
            return views.Where(view => !view.IsAbstract && !views.Exists(other => other.BaseType == view)).Select(static view => view.Name).Order();
        }
    }

    private Random Random => game.Random;

    /// <param name="seed">Also chooses the player to start with, and the country.</param>
    /// <param name="assets">Without them, the content beside the program.</param>
    /// <param name="trace">Hears of each action and of each line of the log.</param>
    /// <param name="prepare">Runs before the first frame.</param>
    public static MonkeyReport Run(int seed, float seconds, AssetSource? assets = null, Action<string>? trace = null, Action<HeadlessGame>? prepare = null)
    {
        var starts = Enum.GetValues<MonkeyStart>();
        var start = starts[seed % starts.Length];
        using var game = new MonkeyGame(assets, seed, start, trace);
        prepare?.Invoke(game);
        var monkey = new Monkey(game);
        string? fault = null;
        try
        {
            monkey.Play(seconds);
        }
        catch (Exception exception)
        {
            fault = exception is MonkeyFaultException ? exception.Message : $"{exception}";
        }
        var last = fault == null ? "" : $"{game.Diary}\n{game.Describe()}";
        return new MonkeyReport(seed, start, fault, last, monkey.hand.Taps, game.Watch.LevelsWon, [.. game.Watch.Views]);
    }

    private void Play(float seconds)
    {
        while (game.Played < seconds)
        {
            var (_, longest, act) = Random.Weighted<(double Weight, float Longest, Action Act)>(
                [(5, 40, Explore), (3, 6, Hammer), (2, 120, PlayOn), (1, 10, () => game.Run(1))], static mood => mood.Weight);
            for (var end = Math.Min(seconds, game.Played + Random.Between(0, longest)); game.Played < end; act())
                mishaps.Happen();
            if (game.Played >= seconds || Random.Hits(0.3))
                new WayOut(game, hand).Find();
        }
    }

    /// <summary>Tries things out, and hardly waits for them.</summary>
    private void Explore()
    {
        Gesture();
        game.Run(Random.Between(0, 0.8f));
    }

    /// <summary>As fast as frames come.</summary>
    private void Hammer()
    {
        Gesture();
        if (Random.Hits(0.5))
            game.Run(Random.Between(0, 0.12f));
    }

    /// <summary>Goes into levels and plays them to their end, mostly well.</summary>
    private void PlayOn()
    {
        if (Aim.AtLesson(game.Host) is { } lesson)
            hand.Tap(lesson);
        else if (HeadlessGame.IsOnMap && game.Host.Input.Reach("PlayButton") is { } play)
            hand.Tap(play);
        else if (Aim.IsBoardAt(game.Host, game.Host.Screen.Size / 2) && Random.Hits(0.98))
            hand.Tap(Aim.AtBoard(game.Host) ?? game.Host.Screen.Size / 2 + (hand.Anywhere() - game.Host.Screen.Size / 2) / 3);
        else if (game.Host.Input.Reach("UI_Common_Play") is { } start && Random.Hits(0.7))
            hand.Tap(start);
        else
            Gesture();
        game.Run(Random.Between(0, 0.5f));
    }

    private void Gesture()
    {
        if (game.Host.Input.Focus != null && Random.Hits(0.8))
            hand.Type();
        Random.Weighted<(double Weight, Action Make)>(
        [
            (50, () => hand.Tap(Choose(), Random.OneOf(0, 0, 0.05f, 0.1f))),
            (12, TapAgainAndAgain),
            (12, TapSeveral),
            (4, () => hand.Tap(Choose(), Random.Between(0.2f, 2))),
            (12, () => hand.Tap(hand.Anywhere())),
            (5, () => hand.Drag(Random.Hits(0.5) ? Choose() : hand.Anywhere(), hand.Anywhere())),
            (2, () => hand.TurnWheel(hand.Anywhere())),
            (1, hand.Type),
            (HeadlessGame.IsOnMap ? 0.5 : 3, hand.Escape),
        ], static gesture => gesture.Weight).Make();
    }

    private void TapAgainAndAgain()
    {
        var point = Choose();
        for (var taps = Random.Next(2, 6); taps > 0; taps--)
        {
            hand.Tap(point);
            if (Random.Hits(0.5))
                game.Run(Random.Between(0, 0.3f));
        }
    }

    /// <summary>Several buttons of one screen in a row, before it has had time to answer the first.</summary>
    private void TapSeveral()
    {
        var targets = Target.All(game.Host);
        for (var taps = Math.Min(targets.Count, Random.Next(2, 5)); taps > 0; taps--)
        {
            var target = Random.OneOf(targets);
            var point = target.Object.IsAlive() ? target.Object.OnScreen(target.Object.Rect.Center) : target.Point;
            // A turned page takes its buttons off the screen, where no pointer gets and no backdrop covers them.
            hand.Tap(Vector2.Clamp(point, Vector2.Zero, game.Host.Screen.Size - Vector2.One));
            if (Random.Hits(0.4))
                game.Run(Random.Between(0, 0.4f));
        }
    }

    /// <summary>Something that takes taps; rather what has been tried less, and rather not a cross.</summary>
    private Vector2 Choose()
    {
        if (Random.Hits(0.5) && (Aim.AtLesson(game.Host) ?? Aim.AtBoard(game.Host)) is { } useful)
            return useful;
        if (Target.All(game.Host) is not [_, ..] targets)
            return hand.Anywhere();
        var chosen = Random.Weighted(targets,
            target => (target.Object.IsNamed("round-close") ? 0.4 : 1) / Math.Sqrt(1 + tapped.GetValueOrDefault(target.Name)));
        tapped[chosen.Name] = tapped.GetValueOrDefault(chosen.Name) + 1;
        return chosen.Point;
    }
}
