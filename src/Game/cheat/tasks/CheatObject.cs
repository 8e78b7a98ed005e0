/// <summary>One control of a task. It binds itself to an object that a panel has made from the template of its kind.</summary>
public abstract class CheatObject(CheatObject.EType type)
{
    private SceneObject? control;

    public enum EType { None, Label, Button, Input, Slider, DropDown, Toggle }

    public EType Type { get; } = type;

    public CheatTask Task { get; set; } = null!;

    public void SetControl(SceneObject? bound)
    {
        control = bound;
        RefreshControl();
    }

    public void RefreshControl()
    {
        if (control.IsAlive())
            InitControl(control);
    }

    protected abstract void InitControl(SceneObject control);
}
