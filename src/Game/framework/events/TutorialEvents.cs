/*
 * Tells the tutorial listener what has happened in the game. Each derived record hands its own
 * fixed TutorialEventEnum value to the base and adds the ids or names that belong to it. The
 * derived kinds without data keep one shared instance, which can be raised repeatedly because
 * nothing in it changes.
 */
using TamselFramework;

// One listener hears the whole family and tells the kinds apart by TutorialEventType, so every event of this file is
// raised as its base: Raise<GameTutorialEvent>(...). Raised as itself it would reach nobody.

public record GameTutorialEvent(TutorialEventEnum TutorialEventType = TutorialEventEnum.GameStart) : MarloGameEvent;

public sealed record GameTutorialSwitchBoardEvent(int LevelID, int BoardID)
    : GameTutorialEvent(TutorialEventEnum.OnSwitchToBoard);

public sealed record GameTutorialStartEvent : GameTutorialEvent
{
    public int TutorialID { get; }

    public GameTutorialStartEvent(int tutorialID, bool isMainTutorial) : base(TutorialEventEnum.TutorialStart) =>
        TutorialID = tutorialID;
}

public sealed record GameTutorialFinishEvent(int TutorialID) : GameTutorialEvent(TutorialEventEnum.TutorialFinished);

public sealed record GameTutorialActionFinishEvent(int TutorialID, int ActionID)
    : GameTutorialEvent(TutorialEventEnum.ActionFinished);

public sealed record GameScreenPlayFinishedEvent(string screenPlayName)
    : GameTutorialEvent(TutorialEventEnum.ScreenPlayFinished);

public sealed record GameComicFinishedEvent(string comicName) : GameTutorialEvent(TutorialEventEnum.ComicFinished);

/// <summary>
/// The empty parameter list is needed: without it a record can't pass an argument to its base here.
/// </summary>
public sealed record GameTutorialPopEvent() : GameTutorialEvent(TutorialEventEnum.PopHappend)
{
    public static readonly GameTutorialPopEvent Instance = new();
}

public sealed record GameTutorialIdleEvent() : GameTutorialEvent(TutorialEventEnum.PuzzleIdle)
{
    public static readonly GameTutorialIdleEvent Instance = new();
}

public sealed record GameTutorialFinishDayPuzzleObtainedEvent(string dayID)
    : GameTutorialEvent(TutorialEventEnum.FinishDayPuzzleObtained)
{
    /// <summary>
    /// The type argument matters. Left out, the bus would look for handlers under the derived class
    /// and miss those added for GameTutorialEvent.
    /// </summary>
    public static void SendEvent(string dayId = "") =>
        MarloEventManager.Instance.Raise<GameTutorialEvent>(new GameTutorialFinishDayPuzzleObtainedEvent(dayId));
}

public sealed record GameTutorialSelectNodeEvent() : GameTutorialEvent(TutorialEventEnum.SelectNode)
{
    public static readonly GameTutorialSelectNodeEvent Event = new();
}

public sealed record GameTutorialUserPowerDoneEvent() : GameTutorialEvent(TutorialEventEnum.UserPuzzlePowerDone)
{
    public static readonly GameTutorialUserPowerDoneEvent Event = new();
}

public sealed record GameTutorialActivityPlayFirstStartPlotDoneEvent(string ActivityId)
    : GameTutorialEvent(TutorialEventEnum.ActivityPlayFirstStartPlotDone);
