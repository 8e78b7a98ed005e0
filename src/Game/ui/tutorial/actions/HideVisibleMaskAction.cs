using TamselFramework;

/// <summary>Takes the dim mask away.</summary>
public sealed class HideVisibleMaskAction : TutorialSingleAction
{
    public override void StartAction() => MarloEventManager.Instance.Raise(new TutorialVisibleMaskHide());
}
