/// <summary>The templates and scenes of shops, offers, gifts and cash-out.</summary>
public static class StoreTemplates
{
    public static void Register(Host host)
    {
        RegisterShops(host.Templates);
    }

    private static void RegisterShops(Templates templates)
    {
        templates.RegisterPanel(VZ_UIFreeCoinView.Panel, VZ_UIFreeCoinView.Template);
        templates.RegisterPanel(VZ_UIFreeBoosterRemindView.Panel, VZ_UIFreeBoosterRemindView.Template);
        templates.RegisterPanel(VZ_UIWelcomebackView.Panel, VZ_UIWelcomebackView.Template);
    }
}
