/*
 * Lays a strip of small buttons over a level, for items alone and for pairs of them. Build works
 * out the choices, and Choice and Icon draw them. A click starts Fire as a routine, which puts the
 * chosen items into the middle of the board, waits a moment and then taps the first one through
 * the host's input, as a player would. Fire relies on Put to swap in the items.
 */
using System.Collections;
using static NodeType;

namespace Gallery;

public sealed class ItemsScene() : GalleryScene("items", "all items and their pairs; a click on the strip sets one off")
{
    private const int Columns = 14;

    private static readonly NodeType[] kinds = [H1, V1, Area3, Cross, All, SuperGun];

    public override IEnumerable<SceneObject> Build()
    {
        var strip = new SceneObject("Strip") { IsScreen = true, Components = { new Canvas { Layer = SortingLayer.Top, Order = CanvasOrder.Gallery } } };
        // Six kinds and V1Plus alone make 7 choices. Pairing each kind with itself and those
        // before it adds 1 + 2 + ... + 6 = 21 without repeating a pair, so 28 buttons fill two
        // rows of 14.
        var choices = kinds.Append(V1Plus).Select(kind => (kind, None))
            .Concat(kinds.SelectMany((kind, i) => kinds.Take(i + 1).Select(beside => (kind, beside))));
        foreach (var (number, (kind, beside)) in choices.Index())
            strip.Children.Add(Choice(number, kind, beside));
        return OverLevel(strip, namedLevel: Name);
    }

    /// <summary>Puts an item in the place of whatever stands there. It may go off at once.</summary>
    public static void Put(QZ_NerraBlockInstance cell, NodeType type)
    {
        var key = new QZ_NodeKey(type, type == All ? NodeValue.Red : NodeValue.None);
        (cell.ExecuteKey(key, true) as QZ_NerraItemNodeInstance)?.ResetInitTime();
    }

    private static SceneObject Choice(int number, NodeType kind, NodeType beside)
    {
        const float step = 1080f / Columns;
        // Division by 14 gives the row: number 15 lands in column 1 of row 1. Subtracting 6.5 from
        // the column centres the row around x = 0.
        var (column, row) = (number % Columns, number / Columns);
        var button = new SceneObject($"{kind} {beside}")
        {
            Size = new(step - 4), Position = new((column - (Columns - 1) / 2f) * step, -910 + row * step, 0),
            Components =
            {
                new Image { Sprite = Sprite.Plain, Color = "#333B78" },
                new Button { Click = () => QZ_GameMain.Instance!.StartRoutine(Fire(kind, beside)) },
            },
            Children = { Icon(kind, beside == None ? 0 : 16) },
        };
        if (beside != None)
            button.Children.Add(Icon(beside, -16));
        return button;
    }

    private static SceneObject Icon(NodeType kind, float offset) => new("Icon")
    {
        Size = new(offset == 0 ? 64 : 42), Position = new(offset, offset, 0),
        Components =
        {
            new Image
            {
                // The picture lies on top of the button and must let the click through to it.
                TakesPointer = false,
                Sprite = Kit.Art(kind switch
                {
                    H1 => "item-rocket-h", V1 or V1Plus => "item-rocket-v", Area3 => "item-bomb", Cross => "item-plane",
                    All => "item-ball-red", _ => "item-gun",
                }),
            },
        },
    };

    private static IEnumerator Fire(NodeType kind, NodeType beside)
    {
        const float looksOn = 0.3f;
        // Checked when the routine runs, so a click while the board is busy does nothing.
        if (!QZ_NerraGameMain.CanPlayerClick)
            yield break;
        QZ_NerraGameMain.Instance.SetMoveStep(99);
        var board = QZ_NerraGameMain.QZ_NerraScene.CurrentBoard;
        // Whole-number division: a width of 9 gives column 4. The board must have a cell here and,
        // for pairs, one to its left.
        var cell = board.GetBlock(board.Width / 2, board.Height / 2)!;
        Put(cell, kind);
        if (beside != None)
            Put(cell.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Left)!, beside);
        yield return Wait.Seconds(looksOn);
        Host.Current.Input.Tap(cell.SceneBlock.Object.OnScreen());
    }
}
