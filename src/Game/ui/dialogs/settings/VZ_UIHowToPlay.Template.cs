/*
 * Builds the how-to-play view, whose pages lie side by side in a clipped window. Template puts the
 * pages, lamps and two buttons together; Show and ShowNext then slide the pages and the lit lamp
 * and switch the buttons. Popping, Merging and Pairing each draw one lesson from looping clips.
 * The clips share the length Loop and take their times from Tap, the moment the paw comes down, so
 * a change to either moves the whole lesson together.
 */
using static DialogParts;

public sealed partial class VZ_UIHowToPlay
{
    private const float LampSpacing = 60;

    /// <summary>Each page plays a loop of this length, in which the paw comes down once.</summary>
    private const float Loop = 2.5f, Tap = 0.8f;

    /// <summary>
    /// A cell is 112 * 1.25 = 140 wide, and tiles and outlines are both placed by it.
    /// </summary>
    private const float TileScale = 1.25f, Cell = 112 * TileScale;

    public static SceneObject Template()
    {
        const float top = 460;
        VZ_UIHowToPlay? view = null;
        var pages = new SceneObject("Pages")
        {
            Children =
            {
                Page(0, LanguageEnum.Tutorial_1_1, Popping()), Page(1, LanguageEnum.Tutorial_2_1, Merging()), Page(2, LanguageEnum.Tutorial_9_1, Pairing()),
            },
        };
        // Starts on the left lamp, for the first page. ShowNext moves it by the same spacing.
        var lit = Kit.Decor("curtain-lamp", 0.9f).At(-LampSpacing, 0);
        // The range gives -1, 0 and 1, so the dim lamps stand at -60, 0 and 60.
        var lamps = new SceneObject("Lamps")
        {
            Children = { Enumerable.Range(-1, 3).Select(i => Kit.Decor("curtain-lamp", 0.6f).Tinted("#C9A57A").At(i * LampSpacing, 0)), lit },
        };
        var next = Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Common_Next, () => view!.ShowNext(), 520, LesserHeight).On(540, 1550);
        // Shares its place with the other button; Show and ShowNext keep one of the two active.
        var quick = Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Button_OK, () => view!.Close(), 520, LesserHeight).On(540, 1550);
        view = new VZ_UIHowToPlay { MovePart = pages, NextBtn = next, QuickBtn = quick, PageLamp = lit };
        var title = PopupFrame.Title(new TextId("UI_Button_HowToPlay"));
        // The window is 900 wide and the pages lie 950 apart, so it cuts off what slides out of
        // view.
        return PopupFrame.Around(view, Peeked(top, FoxPuppet.Head(1, FoxMood.Happy), Frame(top, 1700, title, view.Close,
            new SceneObject("Window") { Size = new(900, 1920), Components = { new ClipArea() }, Children = { pages } },
            lamps.On(540, 1400), next, quick)));
    }

    /// <summary>
    /// The offset has to match the step in ShowNext, which moves the pages by the same PageWidth.
    /// </summary>
    private static SceneObject Page(int index, LanguageEnum text, SceneObject show) => new SceneObject("Page")
    {
        Children = { Showcase.Of(600, show).On(540, 880), Kit.Words(text, 48, 700, 150).On(540, 1280) },
    }.At(index * PageWidth, 0);

    /// <summary>Four red tiles pop among dimmed ones.</summary>
    private static SceneObject Popping()
    {
        // The red letters must stay a block of two by two in the second and third column of the
        // lower rows, where the outline and the flash are placed.
        string[] rows = ["cbggb", "grrcb", "brrgc"];
        var show = new SceneObject("Popping");
        for (var y = 0; y < rows.Length; y++)
            for (var x = 0; x < rows[y].Length; x++)
            {
                var tile = rows[y][x] == 'r'
                    ? Kit.Decor("tile-red", TileScale).Plays(new Clip("pop", Loop, loop: true)
                        .Scale("", (Tap, 1), (Tap + 0.1f, 1.15f), (Tap + 0.25f, 0), (Loop - 0.6f, 0), (Loop - 0.35f, 1.08f), (Loop - 0.2f, 1)))
                    : Kit.Decor(rows[y][x] switch { 'c' => "tile-cyan", 'b' => "tile-blue", _ => "tile-green" }, TileScale).Tinted("#8088B0");
                show.Children.Add(tile.At((x - 2) * Cell, (1 - y) * Cell));
            }
        // The red tiles lie at x of -140 and 0 and at y of 0 and -140, so their middle is half a
        // cell to the left and below.
        var group = Kit.Group("Group", Outline(2, 2), Flash(Tap + 0.15f, 1.1f)).At(-Cell / 2, -Cell / 2);
        return show.Holding(group, TutorialPaw.Template(Loop, Tap).At(10, -10));
    }

    /// <summary>Five tiles slide together, and a rocket comes out.</summary>
    private static SceneObject Merging()
    {
        const float row = 150, merged = Tap + 0.3f;
        var show = new SceneObject("Merging");
        // Each tile slides by -x cells to the middle: the one at 280 moves by -280. It jumps back
        // between 1.3 and 1.35 seconds, while its scale is 0 and the jump can't be seen.
        for (var x = -2; x <= 2; x++)
            show.Children.Add(Kit.Decor("tile-blue-rocket-h", TileScale).At(x * Cell, row).Plays(new Clip("merge", Loop, loop: true)
                .X("", (Tap, 0), (merged, -x * Cell), (merged + 0.2f, -x * Cell), (merged + 0.25f, 0))
                .Scale("", (merged - 0.05f, 1), (merged + 0.05f, 0), (Loop - 0.5f, 0), (Loop - 0.2f, 1))));
        // The rocket of the last pass stays until the tap and shrinks away. While it is invisible
        // it moves up by 260, from -110 to the row at 150, then grows there and falls back to its
        // place.
        show.Children.Add(
        [
            Outline(5, 1).At(0, row), Showcase.Shine(0.6f).At(0, -110), Flash(merged, 0.9f).At(0, row),
            Kit.Decor("item-rocket-h", 1.9f).At(0, -110).Plays(new Clip("born", Loop, loop: true)
                .Scale("", (0, 1), (Tap, 1), (merged - 0.1f, 0), (merged, 0), (merged + 0.2f, 1.1f), (merged + 0.5f, 1))
                .Y("", (merged - 0.1f, 0), (merged - 0.05f, row + 110), (merged + 0.25f, row + 110), (merged + 0.6f, -12), (merged + 0.75f, 0))),
            TutorialPaw.Template(Loop, Tap).At(10, row - 10),
        ]);
        return show;
    }

    /// <summary>A rocket and a bomb bump into each other.</summary>
    private static SceneObject Pairing()
    {
        const float bump = Tap + 0.4f;
        return new SceneObject("Pairing")
        {
            Children =
            {
                Showcase.Shine(),
                Thrown("tile-red", -290, 170), Thrown("tile-green", 290, 180), Thrown("tile-blue", -300, -170), Thrown("tile-yellow", 300, -160),
                Flash(bump, 1.7f), Item("item-rocket-h", -1), Item("item-bomb", 1), TutorialPaw.Template(Loop, Tap).At(120, -20),
            },
        };

        // With side 1 the item rests at 105, draws back to 175, hits at 55 when the bump comes at
        // 1.2 seconds, and returns to rest before the loop ends. Side -1 mirrors this.
        static SceneObject Item(string sprite, int side) => Kit.Decor(sprite, 1.8f).At(side * 105, 0).Plays(new Clip("bump", Loop, loop: true)
            .X("", (Tap, 0), (bump - 0.15f, side * 70), (bump, -side * 50), (bump + 0.5f, -side * 30), (Loop - 0.2f, 0)));

        // Waits in the middle at scale 0 until the bump, then flies out and turns the way it goes.
        // It is back at scale 0 when the loop ends, which hides the return to the middle.
        static SceneObject Thrown(string sprite, float x, float y) => Kit.Decor(sprite, 0.8f).Plays(new Clip("thrown", Loop, loop: true)
            .X("", (bump, 0), (bump + 0.35f, x * 0.9f), (Loop, x * 1.1f)).Y("", (bump, 0), (bump + 0.35f, y * 0.9f), (Loop, y * 1.1f))
            .Turn("", (bump, 0), (Loop, x / 3)).Scale("", (bump, 0), (bump + 0.15f, 1), (Loop - 0.3f, 1), (Loop, 0)));
    }

    /// <summary>
    /// A larger flash also lasts longer: scale 1.7 at 1.2 seconds is gone at 1.775. The scale must
    /// stay above 0.48 for the key times to keep rising, and the end must fall within Loop.
    /// </summary>
    private static SceneObject Flash(float at, float scale) => Kit.Decor("burst", scale).Tinted(Kit.Orange)
        .Holding(Kit.Decor("burst", scale * 0.75f).Tinted(Kit.Pale).Turned(15))
        .Plays(new Clip("flash", Loop, loop: true)
            .Scale("", (at - 0.05f, 0), (at + 0.12f, 1), (at + 0.25f * scale, 1.05f), (at + 0.25f * scale + 0.15f, 0)));

    /// <summary>The line of the lessons around so many tiles, until they are tapped.</summary>
    private static SceneObject Outline(int columns, int rows)
    {
        var outline = new SceneObject("Outline") { Components = { new CanvasGroup() } };
        for (var y = 0; y <= rows; y++)
            for (var x = 0; x <= columns; x++)
            {
                // Which of the four tiles around this corner belong to the group.
                var index = Inside(x - 1, y - 1) | Inside(x, y - 1) << 1 | Inside(x - 1, y) << 2 | Inside(x, y) << 3;
                // The bits are 1 for upper left, 2 for upper right, 4 for lower left and 8 for
                // lower right. The top left corner of a two by two group gives 8, its centre 15.
                // An index without a piece name draws nothing.
                if (QZ_SpliceUtility.PieceNames[index] is { } piece)
                    outline.Children.Add(Kit.Decor("lesson-outline-" + piece, TileScale).At((x - columns / 2f) * Cell, (rows / 2f - y) * Cell));
            }
        // Comes back to full strength just at the end of the loop, so the next pass starts without
        // a jump.
        return outline.Plays(new Clip("fade", Loop, loop: true).Fade("", (Tap, 1), (Tap + 0.1f, 0), (Loop - 0.25f, 0), (Loop, 1)));

        // Places beyond the group count as 0, which is what makes the corners on its edge differ
        // from those inside.
        int Inside(int x, int y) => x >= 0 && x < columns && y >= 0 && y < rows ? 1 : 0;
    }
}
