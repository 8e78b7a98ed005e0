/// <summary>The fox says the text of a step. A step without a text shows no box.</summary>
public sealed class TutorialDialogAction : TutorialSingleAction
{
    public int step { get; init; }

    /// <summary>The height of the box above the middle of the screen.</summary>
    public int offset { get; init; }

    public override void StartAction()
    {
        var texts = VZ_GameTutorialManager.Instance;
        if (texts.GetTutorial(tutorialID, step) == null)
            Host.Current.Log.Error($"[Tutorial] lesson {tutorialID} has no text for step {step}");
        else if (VZ_UIManager.Instance.LoadTutorialPanel<VZ_UITutorialBox>(VZ_UITutorialBox.Panel) is { } box)
        {
            box.SetUp(tutorialID, step);
            box.Object.Active = true;
            box.ShowBox(true, offset);
        }
        texts.StartNextStep();
    }
}
