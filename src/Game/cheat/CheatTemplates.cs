/// <summary>The templates of the developer panel.</summary>
public static class CheatTemplates
{
    public static void Register(Host host) => host.Templates.RegisterPanel(VZ_CheatPanelMain.Panel, VZ_CheatPanelMain.Template);
}
