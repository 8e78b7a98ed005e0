using TamselFramework;

/// <summary>Takes the paw from its cell.</summary>
public sealed class HideClickNodeAction : TutorialSingleAction
{
    public override void StartAction() => MarloEventManager.Instance.Raise(new TutorialFingerHide());
}
