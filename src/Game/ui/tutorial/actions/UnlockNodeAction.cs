/// <summary>All cells answer again.</summary>
public sealed class UnlockNodeAction : TutorialSingleAction
{
    public override void StartAction() => TutorialAction.ClearLimitedBlocks();
}
