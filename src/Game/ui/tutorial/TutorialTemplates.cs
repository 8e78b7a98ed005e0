/// <summary>The panels of the lessons. Unlike popups they are stored active: each listens for its hide event from its creation on.</summary>
public static class TutorialTemplates
{
    private const string Folder = VZ_UIManager.TUTORIAL_UIPATH;

    public static void Register(Host host)
    {
        host.Templates.RegisterPanel(VZ_UITutorialBox.Panel, VZ_UITutorialBox.Template, Folder);
        host.Templates.RegisterPanel(VZ_TutorialFinger.Panel, VZ_TutorialFinger.Template, Folder);
        host.Templates.RegisterPanel(VZ_UITutorialVisibleMask.Panel, VZ_UITutorialVisibleMask.Template, Folder);
        host.Templates.RegisterPanel(VZ_TutorialInvisibleMask.Panel, VZ_TutorialInvisibleMask.Template, Folder);
        host.Templates.RegisterPanel(VZ_TutorialInvisibleButton.Panel, VZ_TutorialInvisibleButton.Template, Folder);
    }
}
