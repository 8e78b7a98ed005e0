namespace Engine;

/// <summary>The layout step of the frame.</summary>
internal static class Layout
{
    public static void Step(Scenes scenes) { }
}
