using Gallery;

namespace Headless;

/// <summary>A game without a window that starts in a level, and a hand that plays it.</summary>
public class PlayedLevel : HeadlessGame
{
    public const float Frame = 1 / 30f;

    /// <summary>Without the world outside, and with a clock that stands still.</summary>
    /// <param name="level">The level to begin with.</param>
    /// <param name="named">A level outside the sequence, in its place.</param>
    /// <param name="seed">Below 1000: tells apart the games of one level.</param>
    public PlayedLevel(AssetSource assets, int level, string? named = null, int seed = 7)
        : this(new HeadlessOptions { Assets = assets, Seed = seed, HasOutside = false, ClockRuns = false, Start = new() { Level = level, NamedLevel = named } })
    {
    }

    /// <param name="options">Their start names the level.</param>
    /// <param name="prepare">Sets the stand-ins up before the first frame.</param>
    public PlayedLevel(HeadlessOptions options, Action<StandIns.StandInWorld>? prepare = null) : base(options)
    {
        prepare?.Invoke(World);
        Wait(static () => QZ_NerraGameMain.IsGamePlaying);
    }

    public static QZ_NerraGameMain Game => QZ_NerraGameMain.Instance;

    public static QZ_NerraSceneInstance Scene => QZ_NerraGameMain.QZ_NerraScene;

    public static QZ_NerraBoard Board => Scene.CurrentBoard;

    public static bool CanTap => QZ_NerraGameMain.CanPlayerClick && Scene.IsInIdle();

    public void Tap(QZ_NerraBlockInstance cell)
    {
        Host.Input.Tap(cell.SceneBlock.Object.OnScreen());
        Step(3);
    }

    /// <summary>Plays like somebody who looks at the targets, until the level is decided. False when it hangs.</summary>
    public bool TryPlay()
    {
        while (true)
        {
            if (Wait(static () => CanTap || Game.State is not (GameState.Starting or GameState.Prepare or GameState.Running)) < 0)
                return false;
            if (Game.State != GameState.Running)
                return true;
            if (!TapBest())
                Step(30);
        }
    }

    /// <summary>Taps what looks most useful; false when there is nothing to tap.</summary>
    public bool TapBest()
    {
        if (SensiblePlayer.Choose(Board) is not { } cell)
            return false;
        Tap(cell);
        return true;
    }

    public override string Describe() => DescribeBoard() + base.Describe();

    /// <summary>Lines for a message; none outside a level.</summary>
    public static string DescribeBoard() => QZ_NerraGameMain.IsGamePlaying && Scene.FSM != null
        ? $"{Game.State}, {(QZ_NerraSceneFSM.StateUniqueId)(Scene.FSM.CurrentStateID)}, {Game.Level.LeftStep} moves, targets {Game.GetTargetLeft()}\n"
            + $"{BoardText.Write(Board)}{Busy()}\n"
        : "";

    /// <summary>What keeps the board from resting.</summary>
    private static string Busy() => string.Join("\n",
    [
        .. Board.Blocks.Where(cell => cell.IsLocked()).Select(cell => $"{cell} has {Board.GetLockCount(cell.Index)} locks"),
        .. Board.NodeHolder.Nodes.Where(node => !node.IsBlockIdle() || node.IsTeleporting)
            .Select(node => $"{node} at {node.Coord} is {node.FSM?.CurrentId}, on its way to {node.DropTarget.targetBlock?.Coord}"),
    ]);
}
