/// <summary>Gives a particle effect the picture that ships with the game.</summary>
public sealed class VZ_LoadLostMat : Component
{
    private const string Material = "Effect/material/fangsheguang_00004";

    protected override void HandleStarted()
    {
        if (Get<Particles>() is { } particles && ResourcesAsset.Load<Sprite>(Material) is { } picture)
        {
            particles.Sprites.Clear();
            particles.Sprites.Add(picture);
        }
    }
}
