/// <summary>Shows the picture of an item as it looks in the player's region.</summary>
public sealed class ItemLocalization : PictureLocalization
{
    protected override void HandleStarted() => Listen();

    protected override Sprite? Translated(string name) => TranslateManager.Instance.TranslateItem(name);
}
