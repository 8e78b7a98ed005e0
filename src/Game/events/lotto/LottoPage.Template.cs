public abstract partial class LottoPage
{
    /// <summary>The whole page: backdrop, the three friends, and a panel with ribbon and cross.</summary>
    /// <param name="content">Placed from the middle of the panel.</param>
    protected SceneObject Frame(TextId title, float height, params ReadOnlySpan<SceneObject> content)
    {
        const float Width = 960, PanelY = -90;
        var friends = Kit.Decor("lotto-friends").At(0, PanelY + height / 2 + 135).Bobs(3, 2);
        var body = Kit.Group("Body", friends, PopupFrame.Panel(Width, height, PopupFrame.Title(title), Close, content).At(0, PanelY));
        var page = PopupFrame.Around(this, body);
        body.Get<CanvasGroup>()!.Alpha = 1;
        var backdrop = Mask!.Tinted(Kit.Ink.WithAlpha(MaskMax));
        return page.Plays(new Clip("in", 0.28f)
            .Fade(backdrop.Name, (0, 0), (0.2f, 1))
            .Fade("Body", (0, 0), (0.12f, 1))
            .Scale("Body", (0, 0.8f), (0.18f, 1.03f), (0.28f, 1)));
    }

    protected SceneObject OKButton() => Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_OK, Close);
}
