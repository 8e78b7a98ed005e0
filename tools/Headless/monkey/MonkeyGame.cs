/*
 * Boots the game on the map, writes the records of the chosen kind of player into it, and restarts
 * it so that play begins from them. From then on Run drives the game frame by frame: it moves the
 * clock, steps the host, adds to Played and lets Watch look, which throws at a fault. When the
 * host asks to quit, Run restarts the game and goes on. Chance comes from the one seeded Random,
 * so another draw, or another order of draws, changes the run a seed gives.
 */
namespace Headless;

/// <summary>The game in a monkey's hand: some of its frames stall, each is watched, and what happens to it is kept in a diary.</summary>
internal sealed class MonkeyGame : HeadlessGame
{
    private const int KeptActions = 40;
    /// <summary>
    /// Run multiplies this by the frame length, so the rate is the same at any frame rate: at 1/30
    /// s the chance is 0.0033 a frame, about one stall in ten seconds.
    /// </summary>
    private const float StallsPerSecond = 0.1f;

    private static readonly float[] frames = [1 / 30f, 1 / 60f, 1 / 144f];
    private static readonly string[] countries = ["US", "ID", "BR", "DE"];

    private readonly Queue<string> diary = [];
    private readonly Action<string>? trace;

    /// <summary>
    /// Random must be set before Become and StartAgain, which draw from it, and Watch before
    /// StartAgain, which calls its Begin.
    /// </summary>
    public MonkeyGame(AssetSource? assets, int seed, MonkeyStart start, Action<string>? trace) : base(FirstStart(assets, seed))
    {
        (Random, this.trace) = (new Random(seed), trace);
        Watch = new Watch(this);
        if (start != MonkeyStart.New)
            Become(start);
        StartAgain(options: Options with { Start = new() });
    }

    public Random Random { get; }

    public Watch Watch { get; }

    /// <summary>Seconds of play, over all restarts.</summary>
    public double Played { get; private set; }

    public string Diary => string.Join("\n", diary);

    public override string Describe() => PlayedLevel.DescribeBoard() + base.Describe();

    public void Note(string action)
    {
        diary.Enqueue($"{Played,8:0.000}  {action}");
        trace?.Invoke(diary.Last());
        if (diary.Count > KeptActions)
            diary.Dequeue();
    }

    /// <summary>One frame at least.</summary>
    public void Run(float seconds = 0)
    {
        // A stall can carry Played up to about two seconds past this end.
        var end = Played + seconds;
        do
        {
            var frame = Random.Hits(StallsPerSecond * Options.Frame) ? Random.Between(0.1f, 2) : Options.Frame;
            Clock.Advance(TimeSpan.FromSeconds(frame));
            Host.Step(frame);
            Played += Host.Clock.Delta;
            Watch.Check();
            // Comes after the check, so the frame that asked to quit is watched too.
            if (Host.QuitRequested)
                StartAgain();
        }
        while (Played < end);
    }

    /// <summary>Restarts the game at another frame rate, with stand-ins that answer.</summary>
    public void StartAgain(Action? meanwhile = null, HeadlessOptions? options = null)
    {
        Restart(meanwhile, (options ?? Options) with { Frame = Random.OneOf(frames) });
        Note($"start at {1 / Options.Frame:0} frames a second in {Options.Country}, on {Clock.UtcNow:s}");
        if (trace != null)
            Host.Log.Written += line => trace($"{"",10}  {line.Kind}: {line.Text}");
        // Begin first reads the faults logged so far, while the old OutsideFails still excuses
        // them, and only then clears it.
        Watch.Begin();
    }

    /// <summary>
    /// Seed 1234 gives game seed 234 and country 1234 % 4 = 2, BR. The seed must not be negative,
    /// or the index would be too.
    /// </summary>
    private static HeadlessOptions FirstStart(AssetSource? assets, int seed) =>
        new() { Assets = assets, Seed = seed % 1000, Country = countries[seed % countries.Length], Start = new() { OnMap = true } };

    /// <summary>Writes the records of that player. One in two is rich and on a streak, so that the hand gets past the prices.</summary>
    private void Become(MonkeyStart start)
    {
        Until(static () => VZ_GDEDataManagerEx.GotData());
        var (status, items) = (VZ_UserStatusManager.Instance, VZ_UserItemManager.Instance);
        var levels = VZ_GameLevelManager.Instance.GetLevelCount();
        // The next level is one past the cleared one: 11 cleared leads to level 12. The last case
        // leaves either one level or none to play.
        status.SetClearedLevel(start switch
        {
            MonkeyStart.Level12 => 11,
            MonkeyStart.Level25 => 24,
            MonkeyStart.NoLives => Random.Next(2, levels),
            _ => levels - Random.Next(2),
        });
        if (start == MonkeyStart.NoLives)
        {
            items.TryRemoveItem(VZ_UserItem.staminaId, items.GetCount(VZ_UserItem.staminaId));
            status.ResetTicks(VZ_UserStatus.StatusType.StaminaTicksUTC);
        }
        if (Random.Hits(0.5))
            return;
        QZ_LevelRushManager.Instance.Refresh();
        QZ_LevelRushManager.Instance.SetRushLevel(Random.Next(5));
        items.AddItem(VZ_UserItem.diamondId, Random.Next(50_000));
        items.AddItem(VZ_UserItem.dollarId, Random.Next(40_000));
        foreach (var id in VZ_UserItem.PowerIds.Concat(VZ_UserItem.BoostIds))
            items.AddItem(id, Random.Next(4));
    }
}
