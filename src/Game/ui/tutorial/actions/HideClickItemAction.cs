using TamselFramework;

/// <summary>Takes the paw from its button.</summary>
public sealed class HideClickItemAction : TutorialSingleAction
{
    public override void StartAction() => MarloEventManager.Instance.Raise(new TutorialFingerHide());
}
