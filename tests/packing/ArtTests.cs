/*
 * Checks what the content tool makes of a few drawings and a font: cut rims, borders, mip levels,
 * names by language, page files and glyph distances. xUnit builds a new instance for each test, so
 * the folder is packed anew before each one, while the drawings live in one SmallArt that the
 * tests share. A test that draws over a picture thus changes what later tests read.
 */
namespace Tests.Packing;

public sealed class ArtTests(SmallArt art) : IClassFixture<SmallArt>
{
    private readonly ContentSource content = art.Pack();

    [Fact]
    public void A_picture_keeps_its_place_when_its_empty_rim_is_cut_off()
    {
        // The circle spans 25 to 35 across and 5 to 15 from the top of a drawing 40 high, which is
        // 25 to 35 from below. One clear pixel on each side makes that 24 for the offset and 10 +
        // 2 = 12 for the size.
        var dot = content.Sprite("dot")!;

        Assert.Equal(new Vector2(40, 40), dot.Size);
        Assert.Equal(new Vector2(24, 24), dot.Offset); // from the lower left corner, with one clear pixel around
        Assert.Equal(new Vector2(12, 12), dot.Drawn);
    }

    [Fact]
    public void A_missing_picture_is_one_error_unless_it_is_looked_for_in_an_atlas()
    {
        using var game = new HeadlessGame(new() { Assets = content, Scene = "" });
        Assert.Null(VZ_GameAssetManager.Instance.LoadAtlasSprite("board", "gone"));
        // The right side runs because the left is null, so the picture is asked for twice and must
        // still give a single fault.
        Assert.Null(content.Sprite("lost") ?? content.Sprite("lost"));
        Assert.StartsWith("There is no picture \"lost\".", Assert.Single(game.Faults));
    }

    [Fact]
    public void A_picture_that_stretches_stays_whole()
    {
        var frame = content.Sprite("frame")!;

        // The drawing names left 4, top 5, right 6, bottom 7; the border holds left, bottom,
        // right, top.
        Assert.Equal(new Vector4(4, 7, 6, 5), frame.Border);
        Assert.Equal(frame.Size, frame.Drawn);
    }

    [Fact]
    public void No_mip_level_mixes_a_picture_with_what_lies_beside_it()
    {
        var (red, page) = (content.Sprite("red")!, content.Page(0));

        // The levels lie one after another in the same bytes, so the start moves on by the whole
        // square of the level just read.
        for (int level = 0, start = 0, size = page.Size; level < page.Levels; start += size * size * 4, size /= 2, level++)
        {
            // One pixel beyond the edge is what smooth sampling still sees there.
            var (from, to) = (red.UvMin * size - Vector2.One, red.UvMax * size + Vector2.One);
            for (var y = (int)MathF.Floor(from.Y); y < to.Y; y++)
                for (var x = (int)MathF.Floor(from.X); x < to.X; x++)
                    Assert.Equal([255, 0, 0, 255], page.Pixels.Slice(start + (y * size + x) * 4, 4).ToArray());
        }
    }

    [Fact]
    public void A_picture_with_words_is_found_by_its_language()
    {
        Assert.Equal(9, content.Sprite("free_EN")!.Size.X);
        Assert.Equal(8, content.Sprite("FREE_id")!.Size.X);
        Assert.Equal(8, content.Sprite("words_id/free")!.Size.X);
        Assert.Equal(["free", "free_EN"], content.Sprites("Words_EN").Select(sprite => sprite.Name).Order());
    }

    [Fact]
    public void Only_pages_that_look_different_are_drawn_again()
    {
        var pages = new[] { PackedArt.PageFile(0), PackedArt.PageFile(1) }.Select(page => Path.Combine(art.Packed, page)).ToList();
        pages.ForEach(page => File.SetLastWriteTimeUtc(page, DateTime.UnixEpoch));

        // Only the colour differs from the first drawing, so the size and place that another test
        // expects hold in any order of tests.
        art.Draw("board/dot", "<circle cx=\"30\" cy=\"10\" r=\"5\" fill=\"#00f\"/>", "0 0 40 40");
        art.Pack();

        Assert.Equal([true, false], pages.Select(page => File.GetLastWriteTimeUtc(page) > DateTime.UnixEpoch));
    }

    [Fact]
    public void The_font_tells_distances_and_kerning()
    {
        var font = content.Font("Font/Roboto-Black.ttf")!;
        var (pixels, stem) = (content.Page(font.Page).Pixels, font['I']);

        Assert.True(font.Kerning('A', 'V') < 0);
        Assert.Equal(font['?'], font['\u4E00']);
        Assert.Equal(font.CapHeight, stem.Size.Y + 2 * stem.Offset.Y, 0.01f);

        // Across the middle of the I: far outside, then the edge, then inside.
        var row = (int)((stem.UvMin.Y + stem.UvMax.Y) / 2 * 2048);
        // Turns a distance from the glyph's origin into a share of its box, then into a pixel of
        // the page, and reads the first of that pixel's four bytes as 0 to 1.
        float Value(float x) =>
            pixels.Span[(row * 2048 + (int)(stem.UvMin.X * 2048 + (x - stem.Offset.X) / stem.Size.X * (stem.UvMax.X - stem.UvMin.X) * 2048)) * 4] / 255f;
        Assert.True(Value(stem.Offset.X) < 0.05f);
        Assert.True(Value(stem.Advance / 2) > font.Edge);
    }
}
