/// <summary>
/// Fills a drop-down from a list read at each bind, and reports the chosen index.
/// </summary>
public sealed class CheatDropDown(Func<IEnumerable<object>> list, Func<object?> current, Action<int> changed) : CheatObject(EType.DropDown)
{
    public int Index { get; private set; }

    protected override void InitControl(SceneObject control)
    {
        var dropDown = control.Get<DropDown>()!;
        dropDown.SetOptions(list().Select(static entry => $"{entry}"));
        // An unlisted value gives -1, which becomes 0; of equal texts the last one is chosen.
        dropDown.Index = Index = Math.Max(0, dropDown.Options.LastIndexOf($"{current()}"));
        dropDown.Changed = index => changed(Index = index);
    }
}
