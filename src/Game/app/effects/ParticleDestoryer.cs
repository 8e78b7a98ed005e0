/// <summary>Leaves no particles behind when it is hidden.</summary>
public sealed class ParticleDestoryer : Component
{
    protected override void HandleDisabled()
    {
        foreach (var particles in Object.GetAllInChildren<Particles>(inactiveToo: true))
        {
            particles.Stop();
            particles.Clear();
        }
    }
}
