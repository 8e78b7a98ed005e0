namespace Engine;

/// <summary>Calls its handlers on a click, in the order added.</summary>
public sealed class Button : Control, IPointerClick
{
    private readonly List<Action> handlers = [];

    /// <summary>Adds a handler; in a template <c>new Button { Click = view.Close }</c>.</summary>
    public Action Click
    {
        init => handlers.Add(value);
    }

    public void AddClick(Action handler) => handlers.Add(handler);
    public void RemoveClick(Action handler) => handlers.Remove(handler);
    public void RemoveAllClicks() => handlers.Clear();

    /// <summary>A click made from code.</summary>
    public void Press()
    {
        if (!CanUse)
            return;
        foreach (var handler in handlers.ToArray())
            Host.Current.Guard(this, handler);
    }

    void IPointerClick.HandlePointerClick(PointerEvent e) => Press();
}
