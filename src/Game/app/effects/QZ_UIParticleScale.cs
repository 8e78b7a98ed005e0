/// <summary>Shrinks particle effects that were made for a wide screen. In a portrait window they end up at a third of their size.</summary>
public sealed class QZ_UIParticleScale : Component
{
    private const float DESIGN_WIDTH = 1920, DESIGN_HEIGHT = 1080, DESIGN_SCALE = DESIGN_WIDTH / DESIGN_HEIGHT;

    protected override void HandleStarted()
    {
        var ratio = Host.Current.Screen.Width / Host.Current.Screen.Height;
        if (ratio >= DESIGN_SCALE)
            return;
        foreach (var particles in Object.GetAllInChildren<Particles>(inactiveToo: true))
            particles.Object.Scale *= ratio / DESIGN_SCALE;
    }
}
