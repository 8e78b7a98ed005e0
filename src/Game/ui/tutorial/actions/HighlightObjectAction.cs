/// <summary>Dims all but the boosts or a power.</summary>
public sealed class HighlightObjectAction : TutorialSingleAction
{
    public int index { get; init; }

    public override void StartAction() => TutorialAction.HighLightObject(index);
}
