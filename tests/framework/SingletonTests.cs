/*
 * Compares four kinds of singleton by how they come into being and who wins when there are two.
 * SimpleSingleton is a plain object made on demand, and RuntimeSingleton only finds what the scene
 * holds. TamselFramework.Singleton lives on a shared object and yields to a newer component, while
 * MarloFramework.Singleton has an object of its own and destroys the newcomer. The last test
 * checks that a new Host starts without anything left from the one before.
 */
namespace Tests.Framework;

public sealed class SingletonTests : IDisposable
{
    /// <summary>
    /// Static because the nested singletons are built through Instance and have no test object to
    /// write to. It therefore outlives a test, and the constructor has to empty it.
    /// </summary>
    private static readonly List<string> calls = [];

    private readonly Host host = new();

    public SingletonTests() => calls.Clear();

    public void Dispose() => host.Dispose();

    private sealed class Plain : SimpleSingleton<Plain>
    {
        /// <summary>
        /// Belongs to the instance, so a single 1 shows that Init ran just once for it.
        /// </summary>
        public readonly List<int> state = [];
        public override void Init() => state.Add(1);
    }

    private sealed class InScene : RuntimeSingleton<InScene>;

    private sealed class Persistent : TamselFramework.Singleton<Persistent>
    {
        public Persistent() => calls.Add("constructor");

        protected override void HandleCreated()
        {
            base.HandleCreated();
            calls.Add("created");
        }

        public override void Init() => calls.Add("init");
    }

    private sealed class Other : TamselFramework.Singleton<Other>;

    private sealed class Own : MarloFramework.Singleton<Own>;

    private SceneObject Put(Component component) =>
        host.Scenes.Add(new SceneObject("Holder") { Components = { component } });

    [Fact]
    public void A_simple_singleton_starts_over_after_it_was_destroyed()
    {
        Assert.False(Plain.HasInstance);
        var first = Plain.Instance;
        Assert.Same(first, Plain.Instance);
        Assert.Equal([1], first.state);

        first.Destroy();
        Assert.False(Plain.HasInstance);
        Assert.NotSame(first, Plain.Instance);
    }

    [Fact]
    public void A_runtime_singleton_finds_what_the_scene_has_and_makes_nothing()
    {
        // With nothing in the scene the result is null, so callers of this kind must check for it.
        Assert.Null(InScene.Instance);
        var (first, second) = (new InScene(), new InScene());
        Put(first);
        var holder = Put(second);
        Assert.Same(first, InScene.Instance);

        // Removing the second component must not clear the reference to the first.
        holder.DestroyNow();
        Assert.Same(first, InScene.Instance);
    }

    [Fact]
    public void Instance_makes_a_persistent_component_on_the_shared_object()
    {
        var made = Persistent.Instance;
        // One read of Instance runs all three in this order, so Init can rely on what the
        // constructor and HandleCreated set up.
        Assert.Equal(["constructor", "created", "init"], calls);
        Assert.Equal("GameInstance", made.Object.Name);
        // Both classes sit on the same object, so destroying that object would end both.
        Assert.Same(made.Object, Other.Instance.Object);
    }

    [Fact]
    public void A_newly_built_persistent_component_takes_over()
    {
        var old = Other.Instance;
        var loaded = new Other();
        Put(loaded);
        // Gives a pending destruction the chance to happen, so that finding the old component
        // alive means something.
        host.Step(1 / 32f);

        Assert.Same(loaded, Other.Instance);
        // The old component loses its place as Instance but goes on living beside the new one.
        Assert.True(old.IsAlive());
        Assert.False(loaded.IsDuplicate);
    }

    [Fact]
    public void A_second_component_with_an_object_of_its_own_is_destroyed()
    {
        var first = Own.Instance;
        Assert.Equal($"(singleton) {typeof(Own).FullName}", first.Object.Name);

        var second = new Own();
        Put(second);
        // The newcomer is marked as soon as it enters the scene, but it is destroyed only with the
        // next step.
        Assert.True(second.IsDuplicate);
        host.Step(1 / 32f);

        Assert.False(second.IsAlive());
        Assert.Same(first, Own.Instance);
    }

    [Fact]
    public void The_next_host_finds_nothing_of_the_last_one()
    {
        Plain.Instance.Touch();
        var persistent = Persistent.Instance;
        var own = Own.Instance;
        TamselFramework.MarloEventManager.Instance.AddListener<ResourceUpdateEvent>(_ => { });
        MarloFramework.EngineTimer.StartTimer(1, () => calls.Add("timer"));
        TamselFramework.EngineTimer.Instance.StartTimer(1, () => calls.Add("routine"));
        LogicTimer.Instance.StartTimer(1, () => calls.Add("logic timer"));
        // Drops what creating the persistent component wrote, so anything found at the end comes
        // from a leftover timer.
        calls.Clear();

        // The first host has not been disposed of yet, so building the new one must itself clear
        // the static state.
        using var next = new Host();
        // These properties only look. Reading Instance here would create the very objects that
        // must be absent.
        Assert.False(Plain.HasInstance || LogicTimer.HasInstance || Own.IsInstanceExist);
        Assert.Equal(0, TamselFramework.MarloEventManager.Instance.ListenerCount);
        Assert.Equal((0, 0, 0), (MarloFramework.EngineTimer.PendingCount, next.Routines.Count, PoolManager.SpawnedCount));
        // 64 frames make two seconds, twice the delay of the timers started under the old host.
        for (var i = 0; i < 64; i++)
            next.Step(1 / 32f);
        Assert.Empty(calls);
        Assert.False(persistent.IsAlive() || own.IsAlive());
    }
}
