/// <summary>A button that asks once before it acts, and forgets the question when it goes out of sight.</summary>
public sealed class SecondTap(string caption, string question, Action act) : Component
{
    private bool hasAsked;

    private Text Caption => Object.Child(0).Text;

    public static SceneObject Template(string caption, string question, Action act)
    {
        var guard = new SecondTap(caption, question, act);
        return CheatPage.Button(caption, guard.OnTap, "dev-button-danger").With(guard);
    }

    protected override void HandleDisabled() => (hasAsked, Caption.Value) = (false, caption);

    private void OnTap()
    {
        if (hasAsked)
            act();
        (hasAsked, Caption.Value) = (true, question);
    }
}
