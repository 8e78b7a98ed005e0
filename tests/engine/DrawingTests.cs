/*
 * Paints small scenes and checks the corners that come out: where they stand, which part of the
 * texture they take, their colour and their order. Show puts objects under a new screen, paints
 * once and hands back the vertices; a test that changes something afterwards calls Paint again on
 * the shared painter. Components that work per frame need a Step before that Paint. Four vertices
 * make one picture or letter, so many checks cut the result into groups of four. Further tests
 * cover text measuring, allocations and packing pictures into an atlas page.
 */
using Engine;

namespace Tests.Engine;

public sealed class DrawingTests : IDisposable
{
    /// <summary>
    /// Shown at position zero it covers 490 to 590 across and 910 to 1010 up, numbers on which many
    /// expectations below rest.
    /// </summary>
    private static readonly Sprite Box = new() { Name = "box", Size = new(100, 100), Drawn = new(100, 100), Border = new(20, 20, 20, 20) };

    private readonly Host host = new(new HostOptions { Assets = new OneFont() });
    private readonly Painter painter;

    public DrawingTests() => painter = new Painter(host);

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The array is the caller's own, so it can be compared with the vertices of a later Paint.
    /// Each call adds another screen and leaves the earlier ones standing.
    /// </summary>
    private Vertex[] Show(params SceneObject[] objects)
    {
        host.Scenes.Add(new SceneObject("Screen") { IsScreen = true, Children = { objects } });
        painter.Paint();
        return painter.Vertices.ToArray();
    }

    /// <summary>
    /// Needs at least one corner, as the first one starts both minimum and maximum; without any,
    /// the index throws.
    /// </summary>
    private static Rect Bounds(ReadOnlySpan<Vertex> corners)
    {
        var (min, max) = (corners[0].Position, corners[0].Position);
        foreach (var corner in corners)
            (min, max) = (Vector2.Min(min, corner.Position), Vector2.Max(max, corner.Position));
        return new Rect(min, max - min);
    }

    [Fact]
    public void A_picture_stands_in_points_of_the_screen()
    {
        var corners = Show(new SceneObject { Position = new(40, 60, 0), Components = { new Image { Sprite = Box } } });
        // The centre is 540 + 40 and 960 + 60, and half of 100 taken from each gives the lower
        // left corner at 530, 970.
        Assert.Equal(new Rect(new(530, 970), new(100, 100)), Bounds(corners));
    }

    [Fact]
    public void A_scrolled_sprite_comes_in_again_on_the_other_side()
    {
        var corners = Show(new SceneObject { Components = { new Image { Sprite = Box, TextureOffset = new(-0.75f, 0) } } });
        // An offset of -0.75 wraps to 0.25 at the left edge. The texture ends 75 points further,
        // at 565, where a second quad begins at 0 and runs up to 0.25. Every second corner is
        // enough to see the left and right edge of both.
        Assert.Equal([(490, 0.25f), (565, 1), (565, 0), (590, 0.25f)], corners.Where((_, i) => i % 2 == 0).Select(corner => (corner.Position.X, corner.Uv.X)));
    }

    [Fact]
    public void A_sheet_moves_from_whole_cell_to_whole_cell()
    {
        var sheet = new TamselFramework.ShaderOffsetSet { Width = 4 };
        Show(new SceneObject { Components = { new Image { Sprite = Box, TextureScale = new(0.25f, 1) }, sheet } });
        // The broken number has to come first: it must leave the picture at 0, where it started,
        // instead of showing cell 2 at 0.5. Cell 3 of 4 then begins at 0.75.
        foreach (var (cell, left) in new[] { (2.5f, 0f), (3, 0.75f) })
        {
            sheet.offset_X = cell;
            host.Step(0.1f);
            painter.Paint();
            Assert.Equal((4, left, left + 0.25f), (painter.Vertices.Length, painter.Vertices[0].Uv.X, painter.Vertices[2].Uv.X));
        }
    }

    [Fact]
    public void A_level_background_keeps_the_aspect_of_its_sprite()
    {
        var image = new Image { Sprite = Box };
        Show(new SceneObject { Size = new(300, 200), Components = { image, new QZ_LevelBGSizeAdjust { bg = image } } });
        host.Step(0.1f);
        painter.Paint();
        // A square sprite in 300 by 200 is held by the shorter side, so it becomes 200 by 200
        // around the centre.
        Assert.Equal(new Rect(new(440, 860), new(200, 200)), Bounds(painter.Vertices));
    }

    [Fact]
    public void Spaced_letters_are_drawn_apart_until_the_spacing_is_switched_off()
    {
        var spacing = new QZ_TextSpacing { Spacing = 2 };
        var spaced = Show(new SceneObject { Components = { new Text { Value = "AA\nAAA", Align = TextAlign.Left }, spacing } });
        spacing.Enabled = false;
        painter.Paint();
        var moved = spaced.Zip(painter.Vertices.ToArray(), (one, other) => MathF.Round(one.Position.X - other.Position.X, 2));
        // The last five groups are the five letters, whatever is drawn before them. Spacing adds
        // up along a line and starts again on the next: 0, 2 and then 0, 2, 4. Single also demands
        // that the four corners of a letter move by the same amount.
        Assert.Equal([0, 2, 0, 2, 4], moved.Chunk(4).TakeLast(5).Select(letter => letter.Distinct().Single()));
    }

    [Fact]
    public void Only_what_is_on_the_shadow_layer_casts_a_shadow()
    {
        var piece = new SceneObject { Children = { new SceneObject { Components = { new Image { Sprite = Box } } } } };
        var shadows = new Shadows { RenderLayer = "PuzzleShadow", BaseZ = 800, OffsetRate = new(0, -0.02f), Color = new(0, 0, 0, 0.2f) };
        Assert.Equal(4, Show(new SceneObject { Components = { shadows } }, piece).Length);

        QZ_NerraShadowHelper.SetPuzzleShadowLayer(piece);
        painter.Paint();
        // The shadow is drawn first, so the picture covers it. It lies 800 * 0.02 = 16 below, at
        // 894 instead of 910, and an alpha of 0.2 becomes 0x33 in the top byte. The layer was set
        // on the parent, yet the picture sits in its child.
        Assert.Equal((new Vector2(490, 894), 0x33000000u), (painter.Vertices[0].Position, painter.Vertices[0].Color));
        Assert.Equal((new Vector2(490, 910), 0xFFFFFFFFu), (painter.Vertices[4].Position, painter.Vertices[4].Color));

        QZ_NerraShadowHelper.ResetPuzzleLayer(piece);
        painter.Paint();
        Assert.Equal(4, painter.Vertices.Length);
    }

    [Fact]
    public void Beside_the_screen_a_wide_window_shows_the_strip_and_the_dims_and_nothing_else()
    {
        // The margin adds 700 points on the left and right of the 1080 wide screen, so the window
        // runs from -700 to 1780.
        painter.Margin = new(700, 0);
        var corners = Show(
            new SceneObject { Components = { new SideStrip { Sprite = Box, Width = 540 } } },
            new SceneObject { Size = new(1080, 1920), Position = new(900, 0, 0), Components = { new ClipArea() }, Children = { Plain(4000) } },
            Plain(1500),
            Plain(2000));

        // The tolerance of one point leaves out quads that merely end at the edge of the screen.
        var beside = corners.Chunk(4).Select(static quad => Bounds(quad)).Where(static quad => quad.Min.X < -1 || quad.Max.X > 1081).ToList();
        // First the strips, 540 wide and reaching 2 points into the screen, then what they leave
        // of the margins, 162 on each side. The last two belong to the picture that covers the
        // screen.
        Assert.Equal([(-538, 2), (1078, 1618), (-700, -538), (1618, 1780), (-700, 0), (1080, 1780)],
            beside.Select(static quad => ((int)MathF.Round(quad.Min.X), (int)MathF.Round(quad.Max.X))));
        Assert.All(beside, static quad => Assert.Equal(1920, quad.Height, 0.01));

        static SceneObject Plain(float size) => new() { Size = new(size), Components = { new Image { Sprite = Sprite.Plain } } };
    }

    [Fact]
    public void A_tall_window_shows_the_strip_and_the_dims_above_and_below()
    {
        painter.Margin = new(0, 300);
        var corners = Show(
            new SceneObject { Components = { new SideStrip { Sprite = Box, Width = 1080 } } },
            new SceneObject { Size = new(4000), Components = { new Image { Sprite = Sprite.Plain } } });

        // Each strip is 302 high, the margin of 300 and an overlap of 2. The covering picture
        // gives three quads: one cut to the screen and one for each margin.
        Assert.Equal([(1918, 2220), (-300, 2), (0, 1920), (-300, 0), (1920, 2220)],
            corners.Chunk(4).Select(static quad => Bounds(quad)).Select(static quad => ((int)MathF.Round(quad.Min.Y), (int)MathF.Round(quad.Max.Y))));
    }

    [Fact]
    public void Sliced_corners_keep_their_size()
    {
        var corners = Show(new SceneObject { Size = new(300, 200), Components = { new Image { Sprite = Box, Kind = ImageKind.Sliced } } });
        // The parts come row by row, three to a row, so the first is a corner and the fifth, from
        // vertex 16, is the middle. The border of 20 on each side leaves 260 by 160 for it.
        Assert.Equal(9 * 4, corners.Length);
        Assert.Equal(new Vector2(20, 20), Bounds(corners.AsSpan(0, 4)).Size);
        Assert.Equal(new Vector2(260, 160), Bounds(corners.AsSpan(16, 4)).Size);
    }

    /// <summary>
    /// Expected places count from the lower left corner of the box, and Y grows upwards. A round
    /// fill of a quarter therefore shows the upper right part, from 50, 50.
    /// </summary>
    [Theory]
    [InlineData(FillWay.Right, 0.25f, 0, 0, 25, 100)]
    [InlineData(FillWay.Left, 0.25f, 75, 0, 25, 100)]
    [InlineData(FillWay.Up, 0.5f, 0, 0, 100, 50)]
    [InlineData(FillWay.Round, 0.25f, 50, 50, 50, 50)]
    public void A_filled_picture_shows_a_part(FillWay way, float amount, float x, float y, float width, float height)
    {
        var corners = Show(new SceneObject { Components = { new Image { Sprite = Box, Kind = ImageKind.Filled, FillWay = way, FillAmount = amount } } });
        var bounds = Bounds(corners);
        Assert.Equal(x, bounds.Min.X - 490, 0.01);
        Assert.Equal(y, bounds.Min.Y - 910, 0.01);
        Assert.Equal(width, bounds.Width, 0.01);
        Assert.Equal(height, bounds.Height, 0.01);
    }

    [Fact]
    public void An_area_cuts_pictures_and_their_texture_alike()
    {
        var corners = Show(new SceneObject
        {
            Size = new(100, 100),
            Components = { new ClipArea() },
            Children =
            {
                new SceneObject { Position = new(50, 0, 0), Components = { new Image { Sprite = Box } } },
                new SceneObject { Position = new(500, 0, 0), Components = { new Image { Sprite = Box } } },
            },
        });
        // The first child spans 540 to 640 and is cut at 590, the edge of the area, which leaves
        // half of its width and half of its texture. The second lies wholly outside and must add
        // no corner, or the bounds would be wider.
        Assert.Equal(new Rect(new(540, 910), new(50, 100)), Bounds(corners));
        Assert.Equal(0.5f, corners.Max(corner => corner.Uv.X));
    }

    [Fact]
    public void A_group_fades_the_interface_and_leaves_the_field()
    {
        var corners = Show(new SceneObject
        {
            Components = { new CanvasGroup { Alpha = 0.5f }, new Image { Sprite = Box }, new SpriteRenderer { Sprite = Box } },
        });
        Assert.Equal([0x80u, 0xffu], [corners[0].Color >> 24, corners[4].Color >> 24]);
    }

    [Fact]
    public void A_graphic_that_fails_is_reported_once_and_hides_no_other()
    {
        // Show has already painted once, so the next Paint makes the broken graphic fail a second
        // time, and still one line is expected.
        Show(new SceneObject { Components = { new Broken(), new Image { Sprite = Box } } });
        painter.Paint();
        Assert.Equal(4, painter.Vertices.Length);
        Assert.Single(host.Log.Lines);
    }

    [Fact]
    public void Text_wraps_shrinks_and_knows_its_tags()
    {
        // Each glyph of the test's font is half as wide as the font is high.
        var text = new Text { FontSize = 20, Value = "ab cd" };
        var obj = host.Scenes.Add(new SceneObject { Components = { text } });
        Assert.Equal(new Vector2(50, 20), text.PreferredSize);

        obj.Size = new(40, 100);
        // Five glyphs of 10 need 50 points, but 40 are there: 20 * 40 / 50 = 16. With wrapping on,
        // the text takes a second line before it gives up any size.
        Assert.Equal(16, text.ShownSize, 0.01);

        text.Wrap = true;
        Assert.Equal((2, 20f), (text.LineCount, text.ShownSize));
        Assert.Equal(new Vector2(20, 40), text.PreferredSize);

        text.Value = "a<size=40>b</size>\n<color=#ff0000>c</color><";
        // The first line holds 10 + 20 across and is 40 high because of its larger letter; the
        // second adds 20. The single bracket at the end opens no tag and counts as a letter.
        Assert.Equal((2, new Vector2(30, 60)), (text.LineCount, text.PreferredSize));
    }

    [Fact]
    public void Wrapped_lines_are_about_equally_long()
    {
        var text = new Text { FontSize = 20, Value = "ab ab ab a", Wrap = true, Look = TextLook.Plain };
        // Five letters and the blank behind them, not eight and one.
        Assert.Equal(60, Bounds(Show(new SceneObject { Size = new(80, 100), Components = { text } })).Width, 0.1f);
    }

    [Fact]
    public void A_picture_at_rest_makes_no_garbage()
    {
        Show(new SceneObject { Components = { new Text { Value = "text" } } }, new SceneObject { Components = { new Image { Sprite = Box } } });
        // Show has painted this scene once before the measuring starts, so only the cost of
        // repeated frames counts, not that of the first.
        Assert.Equal(0, Garbage.Of(() => Frames(100)));

        void Frames(int count)
        {
            for (var i = 0; i < count; i++)
            {
                host.Step(1 / 60f);
                painter.Paint();
            }
        }
    }

    [Fact]
    public void A_picture_made_by_the_game_joins_the_atlas()
    {
        // The bytes hold two levels, 64 * 64 and 32 * 32 pixels of four bytes each, which together
        // are 64 * 64 * 5.
        var page = new LoosePage(3, new AtlasPage(64, 2, new byte[64 * 64 * 5]));
        var half = new Picture(20, 2, [.. Enumerable.Repeat(new Color(1, 0, 0, 0.5f), 40)]);
        var first = page.Sprite(half)!;
        Assert.Same(first, page.Sprite(half));
        Assert.Equal((3, new Vector2(20, 2)), (first.Page, first.Size));
        // Equal pixels in another Picture get a place of their own, so the same sprite comes back
        // by object and not by content. It stands 18 rows on: 2 for the picture and 16 between the
        // two.
        Assert.Equal(first.UvMin.Y + 18 / 64f, page.Sprite(new Picture(20, 2, half.Pixels))!.UvMin.Y);
        Assert.Null(page.Sprite(new Picture(60, 1, new Color[60])));

        var pixels = page.Finish().Pixels.Span;
        // Row times width plus column gives the pixel, times four its first byte. The cast has to
        // come before the last factor, so that the index falls on the start of a pixel.
        var at = (int)(first.UvMin.Y * 64 * 64 + first.UvMin.X * 64) * 4;
        // Red arrives as 128 and not 255, since the page stores colours multiplied by their alpha
        // of one half.
        Assert.Equal(new byte[] { 128, 0, 0, 128 }, pixels.Slice(at, 4));
        // The smaller level follows directly behind the first, and the same texture coordinates
        // are scaled by 32 instead of 64.
        at = 64 * 64 * 4 + (int)(first.UvMin.Y * 32 * 32 + first.UvMin.X * 32) * 4;
        Assert.Equal(new byte[] { 128, 0, 0, 128 }, pixels.Slice(at, 4));
    }

    private sealed class Broken : Graphic
    {
        protected override void Draw(Painter painter) => throw new InvalidOperationException("broken");
    }

    private sealed class OneFont : AssetSource
    {
        private readonly Font font = new()
        {
            Name = "Test", Edge = 0.5f, Range = 0.4f, Ascent = 0.8f, Descent = 0.2f, CapHeight = 0.7f,
            Glyphs = "abcd? <".ToDictionary(character => character, character => new Glyph(default, Vector2.One, default, new(0.5f, 1), 0.5f)),
            Kernings = new Dictionary<uint, float>(),
        };

        /// <summary>
        /// Answers with the one font whatever name is asked for, so a Text here needs to name none.
        /// </summary>
        public override Font Font(string name) => font;
    }
}
