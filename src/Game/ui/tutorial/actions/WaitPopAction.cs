/// <summary>Waits until something pops.</summary>
public sealed class WaitPopAction : TutorialSingleAction
{
    /// <summary>
    /// Other events leave the step waiting, unlike in the base class.
    /// </summary>
    public override bool OnGameEvent(GameTutorialEvent e) => e.TutorialEventType == TutorialEventEnum.PopHappend;
}
