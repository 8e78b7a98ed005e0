/// <summary>Outlines cells.</summary>
public sealed class ShowNodeHighlightAction : TutorialSingleAction
{
    public List<int> nodeList { get; init; } = [];

    /// <summary>
    /// The outline outlasts this step: a later HideNodeHighlightAction, or leaving the lesson,
    /// clears it.
    /// </summary>
    public override void StartAction() => TutorialAction.ShowNodeHighLight(nodeList);
}
