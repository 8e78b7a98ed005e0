/// <summary>Gives an effect the colours of a tile.</summary>
public sealed class QZ_FivePopItemPopEffect : Component
{
    public NodeTypeColorConfig[] configs = [];

    /// <summary>
    /// A value without an entry leaves the particles as they were; of two entries for one value,
    /// the first counts.
    /// </summary>
    public void SetPopType(NodeValue value)
    {
        foreach (var part in Array.Find(configs, config => config.value == value)?.configs ?? [])
            if (part.system is { } particles)
                (particles.StartColor, particles.EndColor) = (part.color, part.gradient);
    }
}
