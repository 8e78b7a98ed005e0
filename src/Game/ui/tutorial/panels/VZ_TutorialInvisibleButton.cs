/// <summary>Covers the screen, and waits for one tap.</summary>
public sealed class VZ_TutorialInvisibleButton : TutorialPanel<TutorialInvisibleButtonHide>
{
    public const string Panel = "XQ_TutorialInvisibleButton";

    public required Button button { get; init; }

    public static SceneObject Template()
    {
        var root = Kit.Backdrop();
        root.Components.Add(new VZ_TutorialInvisibleButton { button = root.Add(new Button { Click = VZ_ButtonSound.PlayClick }) });
        return root;
    }

    public void SetUp(Action action) => button.AddClick(() =>
    {
        // The panel goes first: it is already switched off and destroyed when the action runs,
        // which reports the step done and so may lead to the next one.
        Remove();
        action();
    });
}
