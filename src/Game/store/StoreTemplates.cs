/// <summary>The templates and scenes of shops, offers, gifts and cash-out.</summary>
public static class StoreTemplates
{
    public static void Register(Host host)
    {
    }
}
