/// <summary>Only these cells answer a tap, until the next lock or unlock.</summary>
public sealed class LockNodeAction : TutorialSingleAction
{
    public List<int> nodeList { get; init; } = [];

    public override void StartAction() => TutorialAction.SetLimitedBlocks(nodeList);
}
