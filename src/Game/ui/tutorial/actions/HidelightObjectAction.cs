using TamselFramework;

/// <summary>Puts back what was lifted, and takes the dim mask away.</summary>
public sealed class HidelightObjectAction : TutorialSingleAction
{
    public override void StartAction() => MarloEventManager.Instance.Raise(new TutorialVisibleMaskHide());
}
