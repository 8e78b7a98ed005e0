/*
 * Checks the state machine. FSMSystem holds the states, and each state has a table from transition
 * ids to target states. PerformTransition looks up the target in the current state's table, then
 * calls the leaving hook of the old state and the entering hook of the new one. The nested State
 * writes both hooks to calls, so the tests can read their order.
 */
using MarloFramework;

namespace Tests.Framework;

public sealed class StateMachineTests : IDisposable
{
    private readonly Host host = new();
    private readonly Owner owner = new();
    private readonly FSMSystem machine = new();
    private readonly List<string> calls = [];

    public void Dispose() => host.Dispose();

    private sealed class Owner : IFSMHost;

    private sealed class State(int id, List<string> calls) : FSMState
    {
        /// <summary>
        /// Lets a test act from inside the entering hook, where it may start another transition.
        /// </summary>
        public Action? Entered;

        public override int GetUniqueId() => id;

        public override void DoBeforeLeaving(IFSMHost host) => calls.Add($"leave {id}");

        public override void DoBeforeEntering(IFSMHost host)
        {
            calls.Add($"enter {id}");
            Entered?.Invoke();
        }
    }

    [Fact]
    public void A_hook_may_change_the_state_again()
    {
        var (a, b, c) = (new State(1001, calls), new State(1002, calls), new State(1003, calls));
        machine.AddState(a);
        machine.AddState(b);
        machine.AddState(c);
        a.AddTransition(new FSMTransition(1002), b);
        // The id is already taken, and the first entry stays: the machine goes to b, not to c.
        a.AddTransition(new FSMTransition(1002), c);
        b.AddTransition(new FSMTransition(1003), c);
        b.Entered = () => machine.PerformTransition(new FSMTransition(1003), owner);
        // The first state added becomes the current one without its entering hook being called.
        Assert.Empty(calls);

        // Entering b starts the move to c before this call returns. The inner move leaves 1002, so
        // b was already current when its hook ran, and the outer call does not put b back
        // afterwards.
        Assert.True(machine.PerformTransition(new FSMTransition(1002), owner));
        Assert.Equal(["leave 1001", "enter 1002", "leave 1002", "enter 1003"], calls);
        Assert.Equal((1003, c), (machine.CurrentStateID, machine.CurrentState));
        // c has no entry for this id, so the move is refused with false.
        Assert.False(machine.PerformTransition(new FSMTransition(1002), owner));
    }

    [Fact]
    public void A_target_that_was_never_added_changes_nothing()
    {
        var (a, lost) = (new State(1001, calls), new State(1002, calls));
        machine.AddState(a);
        // The state knows this target but the machine does not, as AddState was never called for
        // it.
        a.AddTransition(new FSMTransition(1002), lost);

        Assert.False(machine.PerformTransition(new FSMTransition(1002), owner));
        Assert.False(machine.PerformTransition(InvalidTransition.GetInvalidTransitionInstance(), owner));
        Assert.Equal((1001, a), (machine.CurrentStateID, machine.CurrentState));
        // The target is checked before any hook runs, so a refused move does not leave the old
        // state half way.
        Assert.Empty(calls);
        Assert.Empty(host.Log.Lines);
    }

    [Fact]
    public void Misuse_of_the_table_is_logged()
    {
        var state = new State(1001, calls);
        // An invalid transition does not throw here; the result has to be tested with
        // IsValidState.
        Assert.False(InvalidState.IsValidState(state.GetNextState(InvalidTransition.GetInvalidTransitionInstance())));
        // The id is valid but was never added, which gives a different message from the invalid
        // transition below. Each of the three calls logs one line, in this order.
        state.DeleteTransition(new FSMTransition(5));
        state.DeleteTransition(InvalidTransition.GetInvalidTransitionInstance());
        Assert.Equal(
            ["Input transition is invalid!", "The transition id does not exist!", "Transition is invalid"],
            host.Log.Lines.Select(line => line.Text));
    }
}
