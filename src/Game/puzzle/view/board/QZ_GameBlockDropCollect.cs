/*
 * Shows an arrow at the edge of a cell through which collectables leave the board. Register builds
 * a template with four arrows, one for each side, and must have run before a board instantiates
 * it. QZ_GameNerraBoard then calls Init once for each cell that can drop collectables, which
 * leaves a single arrow active. From then on HandleFrame fades that arrow along with the board.
 */
using static QZ_NerraScene;

/// <summary>Marks the cell from which collectables leave the board, on the side towards which they fall.</summary>
public sealed class QZ_GameBlockDropCollect : Component
{
    public const string TemplatePath = "Puzzle/DropCollectOut";

    public required Image _effectForUp;
    public required Image _effectForDown;
    public required Image _effectForLeft;
    public required Image _effectForRight;

    /// <summary>
    /// The arrow that Init chose. It is null until then, and HandleFrame does nothing so long.
    /// </summary>
    private Image? _effect;

    /// <summary>The name of each effect tells from where nodes come into the cell.</summary>
    public void Init(QZ_NerraBlockInstance block)
    {
        var sources = block.DropNodeFinder.DropInPriority;
        // A teleport gives no side, so the next source decides: TeleportFrom followed by Left
        // gives Left. With no source at all it is Up, and a lone TeleportFrom reaches the default
        // arm below, which is also the arrow for Up.
        var dir = sources.Count == 0 ? PuzzleDir.Up
            : sources[0].Dir == PuzzleDir.TeleportFrom && sources.Count > 1 ? sources[1].Dir
            : sources[0].Dir;
        _effect = dir switch
        {
            PuzzleDir.Down => _effectForDown,
            PuzzleDir.Left => _effectForLeft,
            PuzzleDir.Right => _effectForRight,
            _ => _effectForUp,
        };
        foreach (var effect in new[] { _effectForUp, _effectForDown, _effectForLeft, _effectForRight })
            effect.Object.Active = effect == _effect;
    }

    public static void Register(Templates templates) => templates.Register(TemplatePath, () =>
    {
        // The arrow is drawn for nodes that come from above.
        var (up, down, left, right) = (Arrow(0), Arrow(180), Arrow(90), Arrow(-90));
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components = { new QZ_GameBlockDropCollect { _effectForUp = up, _effectForDown = down, _effectForLeft = left, _effectForRight = right } },
            Children = { Holder(up, 0), Holder(down, 180), Holder(left, 90), Holder(right, -90) },
        };

        static Image Arrow(float angle) => new() { Sprite = Kit.Art("exit-arrow"), TakesPointer = false };

        // Turns the offset together with the arrow, so that it lies opposite the source. Angle 90,
        // for nodes from the left, moves (0, -86) to (86, 0), on the right, where the middle of
        // the arrow is 30 beyond the cell's edge at 56.
        static SceneObject Holder(Image arrow, float angle) => new("Arrow")
        {
            Size = new(84, 63),
            Angle = angle,
            Position = Vector3.Transform(new Vector3(0, -86, 0), Matrix4x4.CreateRotationZ(angle * MathF.PI / 180)),
            Components = { arrow, new ClipPlayer { Clips = { new Clip("beckon", 1.2f, loop: true).Scale("", (0, 1), (0.3f, 1.14f), (0.6f, 1), (1.2f, 1)) } } },
        };
    });

    /// <summary>
    /// Copies the alpha anew in each frame, so the arrow keeps up with the fade-in while it runs.
    /// </summary>
    protected override void HandleFrame()
    {
        if (_effect != null && QZ_GameMain.QZ_GameNerraScene is { } scene)
            _effect.Alpha = scene.PanCanvsGroup.Alpha;
    }
}
