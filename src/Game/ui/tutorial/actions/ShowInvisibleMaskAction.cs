/// <summary>Takes the pointer from the player.</summary>
public sealed class ShowInvisibleMaskAction : TutorialSingleAction
{
    public override void StartAction() => VZ_UIManager.Instance.LoadTutorialPanel(VZ_TutorialInvisibleMask.Panel)?.Active = true;
}
