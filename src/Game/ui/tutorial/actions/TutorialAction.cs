/*
 * Turns one entry of the lesson sheet into a step that can be started and can tell when it is
 * complete. Create parses the entry and has Make choose the action by its class name; TutorialItem
 * then calls Start and passes events to OnGameEvent until that returns true. Completion can also
 * travel over the event bus: BroadCastActionDone raises a finish event with the numbers of lesson
 * and action, at once or through a timer, and OnGameEvent recognises its own pair. Timers are kept
 * by lesson, so that leaving one can stop its wait.
 */
using TamselFramework;

/// <summary>An action of the sheet. One that can't be read does nothing, and is complete at once.</summary>
public sealed partial class TutorialAction
{
    /// <summary>By lesson; each waits for one time at most.</summary>
    private static readonly PerHost<Dictionary<int, Routine>> timers = new(() => []);

    /// <summary>
    /// Null when the entry could not be read. Start then does nothing and OnGameEvent returns true,
    /// so the lesson moves on instead of hanging.
    /// </summary>
    private TutorialSingleAction? _Action;

    public int TutorialID { get; private init; }

    /// <summary>Its place in the lesson, from 0.</summary>
    public int ActionID { get; private init; }

    public static TutorialAction Create(string entry, int tutorialID, int actionID)
    {
        var (action, parsed) = (new TutorialAction { TutorialID = tutorialID, ActionID = actionID }, TutorialConfigString.Parse(entry));
        try
        {
            action._Action = Make(parsed);
            // The inner action gets the same pair of numbers that OnGameEvent compares with a
            // finish event.
            if (action._Action is { } made)
                (made.tutorialID, made.actionID) = (tutorialID, actionID);
            else
                Host.Current.Log.Error($" 教程json 配置 action 错误 = {tutorialID} {parsed.className} ");
        }
        catch (FormatException exception)
        {
            Host.Current.Log.Error($"[Tutorial] lesson {tutorialID}: {exception.Message}");
        }
        // Returned even after an error, so the step keeps its place in the list and the ActionIDs
        // of later steps still match their positions.
        return action;
    }

    /// <summary>None for an unknown name.</summary>
    /// <exception cref="FormatException">A parameter is no number.</exception>
    public static TutorialSingleAction? Make(TutorialConfigString entry) => entry.className switch
    {
        nameof(TutorialDialogAction) => new TutorialDialogAction { step = entry.Integer(), offset = entry.param.Count > 1 ? entry.Integer(1) : 0 },
        nameof(HideDialogAction) => new HideDialogAction(),
        "ShowVisibleMask" => new ShowVisibleMaskAction(),
        "HideVisibleMask" => new HideVisibleMaskAction(),
        "ShowInvisibleMask" => new ShowInvisibleMaskAction(),
        "HideInvisibleMask" => new HideInvisibleMaskAction(),
        nameof(HighlightObjectAction) => new HighlightObjectAction { index = entry.Integer() },
        nameof(HidelightObjectAction) => new HidelightObjectAction(),
        nameof(ShowClickNodeAction) => new ShowClickNodeAction { index = entry.Integer() },
        nameof(HideClickNodeAction) => new HideClickNodeAction(),
        nameof(ShowClickItemAction) => new ShowClickItemAction { index = entry.Integer() },
        nameof(HideClickItemAction) => new HideClickItemAction(),
        nameof(ShowNodeHighlightAction) => new ShowNodeHighlightAction { nodeList = entry.Integers() },
        nameof(HideNodeHighlightAction) => new HideNodeHighlightAction(),
        nameof(LockNodeAction) => new LockNodeAction { nodeList = entry.param[0] == "" ? [] : entry.Integers() },
        nameof(UnlockNodeAction) => new UnlockNodeAction(),
        nameof(WaitForClickAction) => new WaitForClickAction(),
        nameof(WaitForTimeAction) => new WaitForTimeAction { waitTime = entry.Seconds() },
        nameof(WaitIdleAction) => new WaitIdleAction(),
        nameof(WaitPopAction) => new WaitPopAction(),
        nameof(WaitUseItemAction) => new WaitUseItemAction(),
        nameof(WaitUseItemDoneAction) => new WaitUseItemDoneAction(),
        _ => null,
    };

    /// <summary>Completes that action after the time; without one, inside this call.</summary>
    public static void BroadCastActionDone(int tutorialID, int actionID, float waitTime)
    {
        // The timer is stored under its lesson for DropTimer to find. With zero or less, the
        // listeners have already run when this method returns.
        if (waitTime > 0)
            timers.Value[tutorialID] = EngineTimer.Start(EngineTimer.Instance, waitTime, Raise);
        else
            Raise();

        // Raised as GameTutorialEvent, the type TutorialManager listens for; left to inference,
        // the type would be the derived one.
        void Raise() => MarloEventManager.Instance.Raise<GameTutorialEvent>(new GameTutorialActionFinishEvent(tutorialID, actionID));
    }

    /// <summary>The lesson was left: its timer must not complete an action of its next run.</summary>
    public static void DropTimer(int tutorialID)
    {
        // A lesson without a stored timer is passed over, so leaving one that never waited is
        // fine.
        if (timers.Value.Remove(tutorialID, out var timer))
            timer.Stop();
    }

    public static void SendTutorialEvent(int type) => MarloEventManager.Instance.Raise(new GameTutorialEvent((TutorialEventEnum)type));

    /// <summary>Removes the panels of all kinds.</summary>
    public static void HidePanels()
    {
        // Covers panels only: the outline and the limit on cells are not panels, and
        // TutorialManager.Leave clears them separately.
        var bus = MarloEventManager.Instance;
        bus.Raise(new TutorialDialogHide());
        bus.Raise(new TutorialFingerHide());
        bus.Raise(new TutorialVisibleMaskHide());
        bus.Raise(new TutorialInvisibleMaskHide());
        bus.Raise(new TutorialInvisibleButtonHide());
    }

    public void Start() => _Action?.StartAction();

    /// <summary>
    /// A finish event with both numbers completes the step without asking the inner action. For
    /// action 2 of lesson 3, the pair (3, 2) does so, while (3, 1) goes on to the inner action like
    /// other events.
    /// </summary>
    public bool OnGameEvent(GameTutorialEvent e) =>
        e is GameTutorialActionFinishEvent done && done.TutorialID == TutorialID && done.ActionID == ActionID || (_Action?.OnGameEvent(e) ?? true);
}
