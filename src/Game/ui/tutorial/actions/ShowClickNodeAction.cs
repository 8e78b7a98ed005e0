/// <summary>The paw points at a cell.</summary>
public sealed class ShowClickNodeAction : TutorialSingleAction
{
    public int index { get; init; }

    public override void StartAction()
    {
        // For a number that is no cell the lookup logs an error and gives null, and no panel is
        // loaded.
        if (TutorialAction.GetBlockPosition(index) is { } place)
            VZ_UIManager.Instance.LoadTutorialPanel<VZ_TutorialFinger>(VZ_TutorialFinger.Panel)?.PointAtCell(place);
    }
}
