/*
 * Adds a line of its name and the event to a list that the test hands in, so several probes can
 * share one list and show their order among each other.
 */
using Engine;

namespace Tests.Engine;

/// <summary>A component that writes down what happens to it.</summary>
internal sealed class Probe(string name, List<string> log) : Component
{
    /// <summary>
    /// Runs after the "frame" line is added. A test may replace it or set it to null from within
    /// the call.
    /// </summary>
    public Action<Probe>? OnFrame;

    protected override void HandleCreated() => log.Add(name + " created");
    protected override void HandleEnabled() => log.Add(name + " enabled");
    protected override void HandleStarted() => log.Add(name + " started");

    protected override void HandleFrame()
    {
        log.Add(name + " frame");
        OnFrame?.Invoke(this);
    }

    protected override void HandleLateFrame() => log.Add(name + " late");
    protected override void HandleDisabled() => log.Add(name + " disabled");
    protected override void HandleDestroyed() => log.Add(name + " destroyed");
    protected override void HandleAppPaused(bool paused) => log.Add(name + (paused ? " paused" : " resumed"));
}
