/// <summary>
/// Binds a button to a title and a callback that receives the owning task.
/// </summary>
public sealed class CheatButton(string title, Action<CheatTask> click) : CheatObject(EType.Button)
{
    protected override void InitControl(SceneObject control)
    {
        control.Find("_title")!.Text.Value = title;
        var button = control.Get<Button>()!;
        // Each refresh binds again, and would otherwise add one more click.
        button.RemoveAllClicks();
        button.AddClick(() => click(Task));
    }
}
