/// <summary>The paw points at the boosts or at a power.</summary>
public sealed class ShowClickItemAction : TutorialSingleAction
{
    public int index { get; init; }

    public override void StartAction()
    {
        if (TutorialAction.FindTarget(index) is { } target)
            VZ_UIManager.Instance.LoadTutorialPanel<VZ_TutorialFinger>(VZ_TutorialFinger.Panel)?.PointAtButton(target.WorldPosition);
    }
}
