/// <summary>Takes the outline away.</summary>
public sealed class HideNodeHighlightAction : TutorialSingleAction
{
    public override void StartAction() => TutorialAction.HideNodeHighLight();
}
