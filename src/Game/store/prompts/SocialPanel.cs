/// <summary>The body of the two small prompts of the social network: a picture on the left, a line and a button on the right.</summary>
public static class SocialPanel
{
    private const float Height = 430, Top = (1920 - Height) / 2;

    public static SceneObject Body(SceneObject title, Action close, SceneObject picture, SceneObject line, SceneObject caption, Action click) =>
        StoreKit.Popup(Top, Height, title, close,
            picture.Swings(3, 2.6f).On(280, Top + 232),
            line.On(712, Top + 160),
            Kit.WideButton(Kit.ButtonColor.Orange, caption, click, 440, 120).On(712, Top + 286));
}
