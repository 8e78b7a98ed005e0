/// <summary>
/// Lends clones of its templates and takes them back. Free clones hang below the pool, switched off; a lent one stays
/// there too until its user moves it. Nothing on a clone is reset: each view restores itself.
/// </summary>
public sealed class TaggedPool(PoolTemplate template) : Component
{
    /// <summary>
    /// Keyed by template name, without the clone number.
    /// </summary>
    private readonly Dictionary<string, InstanceList> PoolItemsByName = [];
    private bool _isReady;

    public string tag => template.tag;

    /// <summary>How many clones are lent.</summary>
    public int SpawnedCount => PoolItemsByName.Values.Sum(list => list.SpawnedClones.Count(IsUsable));

    /// <summary>
    /// Needs the component to be on its object already, because the clones are hung below it;
    /// PoolManager.Init attaches it first. Until the end the pool counts as not ready, and Despawn
    /// is refused with an error.
    /// </summary>
    public void InitPool()
    {
        _isReady = false;
        PoolItemsByName.Clear();

        foreach (var item in template.items.Where(item => item.instancesToPreload > 0))
        {
            if (PoolItemsByName.ContainsKey(item.name))
            {
                Host.Current.Log.Error($"The pool {tag} lists the template {item.name} twice.", this);
                // The first entry of a name stays, with its clones and limits.
                continue;
            }

            var list = new InstanceList(item, template.logMessages || item.logMessages);
            for (var number = 1; number <= item.instancesToPreload; number++)
                list.DespawnedClones.Add(InstantiateForPool(item, number));
            PoolItemsByName.Add(item.name, list);
            // Lets PoolManager find this pool by the template name. If another pool has claimed
            // the name before, that claim stays.
            PoolManager.SetObjectBelonging(item.name, tag);
        }

        _isReady = true;
    }

    /// <summary>None when the pool does not hold the name, or has no clone left and may make no more.</summary>
    public SceneObject? Spawn(string itemName, Vector3 position, Vector3 rotation, SceneObject? parentTransform)
    {
        if (!PoolItemsByName.TryGetValue(itemName, out var list))
        {
            Host.Current.Log.Error($"[ {itemName} ]Not Found !", this);
            return null;
        }

        // A new clone is made only when no usable free one is left. Both helpers return null on
        // failure, and MakeMore logs the reason.
        if ((TakeFree(list) ?? MakeMore(list)) is not { } clone)
            return null;

        // Listed as lent before the hooks run, so a component that asks for SpawnedCount in
        // OnSpawned finds this clone counted.
        list.SpawnedClones.Add(clone);
        clone.WorldPosition = position;
        clone.WorldRotation = rotation;
        clone.Active = true;
        if (list.LogMessages)
            Host.Current.Log.Info($"Spawned {clone.Name} at {Time.Now}", clone);

        clone.SetParent(parentTransform);
        // Comes last, so the components see the clone active, with its new parent set.
        Tell(clone, static component => component.OnSpawned());
        return clone;
    }

    public void Despawn(SceneObject? transToDespawn)
    {
        if (FindList(transToDespawn) is not { } list)
            return;

        var clone = transToDespawn!;
        // A destroyed clone leaves the lent list but never enters the free one, so it can't be
        // lent again.
        if (!IsUsable(clone))
        {
            list.SpawnedClones.Remove(clone);
            LogDead(list);
            return;
        }

        // Adding it a second time would put one clone in the free list twice, and two users could
        // then hold the same object.
        if (list.DespawnedClones.Contains(clone))
        {
            Host.Current.Log.Warning($"{clone.Name} is in its pool already.", clone);
            return;
        }

        // Told before the clone is moved and switched off, so its components can still see the
        // parent their user gave it.
        Tell(clone, static component => component.OnDespawned());
        clone.AbandonTweens();
        clone.SetParent(Object);
        clone.Active = false;
        if (list.LogMessages)
            Host.Current.Log.Info($"Despawned {clone.Name} at {Time.Now}", clone);

        list.SpawnedClones.Remove(clone);
        list.DespawnedClones.Add(clone);
    }

    /// <summary>Takes back all clones of the template that this clone is of.</summary>
    public void DespawnAllOfTemplate(SceneObject? transToDespawn)
    {
        if (FindList(transToDespawn) is { } list)
            DespawnAll(list);
    }

    public void DespawnAllTemplates()
    {
        foreach (var list in PoolItemsByName.Values)
            DespawnAll(list);
    }

    /// <summary>Whether the pool holds the object's template, lent or not.</summary>
    public bool TemplateIsInPool(SceneObject trans) => CheckReady() && TryGetList(trans, out _);

    private static bool IsUsable(SceneObject clone) => clone.IsAlive() && !clone.IsDying;

    /// <summary>
    /// Tells the object's own components first, then each child's, whether active or not. Counts
    /// are read anew at each step, so hooks may change the lists without breaking an enumeration.
    /// </summary>
    private static void Tell(SceneObject clone, Action<IPooledComponent> message)
    {
        for (var i = 0; i < clone.Components.Count; i++)
            if (clone.Components[i] is IPooledComponent component)
                message(component);
        for (var i = 0; i < clone.ChildCount; i++)
            Tell(clone.Child(i), message);
    }

    private void DespawnAll(InstanceList list)
    {
        // The count taken at the start bounds the loop, so clones that a hook spawns meanwhile
        // can't keep it going. The second test ends it early when a hook has already handed back
        // the remaining clones.
        for (var left = list.SpawnedClones.Count; left > 0 && list.SpawnedClones.Count > 0; left--)
            Despawn(list.SpawnedClones[0]);
    }

    private SceneObject? TakeFree(InstanceList list)
    {
        while (list.DespawnedClones.Count > 0)
        {
            // A random free clone is taken, so templates that differ between clones vary. Each
            // pass removes one entry, usable or not, so the loop ends.
            var index = Host.Current.Random.Range(0, list.DespawnedClones.Count);
            var clone = list.DespawnedClones[index];
            list.DespawnedClones.RemoveAt(index);
            if (IsUsable(clone))
                return clone;

            LogDead(list);
        }

        return null;
    }

    private SceneObject? MakeMore(InstanceList list)
    {
        var name = list.Item.name;
        if (!list.Item.allowInstantiateMore)
        {
            Host.Current.Log.Error($"The pool {tag} has no clone of {name} left.", this);
            return null;
        }

        // No free clone is left here, and dead ones do not count against the limit.
        for (var dead = list.SpawnedClones.RemoveAll(static clone => !IsUsable(clone)); dead > 0; dead--)
            LogDead(list);

        // With 3 preloaded and a limit of 5, the fourth and fifth simultaneous loans make new
        // clones and the sixth fails. A limit of 0 fails here even when none is lent.
        if (list.SpawnedClones.Count >= list.Item.itemHardLimit)
        {
            Host.Current.Log.Error($"{name} has reached its limit of {list.Item.itemHardLimit} in the pool {tag}.", this);
            return null;
        }

        if (list.LogMessages)
            Host.Current.Log.Warning($"The pool {tag} makes an extra clone of {name} at {Time.Now}", this);
        // With 3 clones lent, the new one is numbered 4. The number is only for the name, as
        // lookups cut it off.
        return InstantiateForPool(list.Item, list.SpawnedClones.Count + 1);
    }

    private SceneObject InstantiateForPool(PoolTemplateItem item, int cloneNumber)
    {
        var clone = item.template();
        // The " (" must stay in this format, because CutCloneNumber cuts there to get back to the
        // template name.
        clone.Name = $"{item.name} (Clone {cloneNumber})";
        clone.SetParent(Object, keepWorld: false);
        clone.Active = false;
        return clone;
    }

    /// <summary>
    /// Gives null, with an error logged, when the pool is not ready, nothing was passed or the name
    /// is unknown. A list is returned only for an object that is not null, on which Despawn relies.
    /// </summary>
    private InstanceList? FindList(SceneObject? trans)
    {
        if (!CheckReady())
            return null;

        if (trans == null)
            Host.Current.Log.Error($"Nothing was passed to the pool {tag}.", this);
        else if (TryGetList(trans, out var list))
            return list;
        else
            Host.Current.Log.Error($"{trans.Name} is not in the pool {tag}.", trans);
        return null;
    }

    /// <summary>
    /// Looks up "Tank (Clone 3)" as "Tank", by a span that needs no new string. Only the name is
    /// compared, so renaming a clone before its first " (" cuts it off from its pool.
    /// </summary>
    private bool TryGetList(SceneObject trans, out InstanceList? list) =>
        PoolItemsByName.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(PoolManager.CutCloneNumber(trans.Name), out list);

    private bool CheckReady()
    {
        if (!_isReady)
            Host.Current.Log.Error($"The pool {tag} is not ready.", this);
        return _isReady;
    }

    private void LogDead(InstanceList list) =>
        Host.Current.Log.Error($"A clone of {list.Item.name} was destroyed instead of despawned.", this);

    /// <summary>
    /// The clones of one template. A clone moves between the two lists as it is lent and handed
    /// back, and one found destroyed is dropped from its list.
    /// </summary>
    private sealed class InstanceList(PoolTemplateItem item, bool logMessages)
    {
        public readonly PoolTemplateItem Item = item;
        public readonly bool LogMessages = logMessages;
        public readonly List<SceneObject> SpawnedClones = [];
        public readonly List<SceneObject> DespawnedClones = [];
    }
}
