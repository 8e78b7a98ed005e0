/// <summary>Dims the whole screen.</summary>
public sealed class ShowVisibleMaskAction : TutorialSingleAction
{
    /// <summary>
    /// When the load gives no panel, the assignment is skipped and nothing is dimmed.
    /// </summary>
    public override void StartAction() => VZ_UIManager.Instance.LoadTutorialPanel(VZ_UITutorialVisibleMask.Panel)?.Active = true;
}
