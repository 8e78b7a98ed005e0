public sealed class ColorConfig
{
    public required SceneObject obj;

    /// <summary>At the start of a particle's life, and at its end.</summary>
    public Color color;
    public Color gradient;

    public Particles? system => field ??= obj.Get<Particles>();
}
