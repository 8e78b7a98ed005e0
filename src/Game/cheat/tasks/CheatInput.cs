public sealed class CheatInput(Func<object?> value) : CheatObject(EType.Input)
{
    /// <summary>Holds what has been typed.</summary>
    public TextField? InputControl { get; private set; }

    /// <summary>What the field was filled with; typing does not change it.</summary>
    public string Content { get; private set; } = "";

    protected override void InitControl(SceneObject control)
    {
        InputControl = control.Get<TextField>()!;
        InputControl.Value = Content = $"{value()}";
        InputControl.Changed = null;
    }
}
