/*
 * Follows one turn from its first pop until the board rests. Entry takes over PlayerClicked and
 * clears it, so that a later swap can be told from this one. Reason counts resting frames, while a
 * click event cuts the turn short.
 */
using MarloFramework;
using TamselFramework;
using PlayerClickType = QZ_NerraSceneInstance.PlayerClickType;
using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>Tiles pop and fall. The turn ends when the board has been at rest for two frames.</summary>
public sealed class QZ_NerraSceneStatePuzzling(QZ_NerraSceneInstance owner) : PuzzleSceneState(owner)
{
    private const int IDLE_COUNT = 2;

    private int mIdleTurnCounter;
    private bool _isTriggerByPlayer;

    public override StateUniqueId Id => StateUniqueId.Puzzling;

    public override void DoBeforeEntering(IFSMHost host)
    {
        MarloEventManager.Instance.AddListener<GameClickDrumoEvent>(OnClickDrumoEvent);
        mIdleTurnCounter = 0;
        // Remembered because only a player's turn goes through EndTurn and Expanding; an automatic
        // fall returns straight to Idle.
        _isTriggerByPlayer = mOwner.PlayerClicked == PlayerClickType.Puzzle;
        mOwner.PlayerClicked = PlayerClickType.None;
    }

    public override void DoBeforeLeaving(IFSMHost host) => MarloEventManager.Instance.RemoveListener<GameClickDrumoEvent>(OnClickDrumoEvent);

    public override void Reason(IFSMHost host)
    {
        if (mOwner.PlayerClicked == PlayerClickType.Puzzle)
            return;
        // Any motion restarts the count: rest, motion, rest, rest gives 1, 0, 1, 2, and only the
        // last leaves the state.
        if (!mOwner.IsSceneIdle())
            mIdleTurnCounter = 0;
        else if (++mIdleTurnCounter == IDLE_COUNT)
            TransitionTo(_isTriggerByPlayer ? StateUniqueId.EndTurn : StateUniqueId.Idle);
    }

    /// <summary>
    /// A swap made while tiles still fall closes the running turn at once. The swap sets
    /// PlayerClicked only after raising this event, so the mark lasts until Idle opens the next
    /// turn.
    /// </summary>
    private void OnClickDrumoEvent(GameClickDrumoEvent e) => TransitionTo(StateUniqueId.EndTurn);
}
