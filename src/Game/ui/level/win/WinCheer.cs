using Quarvel.UI;
using Quarvel.UI.Common;
using TamselFramework;

/// <summary>
/// What the scene of a level does about a win: light runs over the board, the ticks of the goals jump, the medal beats while the moves
/// run down, and dusk falls when the board has left.
/// </summary>
public sealed class WinCheer : Component
{
    private const float TickPause = 0.12f;

    private bool isWon;

    public required LightWave Wave { get; init; }

    /// <summary>The display's row of goals.</summary>
    public required SceneObject Goals { get; init; }

    public required ClipPlayer MedalBeat { get; init; }

    /// <summary>Stays behind prize, wheel and ladder until the curtain closes, so that no bare meadow shows between them.</summary>
    public required SceneObject Dusk { get; init; }

    /// <summary>Belongs in front of the display.</summary>
    public static SceneObject Template(SceneObject goals, SceneObject medal)
    {
        const float beats = 0.22f;
        var beat = new ClipPlayer { PlaysOnShow = false, Clips = { new Clip("beat", beats).Scale("", (0, 1), (0.07f, 1.18f), (beats, 1)) } };
        medal.Components.Add(beat);
        var cheer = new WinCheer { Wave = new LightWave(), Goals = goals, MedalBeat = beat, Dusk = DuskTemplate() };
        return Kit.Group("WinCheer", new SceneObject("Wave").With(cheer.Wave), cheer.Dusk).With(cheer);
    }

    protected override void HandleEnabled()
    {
        var bus = MarloEventManager.Instance;
        bus.AddListener<GameEndEvent>(OnLevelDecided);
        bus.AddListener<QZ_NerraHUD.OnStepChangedEvent>(OnStepChanged);
        bus.AddListener<QZ_NerraHUD.OnGameEndEvent>(OnBoardLeaves);
    }

    protected override void HandleDisabled()
    {
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<GameEndEvent>(OnLevelDecided);
        bus.RemoveListener<QZ_NerraHUD.OnStepChangedEvent>(OnStepChanged);
        bus.RemoveListener<QZ_NerraHUD.OnGameEndEvent>(OnBoardLeaves);
    }

    private void OnLevelDecided(GameEndEvent e)
    {
        isWon = e.IsWin;
        if (!isWon)
            return;
        Wave.Run(QZ_NerraGameMain.QZ_NerraScene.CurrentBoard);
        foreach (var (i, goal) in Goals.GetAllInChildren<QZ_TargetItem>().Index())
            EngineTimer.Start(this, i * TickPause, () => goal.targetCheck?.Get<ClipPlayer>()!.Play(TargetItemTemplates.TickJumps));
    }

    private void OnStepChanged(QZ_NerraHUD.OnStepChangedEvent e)
    {
        if (isWon && !MedalBeat.IsPlaying)
            MedalBeat.Play();
    }

    private void OnBoardLeaves(QZ_NerraHUD.OnGameEndEvent e) => EngineTimer.Start(this, QZ_NerraHUD.Instance.BoardOutTime, () => Dusk.Active = true);

    private static SceneObject DuskTemplate()
    {
        // They begin when the prize is over.
        const float begins = 2.9f, period = 2.4f;
        (Color Colour, float X, float Y, float Radius)[] flowers =
        [
            (Kit.Gold, 270, 420, 210), ("#7DE3F2", 800, 760, 240), ("#FF9DB4", 330, 1010, 190),
            ("#B4EC55", 820, 300, 170), (Kit.Orange, 700, 1200, 180), ("#E29BFF", 480, 640, 220),
        ];
        var sky = new SceneObject("Sky").Sized(1080, 1920)
            .With(new Image { Sprite = Sprite.Plain, Color = Color.Hex("#241A7C").WithAlpha(0.78f), TakesPointer = false })
            .Plays(new Clip("fall", 0.3f).Fade("", (0, 0), (0.3f, 1)));
        return Kit.Group("Dusk",
        [
            sky,
            .. flowers.Select((flower, i) =>
                Firework.Flower(flower.Colour, flower.Radius, begins + i * period / flowers.Length, period).On(flower.X, flower.Y)),
        ]).Hidden();
    }
}
