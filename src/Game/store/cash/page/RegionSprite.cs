/// <summary>Changes the sprite of its image for a player who sees rupiah.</summary>
public sealed class RegionSprite : Component
{
    public required Sprite? InIndonesia { get; init; }

    protected override void HandleEnabled()
    {
        if (VZ_UserDollarManager.Instance.IsInIDA)
            Object.Image.Sprite = InIndonesia;
    }
}
