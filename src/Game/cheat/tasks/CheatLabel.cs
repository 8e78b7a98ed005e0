/// <summary>
/// Shows a value as text, read again at each refresh; null shows as empty.
/// </summary>
public sealed class CheatLabel(Func<object?> value) : CheatObject(EType.Label)
{
    protected override void InitControl(SceneObject control) => control.Find("_title")!.Text.Value = $"{value()}";
}
