/// <summary>Waits for some seconds.</summary>
public sealed class WaitForTimeAction : TutorialSingleAction
{
    public float waitTime { get; init; }

    public override void StartAction() => TutorialAction.BroadCastActionDone(tutorialID, actionID, waitTime);

    /// <summary>
    /// The step's end was announced in StartAction, so no game event may complete it sooner.
    /// </summary>
    public override bool OnGameEvent(GameTutorialEvent e) => false;
}
