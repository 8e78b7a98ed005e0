/*
 * Raises TutorialInvisibleMaskHide when its step starts, for the mask's panel to hear.
 */
using TamselFramework;

/// <summary>Gives the pointer back.</summary>
public sealed class HideInvisibleMaskAction : TutorialSingleAction
{
    public override void StartAction() => MarloEventManager.Instance.Raise(new TutorialInvisibleMaskHide());
}
