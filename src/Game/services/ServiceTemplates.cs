/// <summary>The templates and scenes of ads, analytics and consent.</summary>
public static class ServiceTemplates
{
    public static void Register(Host host)
    {
    }
}
