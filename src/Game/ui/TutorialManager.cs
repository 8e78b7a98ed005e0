/// <summary>Runs the tutorials; there are none yet.</summary>
public sealed class TutorialManager : SimpleSingleton<TutorialManager>
{
    /// <summary>Whether a main tutorial runs.</summary>
    public static bool IsTutorialRunning() => false;
}
