/// <summary>The templates and scenes of turntable, level rush and lottery.</summary>
public static class EventTemplates
{
    public static void Register(Host host)
    {
    }
}
