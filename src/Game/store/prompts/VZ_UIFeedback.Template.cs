public sealed partial class VZ_UIFeedback
{
    /// <summary>
    /// Upper bounds in characters, put on the fields below. Together with ShortestMessage a message
    /// that can be sent has 20 to 400 characters.
    /// </summary>
    private const int LongestMessage = 400, LongestAddress = 60;

    public static SceneObject Template()
    {
        SceneObject message = Kit.Field(new TextId("UI_Feedback_Hint"), 800, 400), address = Kit.Field(new TextId("UI_Feedback_EmailHint"), 800);
        // The view keeps the text fields themselves, since SendMessage reads them and PostClose
        // empties them.
        var view = new VZ_UIFeedback { input = message.Get<TextField>()!, email = address.Get<TextField>()! };
        (view.input.Limit, view.email.Limit) = (LongestMessage, LongestAddress);
        var notice = StoreKit.Notice(new TextId("StandIn_Feedback"), 800);
        // The notice appears just when the game server is set to WebClient.InsideAddress; it is
        // decided once, as the template is built.
        notice.Active = ServerSettings.GameServer == WebClient.InsideAddress;
        var letter = Kit.Decor("icon-mail", 1.3f).Turned(-14).Bobs(12, 2.4f).Swings(5, 2.4f);

        // The send button calls SendMessage, which closes the popup itself when the form has no
        // complaint.
        return PopupFrame.Around(view, StoreKit.Popup(560, 1060, PopupFrame.Title(LanguageEnum.UI_Button_ContactUs), view.Close,
                message.On(540, 890),
                Kit.Words(LanguageEnum.UI_Title_Email, 32, 790, align: TextAlign.Left).On(540, 1140),
                address.On(540, 1218),
                Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Send, view.SendMessage, 560).On(540, 1376),
                notice.On(540, 1510))
            .WithTop(
                StoreKit.Shine(1100).On(500, 360), Kit.Decor("host-fox-happy").Swings(1.5f, 3).On(470, 356),
                letter.On(790, 334), StoreKit.Sparkles((-70, 114), (90, 104)).On(790, 334)));
    }
}
