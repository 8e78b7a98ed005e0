/*
 * Checks how QZ_AnalyticsHost holds calls back until their readiness check passes. Queued actions
 * append numbers to one list, which shows what ran and in which order; they share the isReady
 * flag, and stepping the host releases what waits.
 */
using Quarvel.Air.Analytics;

namespace Tests.Services;

public sealed class AnalyticsQueueTests : IDisposable
{
    private readonly Host host = new();
    private readonly List<int> sent = [];
    private bool isReady;

    public AnalyticsQueueTests() => _ = QZ_AnalyticsHost.Instance;

    public void Dispose() => host.Dispose();

    [Fact]
    public void Calls_wait_for_their_SDK_and_then_go_out_in_order()
    {
        Send(1, 2, 3);
        host.Step(0.1f);
        Assert.Empty(sent);
        isReady = true;
        host.Step(0.1f);
        Assert.Equal([1, 2, 3], sent);
        // With the check passed and nothing waiting, the call runs at once, without a step.
        Send(4);
        Assert.Equal([1, 2, 3, 4], sent);
    }

    [Fact]
    public void A_call_that_throws_or_reports_in_turn_runs_once_and_holds_up_nothing()
    {
        Queue(() => throw new InvalidOperationException("broken"));
        // This call queues another while the queue is being emptied, so 3 lands behind 2.
        Queue(() => Send(3));
        Send(2);
        isReady = true;
        host.Step(0.1f);
        host.Step(0.1f);
        Assert.Equal([2, 3], sent);
        Assert.Single(host.Log.Lines, line => line.Kind == LogKind.Exception);
    }

    [Fact]
    public void A_full_queue_drops_its_oldest_calls()
    {
        // Of 1005 calls the numbers 0 to 4 are dropped, which leaves 5 to 1004.
        Send([.. Enumerable.Range(0, 1005)]);
        isReady = true;
        host.Step(0.1f);
        Assert.Equal(Enumerable.Range(5, 1000), sent);
    }

    private void Send(params int[] numbers) => Array.ForEach(numbers, number => Queue(() => sent.Add(number)));

    private void Queue(Action action) => QZ_AnalyticsHost.DoAnalytics("group", () => isReady, action);
}
