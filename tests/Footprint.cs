using TamselFramework;

namespace Tests;

/// <summary>What a view or a scene could leave behind. Taken at the same point of each round, it must not change.</summary>
internal readonly record struct Footprint(int Listeners, int Components, int Routines, int Tweens, int Scenes)
{
    public static Footprint Of(Host host) => new(
        MarloEventManager.Instance.ListenerCount,
        host.Scenes.FindAll<Component>(inactiveToo: true).Count,
        host.Routines.Count,
        host.Tweens.Count,
        host.Scenes.Loaded.Count());
}
