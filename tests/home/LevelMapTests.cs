/*
 * Checks which level buttons the level map lays around the next level to play, what they show and
 * which of them reacts. Open starts the scene at a given level and waits for its map view. The
 * tests then look for the button views below that view's object.
 */
using TamselFramework;

namespace Tests.Home;

public sealed class LevelMapTests
{
    /// <summary>
    /// The pages before and after the current one are shown too. With 28 levels cleared, level 29
    /// opens the second pass, between the pages 21 to 28 and 39 to 50. At the start there is no
    /// earlier page, so the buttons end at 20.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 1, 20)]
    [InlineData(7, 0, 0, 1, 20)]
    [InlineData(8, 0, 1, 1, 28)]
    [InlineData(27, 0, 2, 9, 38)]
    [InlineData(28, 1, 0, 21, 50)]
    [InlineData(57, 1, 2, 39, 68)]
    public void Three_pages_lie_around_the_level_to_play(int cleared, int pass, int page, int first, int last)
    {
        using var game = Open(cleared + 1, out var map);
        Assert.Equal((pass, page), (map.GetTargetTrain(cleared), map.GetTargetPage(cleared)));
        var buttons = map.Object.GetAllInChildren<VZ_UIGameButtonView>();
        Assert.Equal(Enumerable.Range(first, last - first + 1), buttons.Select(button => button._level));
        Assert.Equal(cleared - first + 1, buttons.Count(button => button.gameGuanka == GameGuanka.Pass));

        var current = Assert.Single(buttons, button => button.TargetTip.Active);
        Assert.Equal(cleared + 1, current._level);
        Assert.Equal(960, current.Object.OnScreen().Y, 1f);
    }

    [Fact]
    public void Only_the_current_button_starts_a_level_and_passed_ones_show_their_stars()
    {
        using var game = Open(14, out var map);
        var starts = 0;
        MarloEventManager.Instance.AddListener<StartLevelViewShowEvent>(_ => starts++);
        var buttons = map.Object.GetAllInChildren<VZ_UIGameButtonView>().ToDictionary(button => button._level);
        // The playable level is tapped last, so that nothing it opens can cover the other two and
        // hide a wrong start.
        foreach (var level in (int[])[13, 15, 14])
            game.Tap(buttons[level].Object.OnScreen());
        Assert.Equal(1, starts);
        Assert.Equal([true, true, false], buttons[13].StarList.Select(star => star.ActiveInTree));
        Assert.False(buttons[15].StarContaner.Active);
    }

    [Fact]
    public void A_page_deletes_no_button_when_it_is_asked_for_more_than_it_has()
    {
        using var game = Open(14, out var map);
        var page = map.Object.GetInChildren<VZ_UIGameSceneView>()!;
        // The page holds eight buttons. Asking for nine deletes none, rather than as many as there
        // are, and logs one fault.
        page.AutoDeleteButton(9);
        Assert.Equal(8, page.GetButtonCount());
        Assert.StartsWith("gamescene,deletebutton more than curbutton", Assert.Single(game.Faults));
    }

    private static HeadlessGame Open(int level, out VZ_UIDefaultLoading map)
    {
        var game = new HeadlessGame(new() { Scene = "levelmap", Start = new() { Level = level } });
        map = game.Until<VZ_UIDefaultLoading>();
        return game;
    }
}
