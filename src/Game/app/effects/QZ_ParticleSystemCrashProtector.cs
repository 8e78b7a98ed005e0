/// <summary>Lets each particle effect below it make its first particle before anyone sees it.</summary>
public sealed class QZ_ParticleSystemCrashProtector : Component
{
    protected override void HandleStarted()
    {
        foreach (var particles in Object.GetAllInChildren<Particles>())
        {
            particles.Emit(1);
            particles.Clear();
        }
    }
}
