/// <summary>Waits until the armed power is used or laid down.</summary>
public sealed class WaitUseItemDoneAction : TutorialSingleAction
{
    public override bool OnGameEvent(GameTutorialEvent e) => e.TutorialEventType == TutorialEventEnum.UserPuzzlePowerDone;
}
