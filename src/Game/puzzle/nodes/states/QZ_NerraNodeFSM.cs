using System.Diagnostics;
using MarloFramework;

/// <summary>Decides when a node may fall, be hit, be held by an effect, leave the board and die.</summary>
public sealed class QZ_NerraNodeFSM : FSMSystem
{
    /// <summary>Bits, so that a preset node counts as idle: ask with <see cref="IsInState"/>, never for equality.</summary>
    [Flags]
    public enum StateUniqueId
    {
        None = 0,
        Init = 1,
        Idle = 2,

        /// <summary>On the board since the start, and not moved or hit yet.</summary>
        PreSetInScene = 6,
        Dropping = 8,
        DroppingOut = 16,
        Popping = 32,
        Dead = 64,

        /// <summary>Held by an effect; nothing hits it.</summary>
        Locked = 128,
        Unlocked = 256,
    }

    private static readonly (StateUniqueId From, StateUniqueId[] To)[] Moves =
    [
        (StateUniqueId.Init, [StateUniqueId.Idle, StateUniqueId.PreSetInScene, StateUniqueId.Dead, StateUniqueId.Dropping, StateUniqueId.Popping]),
        (StateUniqueId.Idle, [StateUniqueId.Popping, StateUniqueId.Dropping, StateUniqueId.DroppingOut, StateUniqueId.Dead, StateUniqueId.Locked]),
        (StateUniqueId.PreSetInScene,
            [StateUniqueId.Popping, StateUniqueId.Dropping, StateUniqueId.DroppingOut, StateUniqueId.Dead, StateUniqueId.Locked, StateUniqueId.Idle]),
        (StateUniqueId.Dropping, [StateUniqueId.Idle, StateUniqueId.Popping, StateUniqueId.Dead, StateUniqueId.Locked]),
        (StateUniqueId.Popping, [StateUniqueId.DroppingOut, StateUniqueId.Idle]),
        (StateUniqueId.DroppingOut, [StateUniqueId.Dead]),
        (StateUniqueId.Locked, [StateUniqueId.Unlocked]),
        (StateUniqueId.Unlocked, [StateUniqueId.Dead, StateUniqueId.Popping, StateUniqueId.Idle, StateUniqueId.Locked]),
    ];

    /// <summary>One for each state, shared by all nodes.</summary>
    private static readonly Dictionary<StateUniqueId, FSMTransition> mTranstions =
        Enum.GetValues<StateUniqueId>().ToDictionary(id => id, id => new FSMTransition((int)id));

    /// <summary>Machines of nodes that are gone. A new one costs far more than everything else about a tile.</summary>
    private static readonly PerHost<Stack<QZ_NerraNodeFSM>> free = new(() => []);

    private readonly PuzzleNodeState[] states;
    private StateUniqueId _pendingTrans;

    private QZ_NerraNodeFSM()
    {
        states =
        [
            new QZ_NerraNodeStateInit(this), new QZ_NerraNodeStateIdle(this), new QZ_NerraNodeStatePresetInScene(this),
            new QZ_NerraNodeStateDropping(this), new QZ_NerraNodeStatePopping(this), new QZ_NerraNodeStateDroppingOut(this),
            new QZ_NerraNodeStateDead(this), new QZ_NerraNodeStateLocked(this), new QZ_NerraNodeStateUnlocked(this),
        ];
        foreach (var state in states)
            AddState(state);
        foreach (var (from, to) in Moves)
            foreach (var id in to)
                Find(from).AddTransition(mTranstions[id], Find(id));

        PuzzleNodeState Find(StateUniqueId id) => Array.Find(states, state => state.Id == id)!;
    }

    public QZ_NerraNodeInstance Owner { get; private set; } = null!;

    /// <summary>Something held or hit the node on its way down, between two cells.</summary>
    public bool IsFallBroken { get; set; }

    /// <summary>A machine in its first state.</summary>
    public static QZ_NerraNodeFSM Create(QZ_NerraNodeInstance node)
    {
        var fsm = free.Value.TryPop(out var used) ? used : new QZ_NerraNodeFSM();
        fsm.Owner = node;
        return fsm;
    }

    /// <summary>The node needs it no more, and forgets it.</summary>
    public void Recycle()
    {
        foreach (var state in states)
            state.Reset();
        _pendingTrans = StateUniqueId.None;
        IsFallBroken = false;
        Restart();
        free.Value.Push(this);
    }

    public StateUniqueId CurrentId => (StateUniqueId)CurrentStateID;

    /// <summary>False when the current state does not allow it; nothing changes then.</summary>
    public bool TransitionTo(StateUniqueId id)
    {
        var from = CurrentId;
        var done = PerformTransition(mTranstions[id], Owner);
        if (!done && from != id)
            LogRefused(from, id);
        return done;
    }

    public void DoIdle() => TransitionTo(StateUniqueId.Idle);

    public void DoDropping() => TransitionTo(StateUniqueId.Dropping);

    public void DoPop() => TransitionTo(StateUniqueId.Popping);

    public void DoDropOut() => TransitionTo(StateUniqueId.DroppingOut);

    public void DoLock() => TransitionTo(StateUniqueId.Locked);

    public void DoUnLock()
    {
        if (IsInState(StateUniqueId.Locked))
            TransitionTo(StateUniqueId.Unlocked);
    }

    /// <summary>A node whose pop is under way dies when that has ended.</summary>
    public void DoDie()
    {
        if (!IsInState(StateUniqueId.Dead) && !IsInState(StateUniqueId.Popping))
            TransitionTo(StateUniqueId.Dead);
    }

    /// <summary>Whether the current state has all bits of the asked one.</summary>
    public bool IsInState(StateUniqueId id) => (CurrentId & id) == id;

    /// <summary>Whether a tile may show the item that its group would become.</summary>
    public bool CanUpdateIndicate() => !IsInState(StateUniqueId.Dropping) && !IsInState(StateUniqueId.DroppingOut);

    /// <summary>Performed at the start of the next step.</summary>
    public void PendingTransitionTo(StateUniqueId id) => _pendingTrans = id;

    public void Update()
    {
        if (!QZ_NerraGameMain.Instance.CanUpdateScene())
            return;
        if (_pendingTrans != StateUniqueId.None)
        {
            var next = _pendingTrans;
            _pendingTrans = StateUniqueId.None;
            TransitionTo(next);
        }
        CurrentState!.Reason(Owner);
        CurrentState!.Act(Owner);
    }

    [Conditional("DEBUG")]
    private void LogRefused(StateUniqueId from, StateUniqueId to) => Debug.WriteLine($"{Owner} at {Owner.Coord} refused to go from {from} to {to}");
}
