/// <summary>Tasks by category and title, in the order in which they were added.</summary>
public sealed class CheatWindow(string name)
{
    private const string NoCategory = "None";

    private readonly OrderedDictionary<string, OrderedDictionary<string, CheatTask>> taskDict = [];

    public string Name { get; } = name;

    /// <param name="title">"Category/Title", or a title alone. The same one again gives the same task.</param>
    public CheatTask AddTask(string title)
    {
        var (category, name) = title.Split('/') is [var first, var second, ..] ? (first, second) : (NoCategory, title);
        var tasks = taskDict.GetValueOrDefault(category) ?? (taskDict[category] = []);
        var task = tasks.GetValueOrDefault(name) ?? (tasks[name] = new CheatTask(name));
        task.ParentWindow = this;
        return task;
    }

    public void ClearTask() => taskDict.Clear();

    public IReadOnlyList<string> GetCategory() => taskDict.Keys.ToList();

    public IReadOnlyDictionary<string, CheatTask>? GetCategoryContent(string category) => taskDict.GetValueOrDefault(category);

    public void RefreshControl(string category)
    {
        foreach (var task in GetCategoryContent(category)?.Values ?? [])
            task.RefreshControl();
    }

    public void Close() => QZ_CheatManager.Instance.CloseWindow(Name);
}
