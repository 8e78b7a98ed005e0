/// <summary>Shows the picture of the player's test group.</summary>
public sealed class VZ_TestABImageSwitcher : Component
{
    public Sprite? TestASprite { get; init; }
    public Sprite? TestBSprite { get; init; }
    public required Image UpdateImage { get; init; }

    protected override void HandleEnabled() => UpdateImage.Sprite = VZ_GameUtility.IsImageTestA() ? TestASprite : TestBSprite;
}
