/// <summary>The templates and scenes of the login and the cloud save.</summary>
public static class NetTemplates
{
    public static void Register(Host host)
    {
    }
}
