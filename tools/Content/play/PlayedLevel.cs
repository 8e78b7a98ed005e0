using Engine;

namespace Content;

/// <summary>The game as it is played, without a window and faster: its content, its scenes, its panels and its frame order.</summary>
public class PlayedLevel : IDisposable
{
    public const float Frame = 1 / 30f;
    private const float Patience = 30;

    private readonly List<string> faults = [];

    /// <param name="level">The level to begin with.</param>
    /// <param name="named">A level outside the sequence, in its place.</param>
    /// <param name="seed">Below 1000: tells apart the games of one level.</param>
    public PlayedLevel(AssetSource assets, int level, string? named = null, int seed = 7)
    {
        Clock = new SetClock(new DateTime(2024, 5, 1).AddMilliseconds(seed));
        Host = new Host(new HostOptions { Assets = assets, DeviceClock = Clock, Random = new RandomSource(seed) });
        Host.Log.Written += line =>
        {
            // A level that lies in no bundle is reported, and played all the same.
            if (line.Kind is LogKind.Error or LogKind.Exception && !line.Text.StartsWith("LoadLevel", StringComparison.Ordinal))
                faults.Add(line.Text + "\n" + line.Trace);
        };
        StartOptions.Current = new StartOptions { Level = level };
        GameScenes.Register(Host);
        if (named != null)
            QZ_GameLevelManager.Instance.SetLevelFromExtern(named, "", "", "");
        Host.Scenes.Load(StartScene.Name);
        Wait(static () => QZ_NerraGameMain.IsGamePlaying);
    }

    public Host Host { get; }

    /// <summary>The time of day; it stands still.</summary>
    public SetClock Clock { get; }

    public static QZ_NerraGameMain Game => QZ_NerraGameMain.Instance;

    public static QZ_NerraSceneInstance Scene => QZ_NerraGameMain.QZ_NerraScene;

    public static QZ_NerraBoard Board => Scene.CurrentBoard;

    public static bool CanTap => QZ_NerraGameMain.CanPlayerClick && Scene.IsInIdle();

    /// <summary>Whatever was logged as an error.</summary>
    public IReadOnlyList<string> Faults => faults;

    public void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
            Host.Step(Frame);
    }

    /// <summary>Steps until it holds, and returns the frames that it took, or -1 when it never did.</summary>
    public int Wait(Func<bool> holds, float seconds = Patience)
    {
        for (var frame = 0; frame < seconds / Frame; frame++)
        {
            if (holds())
                return frame;
            Step();
        }
        return -1;
    }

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

    public string Describe() => QZ_NerraGameMain.IsGamePlaying && Scene.FSM != null
        ? $"{Game.State}, {(QZ_NerraSceneFSM.StateUniqueId)(Scene.FSM.CurrentStateID)}, {Game.Level.LeftStep} moves, targets {Game.GetTargetLeft()}\n"
            + $"{BoardText.Write(Board)}{Busy()}\n{string.Join("\n", faults.Take(5))}"
        : "no game\n" + string.Join("\n", faults.Take(5));

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>What keeps the board from resting.</summary>
    private static string Busy() => string.Join("\n",
    [
        .. Board.Blocks.Where(cell => cell.IsLocked()).Select(cell => $"{cell} has {Board.GetLockCount(cell.Index)} locks"),
        .. Board.NodeHolder.Nodes.Where(node => !node.IsBlockIdle() || node.IsTeleporting)
            .Select(node => $"{node} at {node.Coord} is {node.FSM?.CurrentId}, on its way to {node.DropTarget.targetBlock?.Coord}"),
    ]);
}
