/// <summary>The templates of the shared popups.</summary>
public static class PopupTemplates
{
    public static void Register(Templates templates)
    {
        templates.RegisterPanel(VZ_UICommonPopup.Panel, VZ_UICommonPopup.Template);
        templates.RegisterPanel(MessageBoxView.defaultViewPrefab, MessageBoxView.Template);
        templates.RegisterPanel(VZ_UILanguageView.Panel, VZ_UILanguageView.Template);
    }

    /// <summary>Makes a panel known under the name by which <see cref="VZ_UIManager"/> opens it.</summary>
    public static void RegisterPanel(this Templates templates, string name, Func<SceneObject> build, string folder = VZ_UIManager.RESOURCE_UIPATH) =>
        templates.Register(folder + name, build);
}
