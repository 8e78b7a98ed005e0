public sealed partial class MessageBoxView
{
    public static SceneObject Template()
    {
        SceneObject title = PopupFrame.Title(Translated(LanguageEnum.UI_Title_Info));
        SceneObject message = Kit.Words("", 44, 700, 250).At(0, 50);
        SceneObject caption = Kit.Label(Translated(LanguageEnum.UI_Button_OK), 56, 320);
        // Declared before the panel because the button actions capture the variable. They read it
        // only when pressed, and by then it is set.
        MessageBoxView? view = null;
        var panel = PopupFrame.Panel(860, 640, title, () => view!.Close(), message,
            Kit.WideButton(Kit.ButtonColor.Orange, caption, () => view!.OnOKButtonClicked()).At(0, -190));
        // Find relies on the cross that Panel adds because it was given a close action.
        view = new MessageBoxView
        {
            titleTxt = title.Text,
            msgTxt = message.Text,
            okTxt = caption.Text,
            closeButton = panel.Find("round-close")!,
            defaultTitles = [Translated(LanguageEnum.UI_Title_Info), Translated(LanguageEnum.UI_Common_Tips), Translated(LanguageEnum.UI_Common_Failed)],
        };
        return PopupFrame.Around(view, panel);

        // Gives plain strings, so the labels get no TextLocalization and keep the text they were
        // built with until it is set anew.
        static string Translated(TextId id) => id.Translate();
    }
}
