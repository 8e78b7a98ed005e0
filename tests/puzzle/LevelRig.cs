using System.Text;
using Content;

namespace Tests.Puzzle;

/// <summary>The game as it is played, without a window and faster: its content, its scenes and its frame order.</summary>
internal sealed class LevelRig : IDisposable
{
    public const float Frame = 1 / 30f;

    private readonly List<string> faults = [];

    /// <param name="level">The level to begin with.</param>
    /// <param name="text">A level of its own, in the words of a level file.</param>
    public LevelRig(int level = 1, string? text = null)
    {
        Host = new Host(new HostOptions
        {
            Assets = new OneMoreLevel(text), DeviceClock = Clock, Random = new RandomSource(7),
        });
        Host.Log.Written += line =>
        {
            // The added level lies in no bundle, which is reported.
            if (line.Kind is LogKind.Error or LogKind.Exception && !line.Text.StartsWith("LoadLevel", StringComparison.Ordinal))
                faults.Add(line.Text + "\n" + line.Trace);
        };
        StartOptions.Current = new StartOptions { Level = level };
        GameScenes.Register(Host);
        if (text != null)
            QZ_GameLevelManager.Instance.SetLevelFromExtern("test", "", "", "");
        Host.Scenes.Load(StartScene.Name);
        Until(() => QZ_NerraGameMain.IsGamePlaying, 60);
    }

    public Host Host { get; }

    /// <summary>The time of day; it stands still.</summary>
    public SetClock Clock { get; } = new(new DateTime(2024, 5, 1));

    public static QZ_NerraGameMain Game => QZ_NerraGameMain.Instance;

    public static QZ_NerraSceneInstance Scene => QZ_NerraGameMain.QZ_NerraScene;

    public static QZ_NerraBoard Board => Scene.CurrentBoard;

    public IReadOnlyList<string> Faults => faults;

    public void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
            Host.Step(Frame);
    }

    /// <summary>Steps until it holds, and returns the frames that it took.</summary>
    public int Until(Func<bool> holds, float seconds = 30)
    {
        for (var frame = 0; frame < seconds / Frame; frame++)
        {
            if (holds())
                return frame;
            Step();
        }
        Assert.Fail($"Still waiting after {seconds} s. {Describe()}");
        return -1;
    }

    /// <summary>Until the player may tap.</summary>
    public void UntilIdle() => Until(() => QZ_NerraGameMain.CanPlayerClick && Scene.IsInIdle());

    public void Tap(QZ_NerraBlockInstance cell)
    {
        Host.Input.Tap(cell.SceneBlock.Object.OnScreen());
        Step(3);
    }

    /// <summary>Taps until the level is decided.</summary>
    public void Play()
    {
        while (true)
        {
            Until(() => Game.State is not (GameState.Starting or GameState.Prepare or GameState.Running)
                || QZ_NerraGameMain.CanPlayerClick && Scene.IsInIdle());
            if (Game.State != GameState.Running)
                return;
            if (!TapBest())
                Step(30);
        }
    }

    /// <summary>Until another game has taken the place of this one; a lost level is tried again.</summary>
    public void UntilNextLevel()
    {
        var game = Game;
        Until(() => IsNext() || VZ_UIManager.Instance.Find<VZ_UIFailView>() != null);
        if (!IsNext())
        {
            if (VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId) == 0)
                VZ_UserItemManager.Instance.TryToAddStamina(1);
            VZ_UIManager.Instance.Find<VZ_UIFailView>()!.OnStartLevel();
            Until(IsNext);
        }

        bool IsNext() => QZ_NerraGameMain.IsGamePlaying && Game != game;
    }

    /// <summary>Taps the largest group; false when there is none.</summary>
    public bool TapBest()
    {
        var best = Board.GetActiveNormalBlocks()
            .Where(cell => cell.CanAllStatuesSwitch() && cell.StayingNode!.CanAllPopableSwitch())
            .Select(cell => QZ_NerraPopGroupChanger.Instance.MakeGroup(cell, out _, false)).OfType<List<QZ_NerraBlockInstance>>()
            .MaxBy(group => group.Count);
        if (best == null)
            return false;
        Tap(best[0]);
        return true;
    }

    public string Describe() => QZ_NerraGameMain.IsGamePlaying
        ? $"{Game.State}, {(QZ_NerraSceneFSM.StateUniqueId)(Scene.FSM?.CurrentStateID ?? 0)}, {Game.Level.LeftStep} moves, targets {Game.GetTargetLeft()} idle {Scene.IsSceneIdle()}\n{BoardText.Write(Board)}{Busy()}\n{string.Join("\n", faults.Take(5))}"
        : "no game\n" + string.Join("\n", faults.Take(5));

    /// <summary>What keeps the board from resting.</summary>
    public static string Busy() => string.Join("\n",
    [
        .. Board.Blocks.Where(cell => cell.IsLocked()).Select(cell => $"{cell} has {Board.GetLockCount(cell.Index)} locks"),
        .. Board.NodeHolder.Nodes.Where(node => !node.IsBlockIdle() || node.IsTeleporting)
            .Select(node => $"{node} at {node.Coord} is {node.FSM?.CurrentId}, on its way to {node.DropTarget.targetBlock?.Coord}"),
    ]);

    public void Dispose() => Host.Dispose();

    /// <summary>The content of the game, with a level added to it.</summary>
    private sealed class OneMoreLevel(string? text) : AssetSource
    {
        private readonly ContentSource content = ContentSource.BesideProgram();
        private readonly byte[]? level = text == null ? null : Encoding.UTF8.GetBytes(DataAsset.Write(Parse(text)));

        public override IReadOnlyCollection<AudioClip> Clips => content.Clips;
        public override int PageCount => content.PageCount;
        public override AtlasPage Page(int index) => content.Page(index);
        public override Sprite? Sprite(string name) => content.Sprite(name);
        public override IReadOnlyList<Sprite> Sprites(string atlas) => content.Sprites(atlas);
        public override Font? Font(string name) => content.Font(name);
        public override AudioClip? Clip(string name) => content.Clip(name);

        public override byte[]? Bytes(string path) =>
            path.Equals(QZ_LevelArrangeData.LevelBackupPath + "test", StringComparison.OrdinalIgnoreCase) ? level : content.Bytes(path);

        private static QZ_GameData Parse(string text)
        {
            var problems = new Problems();
            var parsed = LevelParser.Parse("test", text, problems);
            Assert.True(parsed.IsComplete);
            return parsed.Data;
        }
    }
}
