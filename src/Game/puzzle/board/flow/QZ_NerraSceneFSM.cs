using MarloFramework;

/// <summary>
/// Paces a turn: idle, popping after a tap, the end of the turn, growth, and idle again. What a state does not allow is
/// ignored.
/// </summary>
public sealed class QZ_NerraSceneFSM : FSMSystem
{
    public enum StateUniqueId
    {
        Idle = 1001,
        GameStart = 1002,
        ResetPuzzle = 1003,
        Prepare = 1004,
        Expanding = 1005,
        Puzzling = 1006,
        StartTurn = 1007,
        EndTurn = 1008,
        Locked = 1009,
    }

    private readonly QZ_NerraSceneInstance mOwner;
    private readonly Dictionary<StateUniqueId, FSMTransition> mTranstions = [];

    public QZ_NerraSceneFSM(QZ_NerraSceneInstance scene)
    {
        mOwner = scene;
        Setup();
    }

    public override void AddState(FSMState s)
    {
        base.AddState(s);
        mTranstions[(StateUniqueId)s.GetUniqueId()] = new FSMTransition(s.GetUniqueId());
    }

    public void AddTransition(PuzzleSceneState from, PuzzleSceneState to) => from.AddTransition(mTranstions[to.Id], to);

    /// <summary>Nothing may follow a call: entering a state can lead on to the next one.</summary>
    public void TransitionTo(StateUniqueId targetState) => PerformTransition(mTranstions[targetState], mOwner);

    public bool IsInState(StateUniqueId id) => CurrentStateID == (int)id;

    public void Init() => CurrentState!.DoBeforeEntering(mOwner);

    /// <summary>A state entered in <c>Reason</c> acts in the same frame.</summary>
    public void Update()
    {
        CurrentState!.Reason(mOwner);
        CurrentState!.Act(mOwner);
    }

    private void Setup()
    {
        var start = new QZ_NerraSceneStateGameStart(mOwner);
        var prepare = new QZ_NerraSceneStatePrepare(mOwner);
        var idle = new QZ_NerraSceneStateIdle(mOwner);
        var expanding = new QZ_NerraSceneStateExpanding(mOwner);
        var puzzling = new QZ_NerraSceneStatePuzzling(mOwner);
        var startTurn = new QZ_NerraSceneStateStartTurn(mOwner);
        var endTurn = new QZ_NerraSceneStateEndTurn(mOwner);
        var locked = new QZ_NerraSceneStateLocked(mOwner);
        PuzzleSceneState[] states = [start, prepare, idle, expanding, puzzling, startTurn, endTurn, locked];
        foreach (var state in states)
            AddState(state);

        Allow(start, prepare, locked);
        Allow(prepare, idle, locked);
        Allow(idle, puzzling, locked);
        Allow(expanding, puzzling, idle, locked);
        Allow(puzzling, endTurn, idle, startTurn, locked);
        Allow(endTurn, expanding, locked);
        Allow(startTurn, idle, locked);
        Allow(locked, idle);

        void Allow(PuzzleSceneState from, params ReadOnlySpan<PuzzleSceneState> targets)
        {
            foreach (var to in targets)
                AddTransition(from, to);
        }
    }
}
