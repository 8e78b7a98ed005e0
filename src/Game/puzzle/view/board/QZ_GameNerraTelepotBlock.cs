/*
 * Shows one of two teleport marks on a cell, turned towards the side that nodes pass through, and
 * plays a burst of sparks on request. Register builds the template with both marks and both
 * particle systems inside; Setup then shows one mark and hides the other. From there HandleFrame
 * copies the alpha of the scene's canvas group to the graphics of the shown mark, frame by frame,
 * until that alpha reaches 1.
 */
using static QZ_NerraScene;

/// <summary>The mark of a teleport's entry or exit on its cell.</summary>
public sealed class QZ_GameNerraTelepotBlock : Component
{
    public const string TemplatePath = "Puzzle/PuzzleTelepotBlock";

    public required SceneObject FXIn;
    public required SceneObject FXOut;
    public required Particles FXComing;
    public required Particles FXOuting;

    /// <summary>How opaque each part of a mark is.</summary>
    public List<float> InColorList = [];
    public List<float> OutColorList = [];

    /// <summary>
    /// Filled by Setup with the graphics of the shown mark. Until then it is empty, and the loop in
    /// HandleFrame has nothing to write.
    /// </summary>
    private List<Graphic> _render = [];
    private bool _isIn;
    private bool _bFinishUpdate;

    public void Setup(bool isIn, PuzzleDir direction)
    {
        // Lets an instance that is set up again follow the fade from the start; left true,
        // HandleFrame would return before it touched the new graphics.
        _bFinishUpdate = false;
        _isIn = isIn;
        FXIn.Active = isIn;
        FXOut.Active = !isIn;
        var mark = isIn ? FXIn : FXOut;
        _render = mark.GetAllInChildren<Graphic>();
        // An entry for Down stays at angle 0, with its picture at the bottom. An exit for Up is
        // flipped to Down, so it also stays at 0, where its own picture is at the top.
        Turn(mark, isIn ? direction : QZ_NerraDirUtility.GetOppositeDir(direction));
    }

    public void PlayTeleportingFX(bool isIn) => (isIn ? FXComing : FXOuting).Play();

    public static void Register(Templates templates) => templates.Register(TemplatePath, () =>
    {
        var (comingFX, outingFX) = (Sparks(), Sparks());
        var (entry, exit) = (Mark("FXIn", "teleport-in", -62), Mark("FXOut", "teleport-out", 62));
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components =
            {
                new QZ_GameNerraTelepotBlock
                {
                    FXIn = entry, FXOut = exit, FXComing = comingFX, FXOuting = outingFX, InColorList = [1], OutColorList = [1],
                },
            },
            Children =
            {
                entry, exit,
                new SceneObject("Coming") { Components = { comingFX } }, new SceneObject("Outing") { Components = { outingFX } },
            },
        };

        // Drawn for a node that falls in at the bottom, or out at the top.
        static SceneObject Mark(string name, string sprite, float y) => new(name)
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components = { new Canvas { Order = QZ_GameNerraBoard.UpperOrder } },
            Children = { Kit.Decor(sprite).At(0, y) },
        };

        // These do not play when shown, so they wait for PlayTeleportingFX.
        static Particles Sparks() => new()
        {
            Sprites = { Kit.Art("sparkle") }, Burst = 8, PlaysOnShow = false, StartSize = (12, 24), Speed = (60, 160),
        };
    });

    protected override void HandleFrame()
    {
        // With no scene there is no alpha to read, so the frame is skipped and the next one tries
        // again.
        if (_bFinishUpdate || QZ_GameMain.QZ_GameNerraScene is not { } scene)
            return;
        var alphas = _isIn ? InColorList : OutColorList;
        for (var i = 0; i < _render.Count; i++)
            _render[i].Alpha = (i < alphas.Count ? alphas[i] : 1) * scene.PanCanvsGroup.Alpha;
        // Set after the loop, so the full alpha has been written once before the updates stop.
        _bFinishUpdate = scene.PanCanvsGroup.Alpha >= 1;
    }

    private static void Turn(SceneObject mark, PuzzleDir direction)
    {
        // Angles run anticlockwise: the entry picture at (0, -62) comes to (62, 0) at 90, the
        // right side. Down is how the marks are drawn and needs no case.
        switch (direction)
        {
            case PuzzleDir.Left: mark.Angle = -90; break;
            case PuzzleDir.Up: mark.Angle = 180; break;
            case PuzzleDir.Right: mark.Angle = 90; break;
        }
    }
}
