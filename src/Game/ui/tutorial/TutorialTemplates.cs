/// <summary>The templates and scenes of the lessons.</summary>
public static class TutorialTemplates
{
    public static void Register(Host host)
    {
    }
}
