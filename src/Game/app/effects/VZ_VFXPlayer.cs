using TamselFramework;

/// <summary>Plays a particle effect at a point of the screen, in front of everything in its scene.</summary>
public sealed class VZ_VFXPlayer : Component
{
    private static readonly PerHost<VZ_VFXPlayer?> sSelf = new();

    /// <summary>The effects hang below it.</summary>
    public required SceneObject VFXCamera { get; init; }

    /// <summary>The one on the object "VFXPlayer", or none.</summary>
    public static VZ_VFXPlayer? Instance
    {
        get
        {
            if (!sSelf.Value.IsAlive())
                sSelf.Value = Host.Current.Scenes.FindObject("VFXPlayer")?.Get<VZ_VFXPlayer>();
            return sSelf.Value;
        }
    }

    public void Play(string path, Vector2 screenPoint)
    {
        if (VZ_GameAssetManager.LoadPrefab(path)?.Invoke() is not { } effect || effect.Get<Particles>() is not { } particles)
            return;
        effect.SetParent(VFXCamera, keepWorld: false);
        (effect.Rotation, effect.Scale) = (Vector3.Zero, Vector3.One);
        effect.WorldPosition = Host.Current.Screen.ToWorld(screenPoint);
        particles.Play();
        EngineTimer.Start(this, particles.Duration, effect.Destroy);
    }
}
