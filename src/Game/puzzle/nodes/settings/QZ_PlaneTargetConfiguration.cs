/// <summary>How paper planes choose their targets, and the tour of a level with several boards.</summary>
public sealed class QZ_PlaneTargetConfiguration : RuntimeSingleton<QZ_PlaneTargetConfiguration>
{
    /// <summary>Seconds before the tour begins.</summary>
    public float sMultiBoardStartShowTime = 1;
}
