/*
 * Plays fixed situations with fifteen seeds and reports the median wait in game time. Taps and
 * Items measure single moves through Move, Start measures the opening of a level, and Win plays a
 * level to its end. They hand their seconds to Note, which collects them in one dictionary that
 * Rows turns into the result. Open gives every game the same frame length, and Seconds relies on
 * that when it turns steps into time.
 */
using System.Numerics;
using Engine;
using Gallery;
using Headless;
using static Headless.PlayedLevel;
using static NodeType;

namespace Bench;

/// <summary>How long the puzzle keeps the player waiting, in game time: the median of some seeds. It needs no window.</summary>
internal sealed class Pace(AssetSource assets)
{
    private const int Seeds = 15;
    private const float Frame = 1 / 60f;

    /// <summary>Above the board and beside every button.</summary>
    private static readonly Vector2 nowhere = new(540, 1490);

    /// <summary>What is set off, and the most seconds from the move to the first hit and to the rest.</summary>
    private static readonly (string Name, NodeType Item, NodeType Beside, float? ToHit, float ToRest)[] items =
    [
        ("bomb", Area3, None, 0.3f, 1.05f), ("ball", All, None, 0.75f, 1.35f), ("plane", Cross, None, null, 1.25f), ("gun", SuperGun, None, null, 3),
        ("two rockets", V1, H1, 0.6f, 1.75f), ("rocket and bomb", Area3, H1, 0.6f, 2.15f), ("two bombs", Area3, Area3, 1, 1.9f),
        ("gun and ball", SuperGun, All, null, 4.7f), ("two guns", SuperGun, SuperGun, null, 4.7f),
        ("plane and rocket", Cross, H1, null, 2.75f), ("plane and bomb", Cross, Area3, null, 2.75f), ("two planes", Cross, Cross, null, 2.75f),
        ("ball and rocket", All, H1, null, 2.75f), ("ball and bomb", All, Area3, null, 2.75f), ("ball and plane", All, Cross, null, 2.75f),
        ("two balls", All, All, null, 2.75f),
        ("gun and rocket", SuperGun, H1, null, 2.75f), ("gun and bomb", SuperGun, Area3, null, 2.75f), ("gun and plane", SuperGun, Cross, null, 2.75f),
    ];

    /// <summary>
    /// The key joins the text with its limit, so a row carries its own maximum. Rows come out in
    /// the order in which they were first noted.
    /// </summary>
    private readonly OrderedDictionary<(string What, float Most), List<float>> times = [];

    public IEnumerable<Row> Rows()
    {
        for (var seed = 1; seed <= Seeds; seed++)
        {
            Taps(seed);
            Items(seed);
            Start("goals", seed, new() { Level = 1 }, 3.1f, 0.2f);
            Start("goals and three boosts", seed, new() { Level = 20, Stock = 1, Boosts = VZ_UserItem.BoostIds }, 4.1f, 1.1f);
            Start("goals of level 18", seed, new() { Level = 18 }, 3.25f, 3.25f);
            Start("goals of level 50", seed, new() { Level = 50 }, 3.25f, 3.25f);
            Note("win of level 1, hands off", 12.3f, Win(seed, isTapping: false));
            Note("win of level 1, tapping", 7, Win(seed, isTapping: true));
        }
        // With fifteen values the index is 7, the eighth in order. Taps adds a value only when a
        // seed has a fitting group, so a row can hold fewer; an even count takes the upper middle
        // value.
        return times.Select(row => new Row(row.Key.What, MathF.Round(row.Value.Order().ElementAt(row.Value.Count / 2), 2), "s", row.Key.Most));
    }

    private void Taps(int seed)
    {
        using var game = Open(seed, new() { Level = 2 });
        game.Until(static () => CanTap);
        // The group must have exactly five tiles. A seed whose board has none adds nothing to
        // these two rows.
        if (FindGroup(5) is { } five)
        {
            var (item, rest) = Move(game, five, () => five.StayingNode?.IsItemNode() == true);
            Note("five tiles: item appears", 0.25f, item);
            Note("five tiles: rest", 0.6f, rest);
        }
        // Only the time to rest matters here, so the condition for the first event holds at once.
        if ((FindGroup(2) ?? FindGroup(3)) is { } few)
            Note("a plain tap: rest", 0.45f, Move(game, few, static () => true).Over);
    }

    private void Items(int seed)
    {
        // All items are set off in this one game, one after another on the same middle cell, so
        // each meets the board that the earlier ones left.
        using var game = Open(seed, new() { Level = 1, NamedLevel = "items" });
        game.Until(static () => CanTap);
        var middle = Board.GetBlock(Board.Width / 2, Board.Height / 2)!;
        var info = QZ_NerraGameMain.GameStatistics.GameTurnInfo;
        foreach (var (name, item, beside, mostToHit, mostToRest) in items)
        {
            ItemsScene.Put(middle, item);
            if (beside != None)
                ItemsScene.Put(middle.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Left)!, beside);
            game.Pass(0.3f);
            // Tiles popped earlier would make the condition below true at once, so the list is
            // emptied right before the move. The hit is the first normal tile that appears in it.
            info.NodePoppedLastTurn.Clear();
            var (hit, rest) = Move(game, middle, () => info.NodePoppedLastTurn.Exists(static node => node.IsNormalNode()));
            // Items without a limit for the first hit get only the row for the rest.
            if (mostToHit is { } most)
                Note(name + ": first hit", most, hit);
            Note(name + ": rest", mostToRest, rest);
        }
    }

    /// <summary>From the opening of the goals until a move is possible.</summary>
    private void Start(string what, int seed, StartOptions start, float mostHandsOff, float mostTapping)
    {
        foreach (var isTapping in (bool[])[false, true])
        {
            // Hands off and tapping each get a fresh game with the same seed, so the two waits
            // differ only by the taps.
            using var game = Open(seed, start);
            game.Until<VZ_UIGameTargeting>();
            Note(what + (isTapping ? ", tapping" : ", hands off"), isTapping ? mostTapping : mostHandsOff, Seconds(game, isTapping, static () => CanTap));
        }
    }

    /// <summary>From the last move to the end of the prize.</summary>
    private float Win(int seed, bool isTapping)
    {
        using var game = Open(seed, new() { Level = 1 });
        var lastMove = 0f;
        // Plays until the game ends, or until the wait gives a negative result. When no cell is
        // chosen, the step still moves the game on, and lastMove keeps the time of the last move
        // really spent.
        while (game.Until(static () => CanTap || Game.IsGameEnd()) >= 0 && !Game.IsGameEnd())
        {
            if (SensiblePlayer.Choose(Board) is { } cell)
                lastMove = Tap(game, cell);
            game.Step();
        }
        // The view has to be seen before its absence means anything: before it opens, the second
        // wait would end at once.
        Seconds(game, isTapping, static () => VZ_UIManager.Instance.Find<VZ_UILevelPassView>() != null);
        Seconds(game, isTapping, static () => VZ_UIManager.Instance.Find<VZ_UILevelPassView>() == null);
        return Time.Now - lastMove;
    }

    /// <summary>
    /// The frame length must stay the constant that Seconds multiplies by, or the noted times would
    /// be wrong.
    /// </summary>
    private PlayedLevel Open(int seed, StartOptions start) =>
        new(new HeadlessOptions { Assets = assets, Seed = seed, Frame = Frame, HasOutside = false, ClockRuns = false, Start = start });

    private void Note(string what, float most, float seconds)
    {
        times.TryAdd((what, most), []);
        times[(what, most)].Add(seconds);
    }

    /// <summary>From the move until something has happened, and until the next move is possible.</summary>
    private static (float First, float Over) Move(PlayedLevel game, QZ_NerraBlockInstance cell, Func<bool> happened)
    {
        // The clock starts when the move is spent and not at the tap, so a delay in accepting the
        // tap is left out of both times.
        var start = Tap(game, cell);
        game.Until(happened);
        var first = Time.Now - start;
        game.Until(static () => CanTap);
        return (first, Time.Now - start);
    }

    /// <summary>Returns the time at which the move was spent.</summary>
    private static float Tap(PlayedLevel game, QZ_NerraBlockInstance cell)
    {
        // Read before the tap, because the move counts as spent once fewer steps are left than
        // this.
        var moves = Game.Level.LeftStep;
        game.Host.Input.Tap(cell.SceneBlock.Object.OnScreen());
        game.Until(() => Game.Level.LeftStep < moves);
        return Time.Now;
    }

    /// <param name="isTapping">Ten times a second.</param>
    private static float Seconds(PlayedLevel game, bool isTapping, Func<bool> isOver)
    {
        var frame = 0;
        // The wait returns a number of frames: 90 of them at 1/60 are 1.5 seconds.
        return Frame * game.Until(() =>
        {
            // Taps at checks 0, 6, 12 and so on, which makes ten a second at sixty frames.
            if (isTapping && frame++ % 6 == 0)
                game.Host.Input.Tap(nowhere);
            return isOver();
        });
    }

    /// <summary>
    /// Finds the first cell whose group has exactly this size; a group of seven doesn't answer a
    /// search for five. Each cell starts with an empty set, which Join fills so that no tile is
    /// counted twice.
    /// </summary>
    private static QZ_NerraBlockInstance? FindGroup(int size) => Board.GetActiveNormalBlocks().Find(cell => Join(cell, cell, []) == size);

    /// <summary>How many tiles of the first one's colour hang together with a cell, leaving out those seen.</summary>
    private static int Join(QZ_NerraBlockInstance first, QZ_NerraBlockInstance? cell, HashSet<QZ_NerraBlockInstance> seen) =>
        cell?.StayingNode is { } node && node.IsNormalNode() && node.Value == first.StayingNode!.Value && seen.Add(cell)
            ? 1 + new (int X, int Y)[] { (1, 0), (-1, 0), (0, 1), (0, -1) }.Sum(way => Join(first, Board.GetNeighbour(cell, way.X, way.Y), seen))
            : 0;
}
