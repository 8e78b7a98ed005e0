/// <summary>The templates and scenes of the dialogs around the map and a level.</summary>
public static class DialogTemplates
{
    public static void Register(Host host)
    {
    }
}
