/*
 * Raises TutorialDialogHide when its step starts, for the dialog panel to hear.
 */
using TamselFramework;

/// <summary>The fox leaves.</summary>
public sealed class HideDialogAction : TutorialSingleAction
{
    public override void StartAction() => MarloEventManager.Instance.Raise(new TutorialDialogHide());
}
