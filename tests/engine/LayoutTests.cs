/*
 * Checks where rows, columns and grids put their children, how containers take their size from
 * them, and how points and pivots convert between spaces. Layout.Rebuild places a tree inside the
 * call, while a Step lets a changed layout catch up by itself, and the tests use both. Positions
 * count from the centre of the parent here, so an evenly filled row comes out symmetric around
 * zero. The helpers read the positions of all children in order, including those that a layout
 * leaves out.
 */
using Engine;

namespace Tests.Engine;

public sealed class LayoutTests : IDisposable
{
    private const float Frame = 1 / 30f;

    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    private static SceneObject Box(float width = 100, float height = 100) => new("Box") { Size = new(width, height) };

    private static float[] Xs(SceneObject obj) => [.. obj.Children.Select(child => child.Position.X)];
    private static float[] Ys(SceneObject obj) => [.. obj.Children.Select(child => child.Position.Y)];

    [Fact]
    public void A_row_is_placed_inside_the_call_and_leaves_out_what_does_not_show()
    {
        var layout = new RowLayout { Spacing = -10 };
        var row = host.Scenes.Add(new SceneObject("Row") { Size = new(500, 100), Components = { layout }, Children = { Box(), Box(), Box() } });
        Layout.Rebuild(row);
        // Each box starts 100 - 10 = 90 after the one before, and the row is centred as a whole.
        Assert.Equal([-90, 0, 90], Xs(row));

        row.Child(1).Active = false;
        row.Child(0).Destroy();
        Layout.Rebuild(row);
        // The destroyed child still takes up index 0 until the frame ends, so the last box is
        // still number 2. The layout already ignores it, and the hidden one too, and centres the
        // box that is left.
        Assert.Equal(0, row.Child(2).Position.X);

        layout.Enabled = false;
        row.Child(2).Position = new(7, 0, 0);
        layout.Spacing = 30;
        host.Step(Frame);
        // The step has removed the destroyed child, so the same box is now number 1. It stays at 7
        // because a disabled layout places nothing, even after its spacing changed.
        Assert.Equal(7, row.Child(1).Position.X);
    }

    [Fact]
    public void An_outer_layout_asks_the_inner_ones_for_their_size_first()
    {
        var inner = new SceneObject("Inner") { Components = { new RowLayout { Spacing = 20 }, new FitContent() }, Children = { Box(), Box() } };
        var outer = host.Scenes.Add(new SceneObject("Outer")
        {
            Components = { new ColumnLayout { Padding = new Margins(5) }, new FitContent() },
            Children = { inner, Box(50, 40) },
        });
        Layout.Rebuild(outer);
        // The inner row needs 100 + 20 + 100 = 220 across, and the padding adds 5 on each side.
        // The heights are 100 + 40 + 10. Measured before the inner row had its size, the outer one
        // would come out too small.
        Assert.Equal(new Vector2(230, 150), outer.Size);
        // The top edge is at 75 and the padding brings it to 70, so the inner centre is at 20; the
        // second box begins at -30 and has its centre at -50.
        Assert.Equal([20, -50], Ys(outer));
        inner.Children.Add(Box());
        host.Step(Frame);
        // No Rebuild was called: the new child alone makes the step lay out both levels again, 3 *
        // 100 + 2 * 20 + 10.
        Assert.Equal(350, outer.Size.X);
    }

    [Fact]
    public void Children_can_be_animated_until_something_changes()
    {
        var row = host.Scenes.Add(new SceneObject("Row") { Size = new(500, 100), Components = { new RowLayout() }, Children = { Box(), Box() } });
        host.Step(Frame);
        row.Child(0).Position += new Vector3(0, 30, 0);
        host.Step(Frame);
        // A step without a change in the layout must leave the moved child alone. Adding a child
        // then resets the whole row, and the moved one loses its 30.
        Assert.Equal([30, 0], Ys(row));
        row.Children.Add(Box());
        host.Step(Frame);
        Assert.Equal([0, 0, 0], Ys(row));
    }

    /// <summary>
    /// With neither count given, the width decides: two cells need 220 and fit into 300, three
    /// would need 340. The top padding of 20 shifts the centred block down by half of it, from 60
    /// and -60 to 50 and -70.
    /// </summary>
    [Theory]
    [InlineData(2, null, new float[] { -60, 60, -60 }, new float[] { 50, 50, -70 })]
    [InlineData(null, 1, new float[] { -120, 0, 120 }, new float[] { -10, -10, -10 })]
    [InlineData(null, null, new float[] { -60, 60, -60 }, new float[] { 50, 50, -70 })]
    public void A_grid_has_fixed_columns_or_rows_and_padding(int? columns, int? rows, float[] xs, float[] ys)
    {
        var layout = new GridLayout { CellSize = new(100), Spacing = new(20), Columns = columns, Rows = rows };
        var grid = host.Scenes.Add(new SceneObject("Grid") { Size = new(300, 400), Components = { layout }, Children = { Box(1), Box(2), Box(3) } });
        layout.Padding = layout.Padding with { Top = 20 };
        Layout.Rebuild(grid);
        Assert.Equal(xs, Xs(grid));
        Assert.Equal(ys, Ys(grid));
        Assert.Equal(new Vector2(100), grid.Child(2).Size);
    }

    /// <summary>
    /// With four columns the only row is not full, so it too is centred by its three boxes and
    /// looks the same as with three columns.
    /// </summary>
    [Theory]
    [InlineData(2, new float[] { -60, 60, 0 })]
    [InlineData(3, new float[] { -120, 0, 120 })]
    [InlineData(4, new float[] { -120, 0, 120 })]
    public void A_grid_can_centre_its_last_row(int columns, float[] xs)
    {
        var layout = new GridLayout { CellSize = new(100), Spacing = new(20), Columns = columns, CentresLastRow = true };
        var grid = host.Scenes.Add(new SceneObject("Grid") { Components = { layout }, Children = { Box(1), Box(2), Box(3) } });
        Layout.Rebuild(grid);
        Assert.Equal(xs, Xs(grid));
    }

    [Fact]
    public void A_pivot_moves_without_the_picture()
    {
        // Uneven scale, a mirrored axis and turns at both levels are there so that a pivot shift
        // worked out without them would move the corner.
        var parent = host.Scenes.Add(new SceneObject("Parent") { Scale = new(2, 1, 1), Angle = 30 });
        var obj = new SceneObject("Tile") { Size = new(100, 60), Position = new(10, 20, 0), Scale = new(0.5f, -1, 1), Angle = 90, Children = { Box() } };
        parent.Children.Add(obj);
        var (corner, child) = (Corner(), obj.Child(0).WorldPosition);
        obj.MovePivot(new(0.5f, 0));
        Assert.Equal(new Vector2(0.5f, 0), obj.Pivot);
        Assert.True(Vector3.Distance(corner, Corner()) < 0.001f);
        Assert.True(Vector3.Distance(child, obj.Child(0).WorldPosition) < 0.001f);

        // Reads the rectangle anew at each call, since its lower left corner in local terms
        // changes with the pivot while its place in the world must not.
        Vector3 Corner() => obj.ToWorld(new Vector3(obj.Rect.Min, 0));
    }

    [Fact]
    public void A_screen_point_becomes_a_local_one_and_back()
    {
        var screen = host.Scenes.Add(new SceneObject("Screen") { IsScreen = true });
        var obj = new SceneObject { Position = new(100, 50, 0), Scale = new(2) };
        screen.Children.Add(obj);
        // The object stands at 640, 1010 on the screen. The point is 20 and 10 away from it, which
        // its scale of 2 turns into 10 and 5.
        Assert.Equal(new Vector2(10, 5), Round(obj.FromScreen(new(540 + 120, 960 + 60))));
        Assert.Equal(new Vector2(660, 1020), Round(obj.OnScreen(new(10, 5))));

        static Vector2 Round(Vector2 v) => new(MathF.Round(v.X, 2), MathF.Round(v.Y, 2));
    }
}
