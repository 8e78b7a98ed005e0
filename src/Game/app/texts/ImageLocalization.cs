/// <summary>Shows a picture in the player's language.</summary>
public sealed class ImageLocalization : PictureLocalization
{
    protected override void HandleEnabled() => Listen();

    protected override Sprite? Translated(string name) => TranslateManager.Instance.TranslateSprite(name);
}
