/// <summary>Waits for a press on a boost or a power. The power is armed only afterwards.</summary>
public sealed class WaitUseItemAction : TutorialSingleAction
{
    public override bool OnGameEvent(GameTutorialEvent e) => e.TutorialEventType == TutorialEventEnum.UseItem;
}
