/// <summary>Plays all particles on an object and below it, until the last one is gone.</summary>
public sealed class KismetParticleTween(SceneObject host) : KismetTask
{
    private readonly List<Particles> mParticleSys = host.GetAllInChildren<Particles>();

    public override void Start()
    {
        base.Start();
        foreach (var particles in mParticleSys)
            particles.Play();
    }

    public override bool Update()
    {
        if (Done)
            return true;
        mParticleSys.RemoveAll(static particles => !particles.IsAlive() || !particles.IsPlaying);
        return mParticleSys.Count == 0 && FireFinishEvent();
    }
}
