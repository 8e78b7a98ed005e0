/// <summary>Waits until the board has come to rest after a tap. No such event follows a power.</summary>
public sealed class WaitIdleAction : TutorialSingleAction
{
    public override bool OnGameEvent(GameTutorialEvent e) => e.TutorialEventType == TutorialEventEnum.PuzzleIdle;
}
