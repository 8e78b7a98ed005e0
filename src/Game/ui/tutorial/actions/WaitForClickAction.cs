/// <summary>Waits for a tap anywhere.</summary>
public sealed class WaitForClickAction : TutorialSingleAction
{
    public override void StartAction()
    {
        if (VZ_UIManager.Instance.LoadTutorialPanel<VZ_TutorialInvisibleButton>(VZ_TutorialInvisibleButton.Panel) is not { } button)
            return;
        // OnGameEvent refuses every event, so this callback is what reports the step done; the 0
        // stands where WaitForTimeAction passes its seconds.
        button.SetUp(() => TutorialAction.BroadCastActionDone(tutorialID, actionID, 0));
        button.Object.Active = true;
    }

    public override bool OnGameEvent(GameTutorialEvent e) => false;
}
