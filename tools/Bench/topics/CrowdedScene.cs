/*
 * Measures the engine on a synthetic board, without opening a window. Rows loads the scene from
 * Build, whose Flights component sets 200 sprites moving, and times bare steps. Only then does it
 * add 500 scale tweens and measure the garbage of stepping and painting, so the first row is not
 * slowed by them. Picture takes its sprites from Host.Current, so a host must exist before the
 * scene is built.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>A full board of 11 x 11 cells with its frame, and 200 sprites that fly over it.</summary>
internal static class CrowdedScene
{
    /// <summary>
    /// Keep it odd: Cells / 2 is a whole-number division, and only then do the cells lie centred
    /// within the frame.
    /// </summary>
    private const int Cells = 11;
    private const float Cell = 90;

    private static readonly string[] Tiles = ["tile-cyan", "tile-yellow", "tile-green", "tile-blue", "tile-red", "tile-purple"];

    public static IEnumerable<Row> Rows(AssetSource assets)
    {
        using var host = new Host(new HostOptions { Assets = assets });
        host.Scenes.Register("Board", Build);
        host.Scenes.Load("Board");
        var painter = new Painter(host);
        yield return new("without a window", Measure.PerSecond(() => host.Step(1 / 60f)), "frames/s", Least: 5000);
        StartTweens(host, 500);
        // The bound of 0 applies to the worst measured frame, so a single one that allocates
        // misses the row.
        yield return new("garbage of a frame with 700 tweens", Measure.Allocation(() =>
        {
            host.Step(1 / 60f);
            painter.Paint();
        }), "bytes", 0);
    }

    private static IEnumerable<SceneObject> Build()
    {
        var board = new SceneObject("Board");
        for (var row = 0; row < Cells; row++)
            for (var column = 0; column < Cells; column++)
            {
                // Column 5 lies at 0 and column 0 at -450.
                var place = new Vector3((column - Cells / 2) * Cell, (row - Cells / 2) * Cell, 0);
                board.Children.Add(Picture((row + column) % 2 == 0 ? "cell-ground" : "cell-ground-alt", place, 0));
                // Neighbours always differ: row 0 alternates tiles 0 and 3, row 1 tiles 1 and 4.
                board.Children.Add(Picture(Tiles[(row * 7 + column * 3) % Tiles.Length], place, 2));
            }
        // Walks the 12 x 12 cell corners, of which Frame names the 44 on the rim. Column 0 gives
        // -5.5 * 90 = -495, half a cell outside the first centre.
        for (var row = 0; row <= Cells; row++)
            for (var column = 0; column <= Cells; column++)
                if (Frame(column, row) is { } name)
                    board.Children.Add(Picture(name, new Vector3((column - Cells / 2f) * Cell, (row - Cells / 2f) * Cell, 0), 1));
        // Ten rows of twenty: sprite 21 starts at x 1 * 50 - 475 = -425, y 1 * 100 - 450 = -350.
        for (var i = 0; i < 200; i++)
            board.Children.Add(Picture(i % 2 == 0 ? "sparkle" : "shard", new Vector3(i % 20 * 50 - 475, i / 20 * 100 - 450, -1), 3));
        board.Components.Add(new Flights());
        yield return new SceneObject("Screen") { IsScreen = true, Children = { board } };
    }

    private static void StartTweens(Host host, int count)
    {
        var pictures = host.Scenes.FindAll<SpriteRenderer>();
        // The board has 242 cell pictures, 44 frame pieces and 200 flying sprites, 486 in all, so
        // the remainder wraps 500 tweens round and the first 14 get a second one.
        for (var i = 0; i < count; i++)
            pictures[i % pictures.Count].Object.ScaleTo(0.9f, 1).Ease(Ease.InOutSine).Loops(-1, backAndForth: true);
    }

    private static SceneObject Picture(string name, Vector3 place, int order) => new(name)
    {
        Position = place,
        Scale = new Vector3(Cell / 112),
        Components = { new SpriteRenderer { Sprite = Host.Current.Assets.Sprite(name), Order = order } },
    };

    /// <summary>The piece for a point between cells, named after the sides on which the board lies.</summary>
    private static string? Frame(int column, int row) => (column, row) switch
    {
        (0, 0) => "frame-ne",
        (Cells, 0) => "frame-nw",
        (0, Cells) => "frame-se",
        (Cells, Cells) => "frame-sw",
        (0, _) => "frame-e",
        (Cells, _) => "frame-w",
        (_, 0) => "frame-n",
        (_, Cells) => "frame-s",
        _ => null,
    };

    private sealed class Flights : Component
    {
        protected override void HandleStarted()
        {
            // Picks the sprites by the names that Build gave them. Each target is the start turned
            // a quarter round the centre: (-425, -350) flies to (350, -425).
            foreach (var child in Object.Children)
                if (child.Name is "sparkle" or "shard")
                    child.LocalMoveTo(new Vector3(-child.Position.Y, child.Position.X, -1), 2).Ease(Ease.InOutSine).Loops(-1, backAndForth: true);
        }
    }
}
