/*
 * Puts a background and a puzzle stage into the scene in place of the gallery's own stage, which
 * is switched off. Controller names the level before the game starts, and RemoveOnClick, on the
 * background, turns a click into a cell of the current board and takes its piece away.
 */
namespace Gallery;

public sealed class BoardScene() : GalleryScene("board", "the board of --level by itself; a click takes one piece away")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static stage =>
    {
        stage.Object.Active = false;
        foreach (var root in Roots())
            Host.Current.Scenes.Add(root);
    });

    private static IEnumerable<SceneObject> Roots()
    {
        yield return new SceneObject("Background")
        {
            IsScreen = true,
            Components = { new Canvas { Order = CanvasOrder.Background }, Sides.Meadow(), new RemoveOnClick() },
            Children = { Picture("puzzle-background", 0) },
        };
        // The stage builder passes in the view and layers it has made, and the controller is
        // created around them.
        yield return PuzzleStage.Build((view, top, shadows) => new Controller
        {
            _gamePuzzleScene = view, TopLayer = top, ShadowLayer = shadows, Pools = PuzzlePools.All,
        });

        static SceneObject Picture(string name, float y) => new(name)
        {
            Size = new(1080, 1920), Position = new(0, y, 0), Components = { new Image { Sprite = Kit.Art(name) } },
        };
    }

    private sealed class Controller : QZ_GameMain
    {
        protected override void HandleStarted()
        {
            // The level is set before the base class starts. A named level wins; otherwise the
            // number is appended to the normal prefix, with 1 when none is given.
            QZ_GameLevelManager.Instance.SetLevelFromExtern(
                StartOptions.Current.NamedLevel ?? VZ_LevelConstantConfig.GetNormalLevelFilePrefix() + (StartOptions.Current.Level ?? 1), "", "", "");
            base.HandleStarted();
        }
    }

    private sealed class RemoveOnClick : Component, IPointerDown
    {
        public void HandlePointerDown(PointerEvent e)
        {
            // Clicks are ignored as long as there is no puzzle scene or it has no boards.
            if (QZ_NerraGameMain.QZ_NerraScene is not { Boards.Length: > 0, CurrentBoard: var board })
                return;
            // Turns the click into board units of one block, measured from the middle of the
            // board. "middle" is the index of that point: a board of 8 by 10 has 3.5 and 4.5, so a
            // click at 1.4 and -0.6 rounds to cell 5, 4. A cell without a block or a staying piece
            // ends the click.
            var place = board.BoardView.Object.ToLocal(Host.Current.Screen.ToWorld(e.Position)) / QZ_GameNerraBoard.BLOCK_SIZE.X;
            var middle = new Vector2(board.Width - 1, board.Height - 1) / 2;
            if (board.GetBlock((int)MathF.Round(place.X + middle.X), (int)MathF.Round(place.Y + middle.Y))?.StayingNode is not { } node)
                return;
            // A piece that can pop by itself goes through its own pop group; another is simply
            // made to die.
            if (node.CanPop(EliminateType.SelfPop))
                QZ_NerraPopGroupSelf.CreateAndPop(node, true, null, 0);
            else
                node.Die();
        }
    }
}
