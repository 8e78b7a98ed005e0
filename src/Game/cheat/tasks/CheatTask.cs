/// <summary>A row of controls. Each <c>Append</c> returns the task, so that calls can be chained.</summary>
public sealed class CheatTask(string title)
{
    public string Title { get; } = title;

    public CheatWindow? ParentWindow { get; set; }

    public List<CheatObject> CheatObjList { get; } = [];

    /// <summary>
    /// The order of these calls is the order in which FillControls lays the controls out. Setting
    /// Task here lets a button hand its own task to its callback.
    /// </summary>
    public CheatTask AddCheatObject(CheatObject obj)
    {
        CheatObjList.Add(obj);
        obj.Task = this;
        return this;
    }

    /// <summary>
    /// Reads the values again into controls already bound; an object whose control is missing or
    /// gone skips itself.
    /// </summary>
    public void RefreshControl() => CheatObjList.ForEach(static obj => obj.RefreshControl());

    public CheatTask AppendLabel(Func<object?> value) => AddCheatObject(new CheatLabel(value));

    public CheatTask AppendInput(Func<object?> value) => AddCheatObject(new CheatInput(value));

    public CheatTask AppendButton(string title, Action<CheatTask> click) => AddCheatObject(new CheatButton(title, click));

    /// <summary>
    /// The callback gets the index in the list, not the entry.
    /// </summary>
    public CheatTask AppendDropDown(Func<IEnumerable<object>> list, Func<object?> current, Action<int> changed) =>
        AddCheatObject(new CheatDropDown(list, current, changed));

    public CheatTask AppendToggle(string title, Func<bool> value, Action<bool> changed) => AddCheatObject(new CheatToggle(title, value, changed));

    /// <summary>
    /// Whole-number limits choose this overload, whose slider stops at whole numbers: 0 and 10 do,
    /// 0f and 10f do not.
    /// </summary>
    public CheatTask AppendSlider(int min, int max, Func<float> value) => AddCheatObject(new CheatSlider(min, max, value));

    public CheatTask AppendSlider(float min, float max, Func<float> value) => AddCheatObject(new CheatSlider(min, max, value));
}
