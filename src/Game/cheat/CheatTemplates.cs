/// <summary>The templates and scenes of the developer panel.</summary>
public static class CheatTemplates
{
    public static void Register(Host host)
    {
    }
}
