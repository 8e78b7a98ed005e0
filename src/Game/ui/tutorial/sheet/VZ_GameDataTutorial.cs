/// <summary>What the fox says at one step of a lesson.</summary>
public sealed class VZ_GameDataTutorial : VZ_GDEDataWrapper<GDETutorialData>
{
    public override int Id => mGDEData.id;
    public int Chapter => mGDEData.chapter;
    public int Step => mGDEData.step;
    public TutorialStepToggle StepToggle { get; private set; } = null!;
    public TutorialStep StepData { get; private set; } = null!;

    public override void SetData(GDETutorialData data)
    {
        base.SetData(data);
        StepToggle = new(data.id, data.level);
        StepData = new(data.id, data.text);
    }

    /// <param name="Level">The level that the step belongs to.</param>
    public sealed record TutorialStepToggle(int Id, int Level);

    /// <param name="Text">A text id.</param>
    public sealed record TutorialStep(int Id, string Text)
    {
        public string GetText() => Text;
    }
}
