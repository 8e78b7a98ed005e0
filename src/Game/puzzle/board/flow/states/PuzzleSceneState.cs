/*
 * Gives the states of a scene's machine the scene they work on, a number taken from their Id, and
 * a way to change state through that scene's own machine.
 */
using MarloFramework;
using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>A state of the scene.</summary>
public abstract class PuzzleSceneState(QZ_NerraSceneInstance owner) : FSMState
{
    protected readonly QZ_NerraSceneInstance mOwner = owner;

    public abstract StateUniqueId Id { get; }

    /// <summary>
    /// Read anew at each use, so a state notices a change of the game's state without being told.
    /// </summary>
    protected static bool IsRunning => QZ_NerraGameMain.Instance.State == GameState.Running;

    public sealed override int GetUniqueId() => (int)Id;

    /// <summary>Nothing may follow a call.</summary>
    protected void TransitionTo(StateUniqueId targetState) => mOwner.FSM!.TransitionTo(targetState);
}
