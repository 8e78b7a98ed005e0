/*
 * Checks a chain of steps in which each one starts the next by calling the callback it is given,
 * and a value that reports when it should be fetched again. Time is passed in as a plain number,
 * so neither needs a host.
 */
namespace Tests.Framework;

public sealed class SequenceTests
{
    [Fact]
    public void A_step_runs_when_the_one_before_is_done()
    {
        var calls = new List<string>();
        TamselFramework.Callback? waiting = null;
        // The next step runs inside done, which is why "second" comes before "after first". The
        // second step only stores its callback, so the chain rests until the test calls it.
        new ActionSequence()
            .AddAction(done => { calls.Add("first"); done(); calls.Add("after first"); })
            .AddAction(done => { calls.Add("second"); waiting = done; })
            .AddTweenAction(done => { calls.Add("third"); done(); })
            .AddAction(_ => calls.Add("last"))
            .Start();
        Assert.Equal(["first", "second", "after first"], calls);

        waiting!();
        Assert.Equal(["third", "last"], calls[3..]);
    }

    [Fact]
    public void A_value_is_fetched_when_its_interval_has_passed()
    {
        var item = new TimedFetchItem<string>(2);
        Assert.Equal((false, true), (item.NeedFetch(0), item.NeedFetch(0.1f)));
        item.FetchWithoutStop("a", 1);
        // More than the interval must pass: fetched at 1 with an interval of 2, the value is not
        // yet due at 3.
        Assert.Equal((false, true), (item.NeedFetch(3), item.NeedFetch(3.1f)));
        item.Fetch("b", 4);
        // Fetch also stops further requests, even at 100. Reset drops the value and counts the
        // interval anew from the time given.
        Assert.Equal(("b", false), (item.item, item.NeedFetch(100)));
        item.Reset(10);
        Assert.Equal((null, false, true), (item.item, item.NeedFetch(12), item.NeedFetch(12.5f)));
    }
}
