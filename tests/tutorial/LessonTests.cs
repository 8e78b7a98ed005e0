/*
 * Plays the shipped tutorial lessons in a headless game and checks what a pupil is shown, what a
 * tap can reach and what is recorded when a lesson ends, is left or is cut short. A test opens a
 * game, often through Start at a chosen level, and hands it to a Pupil: AwaitPrompt waits for the
 * lesson to ask, Follow answers one prompt and Learn goes through a whole lesson. The assertions
 * read static managers, so they hold only for the game opened in the same test.
 */
using Content;

namespace Tests.Tutorial;

/// <summary>The lessons that ship.</summary>
public sealed class LessonTests
{
    private static int Hammers => VZ_UserItemManager.Instance.GetCount(VZ_UserItem.hammerId);

    [Fact]
    public void A_pupil_can_follow_every_lesson()
    {
        var (source, assets) = (Path.Combine(Repository.Root, "content"), ContentSource.BesideProgram());
        var tables = TableSet.Read(source, new Problems());
        var lessons = LessonSheet.Read(source, new Problems()).ConvertAll(lesson => lesson.Data);
        // The count keeps the next assertion honest, since Assert.All passes on an empty list. It
        // changes with the number of lessons in the sheet.
        Assert.Equal(42, lessons.Count);
        // The build has played each without boosts too.
        Assert.All(lessons, lesson => Assert.Null(Pupil.Try(assets, lesson.ID, LessonPlays.LevelOf(lesson, tables), seed: 2, withBoosts: true)));
    }

    [Fact]
    public void A_new_player_can_tap_nothing_but_the_outlined_group()
    {
        using var game = new PlayedLevel(new HeadlessOptions());
        var pupil = new Pupil(game);
        pupil.AwaitPrompt();
        Assert.Equal([27, 28, 35, 36], pupil.Outlined);
        // Taps the blocks outside the outline one by one while the prompt stands. None may cost a
        // move, and the lesson must still be passable afterwards.
        foreach (var cell in PlayedLevel.Board.Blocks.Where(cell => cell.IsSceneBlock() && !pupil.Outlined.Contains(cell.Index)))
            game.Tap(cell);
        Assert.Equal(0, PlayedLevel.Game.Level.CostStep);
        pupil.Learn(1);
        Assert.Equal(12, PlayedLevel.Game.GetTotalTargetLeftCount());
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(4, 1)]
    public void A_tap_on_the_box_reaches_nothing_behind_it(int level, int taps)
    {
        using var game = Start(level);
        var pupil = new Pupil(game);
        // Brings the lesson to the box under test: the first prompt in level 1, the second in
        // level 4.
        for (; taps > 0; taps--)
            pupil.Follow();
        pupil.AwaitPrompt();
        game.Pass(1);
        // Taken before the tap, so that the last assertion shows the tap has not moved the lesson
        // on either.
        var shown = pupil.Traces;
        // The cash counter lies behind the box here.
        game.Tap(new Vector2(920, game.Host.Scenes.Find<VZ_UITutorialBox>()!.DialogObj.OnScreen(new(0, 150)).Y));
        // A view opened by the tap would need a moment to appear; without this wait its absence
        // would prove nothing.
        game.Pass(1);
        Assert.False(game.Shows<VZ_UIDollarShow>());
        Assert.Equal(shown, pupil.Traces);
    }

    [Fact]
    public void A_tap_on_the_box_of_a_note_goes_on()
    {
        using var game = Start(7);
        new Pupil(game).AwaitPrompt();
        game.Tap(game.Host.Scenes.Find<VZ_UITutorialBox>()!.normalText.Object.OnScreen());
        game.Until(() => TutorialManager.Instance.IsTutorialFinished(7), 1);
    }

    [Fact]
    public void The_paw_points_at_its_cell_also_when_the_goals_are_closed_at_once()
    {
        using var game = new HeadlessGame();
        // Closes the goals as soon as they exist instead of letting them run their course. There
        // is no assertion here, so the test relies on Learn to fail.
        game.Until<VZ_UIGameTargeting>().Close();
        new Pupil(game).Learn(1);
    }

    [Fact]
    public void The_lessons_of_the_first_five_levels_follow_one_another_over_the_map()
    {
        using var game = new Puzzle.LevelRig();
        TutorialManager.Instance.Load(VZ_GameAssetManager.Instance.GetSheetContent(TutorialManager.JsonName));
        var pupil = new Pupil(game);
        // Levels 1 to 4 are learned, played to the end and left over the map; level 5 is only
        // learned.
        for (var level = 1; level < 5; level++)
        {
            pupil.Learn(level);
            // Refills the moves after the lesson, so that those it spent are not missing in the
            // rest of the level.
            PlayedLevel.Game.SetMoveStep(50);
            game.Play();
            game.UntilNextLevel();
        }
        pupil.Learn(5);
        // Level 4 tops the hammers up from 0 to 3 and its lesson uses one, which leaves 2.
        Assert.Equal(2, Hammers);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void While_a_cell_is_locked_no_power_answers_and_no_hint_flashes()
    {
        using var game = Start(5, stock: 1);
        new Pupil(game).AwaitPrompt();
        game.Tap(QZ_LevelInspectorManager.Instance.ItemButtonList[0]);
        Assert.Equal(EPowerType.None, QZ_GameMain.Instance!.SwitchNodeManager.ArmedPower);
        // Wait gives a negative number when its time runs out, so -1 is the good result: in all
        // that time no tile was darkened, which is how a hint's flash is recognised.
        Assert.Equal(-1, game.Wait(() => PlayedLevel.Board.Blocks.Any(cell => cell.StayingNode?.SceneNode?.ImageForAni is { Color.R: < 1 }), 10));
    }

    [Theory]
    [InlineData(0, "UI_Button_Retry2")]
    [InlineData(1, "UI_Button_Retry2")]
    [InlineData(1, "UI_Button_Quit")]
    public void A_lesson_that_is_left_leaves_nothing_and_comes_again(int taps, string button)
    {
        using var game = Start(2);
        var pupil = new Pupil(game);
        for (; taps > 0; taps--)
            pupil.Follow();
        pupil.AwaitPrompt();
        game.Tap("HUD/icon-settings");
        game.Tap(button);
        game.Pass(0.35f);
        Assert.Empty(pupil.Traces);
        // A lesson that is left must be neither running nor recorded as finished, or it would not
        // come again below.
        Assert.False(TutorialManager.IsTutorialRunning() || TutorialManager.Instance.IsTutorialFinished(2));

        // Quitting ends the level, so it has to be loaded again after the panels are cleared.
        // After a retry the play button of the start view is enough.
        if (button == "UI_Button_Quit")
        {
            game.Until(() => !QZ_NerraGameMain.IsGamePlaying);
            game.Pass(3);
            VZ_UIManager.Instance.ClearPanel();
            VZ_UILoadLevelManager.LoadLevel();
        }
        else
            game.Tap($"{VZ_UIStartLevelView.Panel}/UI_Common_Play");
        pupil.Learn(2);
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(6)]
    public void A_lesson_goes_with_its_scene(int level)
    {
        using var game = Start(level);
        var pupil = new Pupil(game);
        pupil.AwaitPrompt();
        // Kept before loading begins, because CurrentScene may name another scene afterwards and
        // the wait needs the old one.
        var scene = VZ_SceneBase.CurrentScene;
        VZ_UILoadLevelManager.LoadLoading();
        game.Until(() => !scene.IsAlive());
        game.Pass(0.5f);
        Assert.Empty(pupil.Traces);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_lesson_cut_short_by_the_window_begins_anew_and_a_finished_one_never_does()
    {
        using var game = new HeadlessGame();
        var pupil = new Pupil(game);
        pupil.Follow();
        game.Restart();
        pupil.AwaitPrompt();
        // The same four cells as at a new player's first prompt: the lesson starts from its
        // beginning, not from the step after the one already followed.
        Assert.Equal([27, 28, 35, 36], pupil.Outlined);
        pupil.Learn(1);
        game.Restart();
        // Waits until the level takes taps, so that a lesson wrongly begun would be running by
        // now.
        game.Until(() => PlayedLevel.CanTap);
        Assert.False(TutorialManager.IsTutorialRunning());
    }

    [Fact]
    public void A_lesson_whose_level_is_won_is_recorded()
    {
        using var game = Start(2);
        var pupil = new Pupil(game);
        pupil.Follow();
        pupil.AwaitPrompt();
        // Raises the win directly while the second prompt is still open. Unlike leaving the level,
        // winning it records the unfinished lesson.
        TamselFramework.MarloEventManager.Instance.Raise(GameEndEvent.WinEvent);
        game.Pass(0.5f);
        Assert.True(TutorialManager.Instance.IsTutorialFinished(2));
        Assert.Empty(pupil.Traces);
    }

    /// <summary>
    /// The stock becomes the larger of what is held and 3: 0 and 2 rise to 3, while 5 stays 5.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(2, 3)]
    [InlineData(5, 5)]
    public void The_first_hammers_are_topped_up_once_and_never_down(int held, int toppedUp)
    {
        using var game = Start(4, held);
        var pupil = new Pupil(game);
        pupil.AwaitPrompt();
        Assert.Equal(toppedUp, Hammers);
        pupil.Follow();
        pupil.Follow();
        game.Restart(options: new() { HasOutside = false, Start = new() { Level = 4 } });
        game.Until(() => PlayedLevel.CanTap);
        Assert.False(new ConditionOpenLevel(3).CheckCondition(new(TutorialEventEnum.EnterPuzzleGame)));
        // The two prompts used one hammer, so 3 becomes 2 and 5 becomes 4. A second gift after the
        // restart would lift the 2 back to 3.
        Assert.Equal(toppedUp - 1, Hammers);
    }

    [Fact]
    public void The_first_boost_lesson_gives_all_three_and_its_tap_picks_the_rocket()
    {
        using var game = Start(6);
        new Pupil(game).Learn(6);
        // The game starts with a stock of 0, so the three of each boost come from the lesson.
        Assert.Equal([3, 3, 3], VZ_UserItem.BoostIds.Select(VZ_UserItemManager.Instance.GetCount));
        var view = VZ_UIStartLevelView.Instance!;
        Assert.True(view.BoosterGroup.Choice[0] && view.BoosterGroup.Object.IsBelow(view.Object));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("id")]
    public void Every_text_fits_its_bubble(string language)
    {
        using var game = new HeadlessGame(new() { Scene = "dialogs", Language = language });
        game.Pass(1);
        var box = VZ_UIManager.Instance.LoadTutorialPanel<VZ_UITutorialBox>(VZ_UITutorialBox.Panel)!;
        Assert.True(box.normalText.Object.OnScreen(box.normalText.Object.Rect.Max).X <= box.NextMark.OnScreen(box.NextMark.Rect.Min).X, "the mark covers text");
        // One box shows the rows in turn, and SetUp fits the text anew for each. A size of 40
        // therefore means the text was too long.
        Assert.All(VZ_GameTutorialManager.Instance.TutorialDic, row =>
        {
            box.SetUp(row.Chapter, row.Step);
            // It shrinks until it fits, and gives up at 40.
            Assert.InRange(box.normalText.ShownSize, 41, 70);
        });
    }

    /// <summary>
    /// Opens the game right at a level with lessons switched on. The caller owns the game and must
    /// dispose of it.
    /// </summary>
    private static HeadlessGame Start(int level, int stock = 0) =>
        new(new() { HasOutside = false, Start = new() { Level = level, Lessons = true, Stock = stock } });
}
