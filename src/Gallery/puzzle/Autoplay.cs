namespace Gallery;

/// <summary>Plays every level with real taps on the board, for <c>--autoplay</c>. Lessons and panels are left to others.</summary>
public sealed class Autoplay : Component
{
    /// <summary>Seconds for which the board rests before each tap.</summary>
    private const float Thinking = 0.5f;

    private float rested;

    public static void Start(Host host) => host.Scenes.Keep(host.Scenes.Add(new SceneObject(nameof(Autoplay)).With(new Autoplay())));

    protected override void HandleFrame()
    {
        var canTap = QZ_NerraGameMain.IsGamePlaying && QZ_NerraGameMain.CanPlayerClick && QZ_NerraGameMain.QZ_NerraScene.IsInIdle();
        rested = canTap && !TutorialManager.IsTutorialRunning() ? rested + Time.Delta : 0;
        if (rested < Thinking)
            return;
        rested = 0;
        if (SensiblePlayer.Choose(QZ_NerraGameMain.QZ_NerraScene.CurrentBoard) is { } cell)
            Host.Current.Input.Tap(cell.SceneBlock.Object.OnScreen());
    }
}
