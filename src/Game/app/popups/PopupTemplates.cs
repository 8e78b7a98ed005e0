/// <summary>The templates of the shared popups.</summary>
public static class PopupTemplates
{
    public static void Register(Templates templates)
    {
        templates.Register("UI/Menu/XQ_CommonPopUpView", VZ_UICommonPopup.Template);
        templates.Register("UI/Menu/XQ_MessageBoxView", MessageBoxView.Template);
        templates.Register("UI/Menu/XQ_LanguageView", VZ_UILanguageView.Template);
    }
}
