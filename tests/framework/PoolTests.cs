/*
 * Covers three kinds of pool. PoolManager lends scene objects by name and needs Init before the
 * first Spawn, ObjectPool keeps plain objects by type, and QZ_SimplePool reuses items by a flag
 * they carry. The tests look mostly at what could lend one object to two users or bring a dead one
 * back: double returns, destroyed clones and leftover tweens.
 */
namespace Tests.Framework;

public sealed class PoolTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// By default two tiles are ready and a third may be built. The other two factories throw, so a
    /// test fails if a repeated name replaces the first item or if preloading builds something for
    /// a count of zero.
    /// </summary>
    private static void Init(int preload = 2, int limit = 3, bool more = true) => PoolManager.Init(new PoolTemplate("Puzzle",
    [
        new PoolTemplateItem("Tile", () => new SceneObject("Tile") { Components = { new Listener() } }, preload, limit, more),
        new PoolTemplateItem("Tile", () => throw new InvalidOperationException("A name belongs to its first item."), 1, 1),
        new PoolTemplateItem("Never", () => throw new InvalidOperationException("It has nothing to preload."), 0, 1),
    ]));

    private sealed class Listener : Component, IPooledComponent
    {
        /// <summary>
        /// Started counts once in the life of a clone, Spawned once each time it is lent.
        /// </summary>
        public int Started, Spawned;

        protected override void HandleStarted() => Started++;
        public void OnSpawned() => Spawned++;
        public void OnDespawned() { }
    }

    [Fact]
    public void A_pool_grows_up_to_its_limit()
    {
        Init();
        PoolManager.Spawn("Tile");
        PoolManager.Spawn("Tile");
        // Both preloaded clones are out, so this one is built on demand, as the number in its name
        // shows.
        var third = PoolManager.Spawn("Tile", new Vector3(1, 2, 0));
        Assert.Equal(("Tile (Clone 3)", new Vector3(1, 2, 0)), (third!.Name, third.WorldPosition));
        // At the limit a caller gets null, not an exception, and has to check for it.
        Assert.Null(PoolManager.Spawn("Tile"));
        Assert.Equal(3, PoolManager.SpawnedCount);

        PoolManager.DespawnAll();
        Assert.Equal(0, PoolManager.SpawnedCount);
        Assert.False(third.Active);
    }

    [Fact]
    public void A_pool_that_may_not_grow_gives_only_what_was_preloaded()
    {
        Init(preload: 1, more: false);
        Assert.NotNull(PoolManager.Spawn("Tile"));
        // The limit is still 3, but without permission to grow the one preloaded clone is all
        // there is.
        Assert.Null(PoolManager.Spawn("Tile"));
        Assert.Null(PoolManager.Spawn("Never"));
        // An object that came from no pool is refused with false.
        Assert.False(PoolManager.Despawn(new SceneObject("Stranger")));
    }

    [Fact]
    public void A_clone_that_is_returned_twice_is_lent_once()
    {
        Init();
        var clone = PoolManager.Spawn("Tile");
        PoolManager.Despawn(clone);
        PoolManager.Despawn(clone);
        // Had the second return been accepted, the clone would be in the pool twice and both calls
        // would hand out the same object.
        Assert.NotSame(PoolManager.Spawn("Tile"), PoolManager.Spawn("Tile"));
    }

    [Fact]
    public void Destroyed_clones_are_dropped_and_replaced()
    {
        Init();
        var clones = new[] { PoolManager.Spawn("Tile"), PoolManager.Spawn("Tile"), PoolManager.Spawn("Tile") };
        // This clone dies while it is lent, so DespawnAll meets a dead one and must still bring
        // the count to 0.
        clones[0]!.DestroyNow();
        PoolManager.DespawnAll();
        Assert.Equal(0, PoolManager.SpawnedCount);

        // One of the free ones goes too; another is on its way out and must not come back into the pool.
        clones[1]!.DestroyNow();
        var dying = PoolManager.Spawn("Tile");
        // Destroy takes effect only with the next step, so the clone is returned while its end is
        // pending.
        dying!.Destroy();
        PoolManager.Despawn(dying);

        // Three more can be had although the limit is 3, so dead clones do not use up places.
        var next = new[] { PoolManager.Spawn("Tile"), PoolManager.Spawn("Tile"), PoolManager.Spawn("Tile") };
        // Carries out the pending destruction. If the dying clone had been lent again, it would
        // now fail the check below.
        host.Step(1 / 32f);
        Assert.All(next, clone => Assert.True(clone.IsAlive()));
        Assert.Equal(3, next.Distinct().Count());
    }

    [Fact]
    public void A_clone_comes_back_without_old_tweens_and_starts_once()
    {
        Init(preload: 1, limit: 1);
        var clone = PoolManager.Spawn("Tile")!;
        var arrived = false;
        clone.MoveTo(new Vector3(5, 0, 0), 0.1f).OnComplete(() => arrived = true);
        host.Step(1 / 32f);
        // The move takes 0.1 seconds and only one frame of 1/32 has passed, so the clone goes back
        // with its tween unfinished.
        PoolManager.Despawn(clone);
        Assert.Same(clone, PoolManager.Spawn("Tile"));
        // Ten frames last about 0.31 seconds, long enough for a surviving tween to finish and set
        // arrived.
        for (var i = 0; i < 10; i++)
            host.Step(1 / 32f);

        Assert.False(arrived);
        Assert.Equal(Vector3.Zero, clone.WorldPosition);
        var listener = clone.Get<Listener>()!;
        Assert.Equal((1, 2), (listener.Started, listener.Spawned));
    }

    [Fact]
    public void Plain_objects_come_back_in_the_order_of_their_return()
    {
        var pool = MarloFramework.ObjectPool.Instance;
        var (first, second) = (pool.Alloc<List<int>>(), pool.Alloc<List<int>>());
        pool.Recycle(second);
        pool.Recycle(first);
        // The second return of the same object is ignored, so after two reuses the third Alloc
        // makes a new list.
        pool.Recycle(second);
        Assert.Same(second, pool.Alloc<List<int>>());
        Assert.Same(first, pool.Alloc<List<int>>());
        Assert.NotSame(second, pool.Alloc<List<int>>());
    }

    private sealed class Item : ISimplePoolItem
    {
        /// <summary>
        /// Get hands out an item as used without help from the caller. To give it back, the caller
        /// sets this to false; there is no call for it.
        /// </summary>
        public bool isUsed { get; set; }
    }

    [Fact]
    public void A_simple_pool_doubles_when_all_items_are_used()
    {
        var pool = new QZ_SimplePool<Item>(2);
        var items = Enumerable.Range(0, 5).Select(_ => pool.Get()).ToList();
        Assert.Equal(5, items.Distinct().Count());
        Assert.Equal("QZ_SimplePool extend capacity to 8", Assert.Single(host.Log.Lines).Text);
        items[1].isUsed = false;
        // A freed item is found again before the pool needs to grow.
        Assert.Same(items[1], pool.Get());
    }
}
