/// <summary>One kind of object in a pool.</summary>
/// <param name="name">By which it is spawned; without " (", at which the names of clones are cut.</param>
/// <param name="instancesToPreload">Made up front; 0 leaves the kind out of the pool.</param>
/// <param name="itemHardLimit">The most clones there may be; 0 forbids more than the preloaded ones.</param>
/// <param name="allowInstantiateMore">Makes more when none is free, up to the limit.</param>
public sealed record PoolTemplateItem(
    string name, Func<SceneObject> template, int instancesToPreload, int itemHardLimit,
    bool allowInstantiateMore = true, bool logMessages = false);
