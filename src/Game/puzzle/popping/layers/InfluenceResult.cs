public enum InfluenceResult
{
    /// <summary>The layer kept the touch for itself.</summary>
    Swallow = 0,
    Weaken = 1,

    /// <summary>The touch goes on to the next layer.</summary>
    None = 2,
}
