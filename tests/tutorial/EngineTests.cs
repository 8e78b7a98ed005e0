/*
 * Exercises the tutorial engine with sheets made up for each test. Lessons are written as records,
 * serialized to JSON and loaded into the TutorialManager; events or passing time then drive them,
 * while the list "heard" collects each start and finish in order. The rig supplies the running
 * level and collects logged faults. A Pupil looks for traces that a lesson leaves, and the last
 * tests check that it notices lessons nobody could follow.
 */
using System.Text.Json;
using TamselFramework;
using Tests.Puzzle;

namespace Tests.Tutorial;

/// <summary>Small sheets, in level 3, which has just begun.</summary>
public sealed class EngineTests : IDisposable
{
    private const string Entering = "ConditionEnterPuzzleScene(3)";

    /// <summary>
    /// Field initializers run before the constructor body, so the level is up before the listener
    /// is added to the event bus.
    /// </summary>
    private readonly LevelRig rig = new(3);
    private readonly List<string> heard = [];

    public EngineTests() => MarloEventManager.Instance.AddListener<GameTutorialEvent>(e =>
    {
        if (e is GameTutorialStartEvent start)
            heard.Add($"start {start.TutorialID}");
        else if (e is GameTutorialFinishEvent finish)
            heard.Add($"finish {finish.TutorialID}");
    });

    private static TutorialManager Manager => TutorialManager.Instance;

    [Fact]
    public void One_event_starts_the_first_lesson_that_is_due_and_the_next_follows_it()
    {
        // The lessons start in the order of the sheet and not by ID: 5 is disabled and 9 gets
        // finished below, so 7 comes before 3.
        Load(Lesson(5, []) with { Enable = false }, Lesson(9, []), Lesson(7, ["WaitPopAction()"]), Lesson(3, ["WaitPopAction()"]));
        // As a cloud save does, after the queue was built.
        TutorialManager.AddFinishTutorial(9);
        Raise(TutorialEventEnum.GameStart);
        // Lesson 7 is still waiting for a pop, so a second event must not start lesson 3 beside
        // it.
        Raise(TutorialEventEnum.PuzzleIdle);
        Assert.Equal(["start 7"], heard);
        Raise(TutorialEventEnum.PopHappend);
        Assert.Equal(["start 7", "finish 7", "start 3"], heard);
        Assert.Equal((true, false), (Manager.IsTutorialFinished(7), Manager.IsTutorialFinished(3)));
    }

    [Fact]
    public void A_wait_of_no_time_finishes_its_lesson_once()
    {
        Load(Lesson(3, ["UnlockNodeAction()", "WaitForTimeAction(0)", "WaitForTimeAction(0)"]), Lesson(4, ["WaitForTimeAction(0)"]));
        Raise(TutorialEventEnum.GameStart);
        // Sorted, because waits of no time may finish a lesson while it is still starting; what
        // counts is one start and one finish for each.
        Assert.Equal(["finish 3", "finish 4", "start 3", "start 4"], heard.Order());
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void A_wait_ends_with_its_own_time_only_and_its_timer_goes_with_the_lesson()
    {
        Load(Lesson(3, ["WaitForTimeAction(1.5)"]));
        Raise(TutorialEventEnum.GameStart);
        rig.Pass(1);
        // Starts the lesson afresh one second into its wait. The timer of the first run would end
        // it half a second later if it were still alive.
        Manager.CheatStartTutorial(3);
        TutorialAction.BroadCastActionDone(3, 1, 0);
        // Neither report fits the action that is waiting, so neither may end the wait.
        TutorialAction.BroadCastActionDone(4, 0, 0);
        // At 1.4 of 1.5 seconds the lesson must still run; the 0.2 after that carry it over the
        // limit.
        rig.Pass(1.4f);
        Assert.True(TutorialManager.IsTutorialRunning());
        rig.Pass(0.2f);
        Assert.True(Manager.IsTutorialFinished(3));
    }

    [Fact]
    public void A_sub_tutorial_shows_its_first_action_until_its_conditions_fail()
    {
        Load(Lesson(3, ["LockNodeAction(12)", "ShowVisibleMask()", "UnlockNodeAction()"], Entering) with { IsMainTutorial = false });
        rig.Until(() => TutorialBlackBoard.HasLimitedBlocks);
        // A sub tutorial limits the board without counting as a running tutorial.
        Assert.False(TutorialManager.IsTutorialRunning());
        rig.Step(3);
        Assert.Empty(new Pupil(rig).Traces);
        Assert.Equal(["start 3", "finish 3"], heard);
    }

    [Fact]
    public void Play_that_goes_on_after_bought_moves_starts_no_lesson()
    {
        Manager.Touch();
        rig.UntilIdle();
        // Loaded only after the touch, so the lesson's condition on the level is met and it is the
        // touched state that keeps it from starting.
        Load(Lesson(3, [], Entering));
        Raise(TutorialEventEnum.EnterPuzzleGame);
        Assert.Empty(heard);
    }

    [Fact]
    public void What_cannot_be_read_or_found_is_logged_and_passed_over()
    {
        Load(Lesson(4, [], "Never()"), Lesson(3,
            ["Dance()", "WaitForTimeAction(soon)", "LockNodeAction(0, 999)", "ShowClickNodeAction(999)", "ShowClickItemAction(0)", "TutorialDialogAction(9)"]));
        Raise(TutorialEventEnum.GameStart);
        Assert.Equal(["start 3", "finish 3"], heard);
        Assert.Empty(new Pupil(rig).Traces);
        // Eight matches the two unknown names, Never and Dance, plus the six arguments that lead
        // nowhere, two of them in LockNodeAction.
        Assert.Equal(8, rig.Faults.Count);
    }

    [Theory]
    [InlineData("")]
    [InlineData("[{\"ID\": 3, \"Enable\": true")]
    [InlineData("[{\"ID\": 3, \"Enable\": true, \"Actions\": null}]")]
    [InlineData("[null]")]
    public void A_missing_or_broken_sheet_costs_one_line_and_the_level_plays(string sheet)
    {
        Manager.Load(sheet);
        rig.UntilIdle();
        Assert.True(rig.TapBest());
        // Loading must not throw: it logs a single fault, and the tap that follows is counted as a
        // move.
        Assert.Equal((1, 1), (rig.Faults.Count, PlayedLevel.Game.Level.CostStep));
    }

    [Theory]
    [InlineData("ShowNodeHighlightAction(40)|ShowClickNodeAction(40)|WaitPopAction()", "cell 40 holds neither an item nor a group")]
    [InlineData("LockNodeAction(12)|ShowClickNodeAction(11)|WaitPopAction()", "can't be tapped")]
    [InlineData("ShowNodeHighlightAction(13)|TutorialDialogAction(1, -380)|WaitForClickAction()", "the box covers cell 13")]
    [InlineData("WaitUseItemDoneAction()", "not finished after 60 s")]
    [InlineData("ShowInvisibleMask()", "leaves XQ_TutorialInvisibleMask")]
    public void The_pupil_finds_a_lesson_that_cannot_be_followed(string actions, string fault)
    {
        Load(Lesson(3, actions.Split('|'), Entering));
        // Learn has to stop with an exception, and its message must name the particular fault, not
        // just any failure.
        Assert.Contains(fault, Assert.Throws<LessonFaultException>(() => new Pupil(rig).Learn(3)).Message);
    }

    public void Dispose() => rig.Dispose();

    private static Record Lesson(int id, string[] actions, params string[] conditions) => new(id, true, true, conditions, actions);

    private static void Load(params Record[] lessons) => Manager.Load(JsonSerializer.Serialize(lessons));

    private void Raise(TutorialEventEnum type)
    {
        TutorialAction.SendTutorialEvent((int)type);
        // A few frames let lessons start, finish and hand over to the next before "heard" is read.
        rig.Step(6);
    }

    /// <summary>
    /// The property names become the keys of the JSON sheet, so renaming one changes what the
    /// manager reads.
    /// </summary>
    private sealed record Record(int ID, bool Enable, bool IsMainTutorial, string[] Conditions, string[] Actions);
}
