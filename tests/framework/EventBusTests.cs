/*
 * Checks how the event bus registers, removes and calls handlers by event class. Each test adds
 * handlers to the shared bus, raises events and reads from heard who was called and in what order.
 * The bus is one static instance, so each test makes its own Host first and disposes of it
 * afterwards.
 */
using TamselFramework;

namespace Tests.Framework;

public sealed class EventBusTests : IDisposable
{
    private record First : MarloGameEvent;
    private sealed record Second : MarloGameEvent;

    private readonly Host host = new();
    private readonly MarloEventManager bus = MarloEventManager.Instance;
    private readonly List<string> heard = [];

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Changes the list in the middle of a raise, so a test can tell whether the running raise
    /// works on the list as it stood at the start.
    /// </summary>
    private void A(First _)
    {
        heard.Add("A");
        bus.RemoveListener<First>(C);
        bus.AddListener<First>(D);
    }

    private void B(First _) => heard.Add("B");
    private void C(First _) => heard.Add("C");
    private void D(First _) => heard.Add("D");
    private void Any(MarloGameEvent e) => heard.Add(e.GetType().Name);

    /// <summary>
    /// Clears heard first, so the string holds the calls of this raise alone.
    /// </summary>
    private string RaiseFirst()
    {
        heard.Clear();
        bus.Raise(new First());
        return string.Concat(heard);
    }

    [Fact]
    public void A_raise_calls_the_handlers_it_found_at_its_start()
    {
        bus.AddListener<First>(A);
        bus.AddListener<First>(B);
        bus.AddListener<First>(C);
        // Adding B a second time has no effect: the first raise gives "ABC", not "ABCB".
        bus.AddListener<First>(B);

        Assert.Equal("ABC", RaiseFirst());
        // C was still called in the raise that removed it, and D had to wait. The change shows
        // only now.
        Assert.Equal("ABD", RaiseFirst());
    }

    [Fact]
    public void One_method_listens_to_several_classes_on_their_own()
    {
        bus.AddListener<First>(Any);
        bus.AddListener<Second>(Any);
        bus.Raise(new First());
        bus.Raise(new Second());
        bus.RemoveListener<First>(Any);
        bus.Raise(new First());
        bus.Raise(new Second());

        Assert.Equal(["First", "Second", "Second"], heard);
        Assert.Equal(1, bus.ListenerCount);
    }

    [Fact]
    public void An_exclusive_handler_drops_the_others_until_they_are_removed_and_added_again()
    {
        bus.AddListener<First>(B);
        bus.AddListener<First>(C, ignoreExist: true);
        // This add does not bring B back, as the raise below still gives "C". Only a removal
        // followed by an add does, and B then comes after C.
        bus.AddListener<First>(B);
        Assert.Equal("C", RaiseFirst());

        bus.RemoveListener<First>(B);
        bus.AddListener<First>(B);
        Assert.Equal("CB", RaiseFirst());
    }

    [Fact]
    public void A_handler_that_throws_ends_the_raise_and_stays_registered()
    {
        var throws = true;
        bus.AddListener<First>(_ => { if (throws) throw new InvalidOperationException(); });
        bus.AddListener<First>(B);

        Assert.Throws<InvalidOperationException>(() => RaiseFirst());
        // The throwing handler was added first, so B is not reached and the exception goes to the
        // caller.
        Assert.Empty(heard);
        throws = false;
        Assert.Equal("B", RaiseFirst());
    }

    [Fact]
    public void Tutorial_events_reach_the_listeners_of_their_base()
    {
        GameTutorialEvent? received = null;
        bus.AddListener<GameTutorialEvent>(e => received = e);
        bus.AddListener<GameTutorialStartEvent>(_ => heard.Add("start"));

        // The type argument picks the listeners: those of GameTutorialEvent run, while the one for
        // the start event stays silent although the object is of that class.
        bus.Raise<GameTutorialEvent>(new GameTutorialStartEvent(7, true));

        Assert.Equal(4, (int)received!.TutorialEventType);
        Assert.Equal(7, Assert.IsType<GameTutorialStartEvent>(received).TutorialID);
        Assert.Empty(heard);

        // Raised as a plain MarloGameEvent, the same object now reaches the listener of its
        // runtime class.
        bus.Raise((MarloGameEvent)received);
        Assert.Equal(["start"], heard);
    }
}
