/*
 * Drives the strip of three pages at the foot of the map with taps, drags and the wheel, and
 * checks where it comes to rest. Drag presses and moves the pointer frame by frame but leaves it
 * down, so a test can look at the strip while it is held, then release it and pass time for the
 * snap. Rest positions are -Width, 0 and Width.
 */
using static Tests.Home.MapGame;

namespace Tests.Home;

public sealed class StripTests
{
    private const float Width = 1080;

    private static VZ_UIGameMainScene Strip => VZ_UIGameMainScene.Instance!;

    /// <summary>
    /// Positive on the store's side and negative on the cash side, so a drag to the right leads
    /// towards the store.
    /// </summary>
    private static float Offset => Strip.Object.Position.X;

    public static TheoryData<int, float, float, int> Drags
    {
        get
        {
            TheoryData<int, float, float, int> drags = [];
            // Five drags at two frame rates make ten cases. 0.4 widths in 1.5 seconds is too short
            // and too slow and falls back; 0.1 in 0.1 turns the page by speed; -0.6 in 2 seconds
            // turns it by distance; 1.2 still turns a single page.
            foreach (var rate in (int[])[30, 144])
                foreach (var (widths, seconds, page) in
                    ((float, float, int)[])[(0.4f, 1.5f, 0), (0.1f, 0.1f, 1), (-0.1f, 0.1f, -1), (-0.6f, 2, -1), (1.2f, 3, 1)])
                    drags.Add(rate, widths, seconds, page);
            return drags;
        }
    }

    [Theory]
    [MemberData(nameof(Drags))]
    public void A_drag_turns_the_page_by_its_way_or_by_its_speed(int rate, float widths, float seconds, int page)
    {
        using var game = Quiet(options: new() { Frame = 1f / rate });
        var end = Drag(game, new(540, 900), widths * Width, seconds);

        // A mouse is at rest in the frame of its release.
        game.Host.Input.Release(end);
        game.Pass(0.42f);
        Assert.Equal(page * Width, Offset);
        // The tabs stand in the order cash, map, store, and just the one of the current page may
        // be raised.
        Assert.Equal([page == -1, page == 0, page == 1], Strip.buttomButtons.Select(tab => tab.Get<Animator>()!.State == "rise"));
    }

    [Theory]
    [InlineData("1.2.0", 30, 216)]
    [InlineData("1.1.0", 0, 0)]
    public void The_strip_resists_beyond_its_last_page(string version, float least, float most)
    {
        using var game = Quiet(prepare: game => game.Host.Device.Version = version);
        game.Tap("StoreTab");
        game.Pass(0.5f);
        var end = Drag(game, new(100, 1400), 800, 1);
        // Of the 800 dragged, version 1.2.0 gives way by 30 to 216, a fifth of Width at most; with
        // 1.1.0 the strip must not move at all.
        Assert.InRange(Offset - Width, least, most);
        game.Host.Input.Release(end);
        game.Pass(0.4f);
        Assert.Equal(Width, Offset);
    }

    [Fact]
    public void A_tab_during_a_snap_replaces_it()
    {
        using var game = Quiet();
        game.Tap("StoreTab");
        // A value strictly between two pages proves that the snap is still running when the next
        // tap comes.
        Assert.InRange(Offset, 1, Width - 1);
        game.Tap("CashTab");
        game.Pass(0.35f);
        Assert.Equal(-Width, Offset);
        Assert.Equal(["rise", "sink", "sink"], Strip.buttomButtons.Select(tab => tab.Get<Animator>()!.State));
    }

    [Theory]
    [InlineData(25, 1)]
    [InlineData(60, 0)]
    public void A_click_that_slips_a_little_still_presses_its_button(float slip, int panels)
    {
        using var game = Quiet();
        game.Host.Input.Release(Drag(game, Map.StartGameButton.Object.OnScreen(), slip, 0.3f));
        game.Step();
        Assert.Equal(panels, OpenPanels.Count);
    }

    [Fact]
    public void The_cash_list_takes_the_wheel_and_hands_a_sideways_drag_to_the_strip()
    {
        using var game = Quiet();
        game.Tap("CashTab");
        game.Pass(1);
        var list = Strip.pageCashTrans.GetInChildren<ScrollView>()!.Content;
        var top = list.Position.Y;
        game.Host.Input.Wheel(new(540, 700), -2);
        game.Pass(0.5f);
        Assert.True(list.Position.Y > top + 100);
        Assert.Equal(-Width, Offset);

        // The pointer moves 700 to the right over the list, yet the strip goes from the cash page
        // back to the map.
        game.Host.Input.Release(Drag(game, new(200, 700), 700, 0.5f));
        game.Pass(0.5f);
        Assert.Equal(0, Offset);
    }

    /// <summary>Presses and moves sideways at an even speed.</summary>
    /// <returns>Where the pointer ends, still down.</returns>
    private static Vector2 Drag(HeadlessGame game, Vector2 from, float way, float seconds)
    {
        game.Host.Input.Press(from);
        game.Step();
        var frames = (int)MathF.Round(seconds / game.Options.Frame);
        for (var frame = 1; frame <= frames; frame++)
        {
            // Each position is computed from the start, so no rounding adds up, and the last one
            // equals the returned point. 0.1 seconds give 3 moves at 30 frames a second and 14 at
            // 144.
            game.Host.Input.Move(from + new Vector2(way * frame / frames, 0));
            game.Step();
        }
        return from + new Vector2(way, 0);
    }
}
