/*
 * Drives the developer panel as a player would, by opening pages, typing and tapping, and checks
 * the game state that results. Most tests start a game with the panel, on the map or inside a
 * level, then wait on conditions or let game time pass. Some call the panel's methods directly
 * where a tap is not what is being tested. Several restart the game on the same saved data to see
 * what survived. Many close by checking that no faults were recorded.
 */
using static VZ_UserStatus;

namespace Tests.Cheat;

public sealed class PanelTests
{
    [Fact]
    public void A_player_has_no_panel_and_no_handlers()
    {
        // An ordinary start, without the developer option, must create neither the panel nor the
        // network handlers.
        using var game = new HeadlessGame();
        game.Until(() => QZ_NerraGameMain.IsGamePlaying);

        Assert.Null(VZ_CheatPanelMain.Instance);
        Assert.Empty(TamselFramework.NetworkManager.Instance.HandlerFactory.Handlers);
    }

    [Fact]
    public void Each_button_changes_what_its_caption_says()
    {
        // The steps share one game, so each expected value builds on the rows before it: 70 coins
        // become 1,000,070, and adding 2147483647 stops at the largest int instead of wrapping.
        // Setting level 25 means 24 are cleared, and a blank field gives -1. A null field leaves
        // the text from before in place: "2003,5,2" runs twice, so the count of 2003 ends at 4 + 5
        // + 5 = 14. Inserting or moving a row can change later results.
        using var game = new Developer();
        (string Page, string? Field, string Text, string Button, Func<long> Read, long Expected)[] steps =
        [
            ("Items", "AddCoinInput", "70", "Add coins", Count(1), 70),
            ("Items", null, "", "+1,000,000 coins", Count(1), 1_000_070),
            ("Items", "AddCoinInput", "2147483647", "Add coins", Count(1), int.MaxValue),
            ("Items", null, "", "Empty coins", Count(1), 0),
            ("Items", "AddCoinInput", "-5", "Add coins", Count(1), 0),
            ("Items", "itemCount", "12", "Add item", Count(0), 12),
            ("Items", null, "", "Empty item 0", Count(0), 0),
            ("Items", "AddDollarInput", "250", "Add cash, capped", Count(6), 250),
            ("Items", null, "", "+100.00 cash", Count(6), 100_250),
            ("Items", null, "", "Empty cash", Count(6), 0),
            ("Items", null, "", "Empty both", Count(401), 0),
            ("Items", null, "", "+5 boosts", Count(503), 5),
            ("Items", null, "", "+5 powers", Count(402), 5),
            ("Items", null, "", "Empty lives", Count(4), 0),
            ("Items", null, "", "+1 life", Count(4), 1),
            ("Items", null, "", "-1 life", Count(4), 0),
            ("Items", null, "", "+30 min unlimited", () => Status.HaveUnlimitedStamina() ? 1 : 0, 1),
            ("Items", null, "", "End unlimited", Slot(StatusType.UnlimitedStaminaTicks), 0),
            ("Items", null, "", "+300 skin coins", Count(5), 300),
            ("Items", null, "", "Add all skins", Count(1070), 1),
            ("Items", null, "", "Remove all skins", Count(1070), 0),
            ("Items", null, "", "All coupons", Count(1019), 1),
            ("Items", null, "", "3 stars on 1 to 30", Stars, 90),
            ("Level", "LevelInput", "", "Set level", () => Status.GetClearedLevel(), -1),
            ("Level", "LevelInput", "25", "Set level", () => Status.GetClearedLevel(), 24),
            ("Level", "AccDaysInput", "9", "Set days", () => Status.GetAccumulateLogin(), 9),
            ("Numbers", "StarInput", "2000000000", "3 stars below level n", Stars, (VZ_GameLevelManager.Instance.GetLevelCount() + 1) * 3),
            ("Numbers", "SpecialLevelInput", "8", "Set chick level", () => Status.GetChickStatus(), 2),
            ("Numbers", "IAPInput", "abc", "Set average", () => Status.GetIAPCount(), 0),
            ("Numbers", "IAPInput", "7", "Set average", () => Status.GetIAPValue(), 7),
            ("Numbers", "PackInput", "3", "Set last pack sale", () => Status.GetLastPackSaleId(), 3),
            ("Numbers", null, "", "Reset pack sale", () => Status.GetLastPackSaleId(), -1),
            ("Lottery", "lotteryCode", "st7", "Run code", Slot(StatusType.LotterySpinTimes), 7),
            ("Lottery", "lotteryCode", "2003,4,1", "Run code", Slot(StatusType.LotteryBubbleFrag3), 4),
            ("Lottery", "lotteryCode", "2003,5,2", "Run code", Slot(StatusType.LotterySpinFrag3), 5),
            ("Lottery", null, "", "Run code", Count(2003), 14),
            ("Lottery", "lotteryCode", "1,4,1", "Run code", Count(1), 0),
            ("System", null, "", "Toggle review mode", Review, 1),
            ("System", null, "", "Toggle review mode", Review, 2),
        ];
        foreach (var (page, field, text, button, read, expected) in steps)
        {
            game.Open(page);
            // A null field also means that the row's text is not used, so the button works with
            // whatever the page holds.
            if (field != null)
                game.Type(field, text);
            game.Tap(button);
            // Button and text stand on both sides only so that a failure names the row it came
            // from.
            Assert.Equal((button, text, expected), (button, text, read()));
        }

        game.Tap("Content/Close");
        // The map has to show the level after the 24 cleared ones without a restart.
        Assert.Contains(VZ_GameInitLoading.Instance!.Object.Scene!.Roots.SelectMany(root => root.GetAllInChildren<Text>()), text => text.Value == "LEVEL 25");

        // Returns a function rather than a number, so the value is read after the tap and not
        // while the table is built.
        static Func<long> Count(int id) => () => Items.GetCount(id);
        static Func<long> Slot(StatusType type) => () => Status.GetStatus(type);
        static long Stars() => VZ_UserDataManager.Instance.LevelDataSave.GetLevelStarTotal();
        static long Review() => Host.Current.Preferences.GetInt(VZ_CheatPanelMain.DebugReviewModeToggleKey);
    }

    [Theory, MemberData(nameof(BadInput))]
    public void Bad_input_does_no_harm(string text, int? level)
    {
        // These buttons are skipped because they would quit, wipe, throw, silence the log that is
        // being watched, or close or reopen the panel in the middle of the loop.
        string[] ending = ["Clear it and quit", "Delete data", "Throw an exception", "Switch the log off", "Close", "DEV"];
        // Without a level the game stands on the map before level 6; with one it is inside that
        // level, where buttons can reach a board.
        using var game = new Developer(level ?? 6, onMap: level == null);
        List<string> exceptions = [];
        Watch();
        Developer.Panel.Show();
        // The list is copied first, so that pressing buttons cannot disturb the walk through the
        // pages.
        foreach (var page in Developer.Panel.Object.Child(0).Children.Where(child => child.Name.EndsWith("Page", StringComparison.Ordinal)).ToList())
        {
            page.Active = true;
            foreach (var field in page.GetAllInChildren<TextField>())
            {
                // The text is set and the change reported by hand, which also reaches fields that
                // a tap could not.
                field.Value = text;
                field.Changed?.Invoke(text);
            }
            // Buttons are looked up after the fields are filled, so that each one works on the bad
            // text.
            foreach (var button in page.GetAllInChildren<Button>().Where(button => !ending.Contains(button.Name)))
            {
                // Shown again before each press, in case the last button hid the panel.
                Developer.Panel.Show();
                button.Press();
                game.Step(2);
            }
        }
        Developer.Panel.Object.Find("Content/Close")!.Get<Button>()!.Press();
        game.Pass(5);

        // Bad values may do their harm only when they are read back, so the game starts again from
        // its saved data, now without the panel.
        game.Restart(options: new());
        // Watch hooks the log of the host that is current when it is called, so the restarted game
        // needs its own call.
        Watch();
        // Either place will do, because the buttons may have changed the saved level and with it
        // where the game starts.
        game.Until(() => QZ_NerraGameMain.IsGamePlaying || HeadlessGame.IsOnMap);
        game.Pass(3);
        // The message lists the collected exceptions, with their traces, instead of only a count.
        Assert.True(exceptions.Count == 0, string.Join('\n', exceptions));

        void Watch() => game.Host.Log.Written += line =>
        {
            if (line.Kind == LogKind.Exception)
                exceptions.Add(line.Text + line.Trace);
        };
    }

    /// <summary>
    /// Four texts, each on the map and in level 6. The long number has eleven digits and does not
    /// fit an int, whose largest value is 2,147,483,647.
    /// </summary>
    public static TheoryData<string, int?> BadInput => new()
    {
        { "", null }, { "abc", null }, { "-5", null }, { "99999999999", null }, { "", 6 }, { "abc", 6 }, { "-5", 6 }, { "99999999999", 6 },
    };

    [Theory]
    [InlineData("Win", false, typeof(VZ_UILevelPassView))]
    [InlineData("Win", true, typeof(VZ_UILevelPassView))]
    [InlineData("Lose", true, typeof(VZ_UIPlusStepView))]
    public void A_level_ends_through_its_usual_panels(string button, bool whileTilesFall, Type view)
    {
        using var game = new Developer(3, onMap: false);
        game.Open("Level");
        // Removing up to twelve tiles sets the board in motion, so the button is pressed while
        // tiles still fall. ToList finishes the search before the first one dies.
        if (whileTilesFall)
            foreach (var cell in PlayedLevel.Board.Blocks.Where(cell => cell.StayingNode is { } node && node.IsNormalNode()).Take(12).ToList())
                cell.StayingNode!.Die();
        game.Tap(button);

        // Too late to turn the result round.
        Developer.Panel.OnEndGame(button != "Win");
        // The type comes from the test data, so all components are searched for an instance of it.
        game.Until(() => game.Host.Scenes.FindAll<Component>().Exists(view.IsInstanceOfType));
        // In level 3 a win raises the cleared level to 3, while a loss leaves it at 2. That also
        // proves the opposite call above had no effect.
        Assert.Equal(button == "Win" ? 3 : 2, Status.GetClearedLevel());
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_win_waits_for_the_colour_item_that_is_at_work()
    {
        using var game = new Developer(20, onMap: false);
        var cell = PlayedLevel.Board.GetActiveNormalBlocks()[0];
        // Puts the colour item in a known cell, so that the tap below is sure to set it off.
        Gallery.ItemsScene.Put(cell, NodeType.All);
        game.Pass(1);
        game.Tap(cell.SceneBlock.Object.OnScreen());
        game.Pass(0.4f);
        // Confirms that the item is still working; otherwise the win would not have to wait for
        // anything.
        Assert.False(PlayedLevel.Scene.IsSceneIdle());
        Developer.Panel.OnEndGame(true);
        // The win is asked for once, so the view must come by itself when the item is done.
        game.Until<VZ_UILevelPassView>();
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void There_is_one_panel_in_every_scene_and_it_keeps_escape_from_the_map()
    {
        using var game = new Developer();
        game.Open("Level");
        // On the map the page opens, but its win button cannot be reached, as there is no level to
        // end.
        Assert.Null(game.Host.Input.Reach("Win"));
        // With the panel open, the back key must not get through to the map, where it could ask to
        // quit.
        game.Host.Input.PressBack();
        game.Step();

        Assert.False(game.Host.QuitRequested);
        game.Tap("Content/Close");

        // Ten trips into a level and back would pile up panels if each scene change made another.
        for (var round = 0; round < 10; round++)
        {
            VZ_UILoadLevelManager.LoadLevel();
            game.Until(() => QZ_NerraGameMain.IsGamePlaying && !VZ_UILoadLevelManager.IsSwitching);
            VZ_UILoadLevelManager.LoadLoading();
            game.Until(() => !VZ_UILoadLevelManager.IsSwitching);
        }

        game.Open("Level");
        // Inactive objects are counted too, so a hidden duplicate would also fail.
        Assert.Single(game.Host.Scenes.FindAll<VZ_CheatPanelMain>(inactiveToo: true));
        Assert.Single(game.Host.Scenes.FindAll<QZ_ScreenLogShow>(inactiveToo: true));
    }

    [Theory]
    [InlineData("HomeTab")]
    [InlineData("StoreTab")]
    [InlineData("CashTab")]
    [InlineData("LotteryIcon")]
    [InlineData(null)]
    public void The_tab_can_be_reached_and_covers_no_button(string? way)
    {
        // A null way stays inside level 25; the others start on the map and tap their way to a tab
        // or the lottery.
        using var game = new Developer(25, onMap: way != null);
        // Keeps the daily bonus away.
        VZ_GameInitLoading.Instance?.StopAllRoutines();
        if (way != null)
            game.Tap(way);
        game.Pass(2);
        // Makes sure the tap arrived, so that the search below runs over the intended screen.
        Assert.True(way switch { null => QZ_NerraGameMain.CanPlayerClick, "LotteryIcon" => LotteryScene.IsLoaded, _ => HeadlessGame.IsOnMap });
        var tab = Developer.Panel.Object.Find("DEV")!;
        // The corners are taken while the tab is still active, since it is hidden before the
        // search.
        var (from, to) = (tab.OnScreen(tab.Rect.Min), tab.OnScreen(tab.Rect.Max));
        Assert.NotNull(game.Host.Input.Reach(tab));

        // Hidden so that the lookup finds what lies beneath it and not the tab itself.
        tab.Active = false;

        // Samples the tab's area every 4 units, starting at the screen edge if the tab reaches
        // past it. From each hit it climbs through the parents, because the front object may be a
        // picture or text inside a button.
        for (var x = MathF.Max(0, from.X); x <= to.X; x += 4)
            for (var y = from.Y; y <= to.Y; y += 4)
                for (var below = game.Host.Input.FrontMost(new(x, y)); below != null; below = below.Parent)
                    Assert.True(below.Get<Button>() == null, $"It covers {below.Path} at ({x}, {y}).");
    }

    [Fact]
    public void After_the_wipe_the_same_account_brings_its_record_back()
    {
        // The game starts before level 6, so 5 levels are cleared; this is the number that must
        // return.
        using var game = new Developer();
        game.LogIn();
        game.Pass(3);

        Developer.Panel.DeleteData();
        game.Restart(options: new() { Start = new() { OnMap = true } });
        game.UntilMap();
        // The wipe has taken both the progress and the link to the account, so what comes back
        // later cannot be local.
        Assert.Equal((0, false), (Status.GetClearedLevel(), Status.FBIdExsits()));
        game.LogIn();

        // Waits rather than asserts, since the record arrives some steps after the log in.
        game.Until(() => Status.GetClearedLevel() == 5);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_wipe_leaves_only_the_world_outside()
    {
        using var game = new Developer();
        // A file in storage that is not the game's own, to show that the wipe does not take
        // everything.
        game.Host.Storage.Write("outside/kept", [1]);
        game.Open("System");
        game.Tap("Delete data");
        // The first tap must not quit; the second confirms the wipe and ends the game.
        Assert.False(game.Host.QuitRequested);
        game.Tap("Delete data");
        Assert.True(game.Host.QuitRequested);

        game.Restart(
            () =>
            {
                // Paths are made relative to the game folder, so the comparison does not depend on
                // where that folder lies.
                var left = Directory.GetFiles(game.Folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(game.Folder, file)).ToList();
                Assert.Equal(["preferences.json"], left.Where(file => !file.StartsWith("outside", StringComparison.Ordinal)));
                // The preferences file remains but holds an empty object, so no setting has
                // survived.
                Assert.Equal("{}", File.ReadAllText(Path.Combine(game.Folder, "preferences.json")));
                Assert.Contains(Path.Combine("outside", "kept"), left);
            },
            new());
        // A wiped game goes straight into play instead of to the map, with no level cleared.
        game.Until(() => QZ_NerraGameMain.IsGamePlaying);
        Assert.Equal(0, Status.GetClearedLevel());
        Assert.Empty(game.Faults);
    }
}
