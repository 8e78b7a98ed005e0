public sealed partial class VZ_UIFBConnectView
{
    public static SceneObject Template()
    {
        var view = new VZ_UIFBConnectView();
        // The button calls SignIn, which leaves the popup open; the login event closes it later.
        return PopupFrame.Around(view, SocialPanel.Body(
            PopupFrame.Title(new TextId("UI_Title_Friends")), view.Close, Kit.Decor("share-friends", 1.1f),
            Kit.Words(new TextId("UI_Connect_Invite"), 40, 460, 100), Kit.Label(new TextId("UI_Button_Connect"), 52, 360), view.SignIn));
    }
}
