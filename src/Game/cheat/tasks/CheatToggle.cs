/// <summary>
/// Binds a switch to a title, a state read at each refresh and a callback.
/// </summary>
public sealed class CheatToggle(string title, Func<bool> value, Action<bool> changed) : CheatObject(EType.Toggle)
{
    protected override void InitControl(SceneObject control)
    {
        control.Find("_bg/_title")!.Text.Value = title;
        // IsOn is assigned before Changed, so the first bind does not run the callback.
        var toggle = control.GetInChildren<Toggle>(inactiveToo: true)!;
        (toggle.IsOn, toggle.Changed) = (value(), changed);
    }
}
