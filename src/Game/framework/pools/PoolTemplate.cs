/// <summary>A pool that may not have been built yet. Every template name stands in one pool only.</summary>
/// <param name="tag">The name of the pool.</param>
/// <param name="logMessages">Logs every spawn, despawn and extra clone.</param>
public sealed record PoolTemplate(string tag, IReadOnlyList<PoolTemplateItem> items, bool logMessages = false);
