/// <summary>Scrolls the sprite of the image on its object.</summary>
public sealed class UVAnimation : Component
{
    /// <summary>Where the scrolling stands, in sizes of the sprite.</summary>
    public float OffsetX, OffsetY;

    /// <summary>Sizes of the sprite each second.</summary>
    public Vector2 Speed;

    protected override void HandleEnabled() => Show();

    protected override void HandleFrame()
    {
        OffsetX += Speed.X * Time.Delta;
        OffsetY += Speed.Y * Time.Delta;
        Show();
    }

    private void Show() => Get<Image>()!.TextureOffset = new Vector2(OffsetX, OffsetY);
}
