using TamselFramework;

namespace Tests.Dialogs;

/// <summary>The empty stage with the world outside, on which tests open dialogs.</summary>
internal sealed class DialogRig : HeadlessGame
{
    public DialogRig(int level = 12, int stock = 0) : base(new() { Scene = "dialogs", Start = new() { Level = level, Stock = stock } })
    {
        Pass(1);
        MarloEventManager.Instance.AddListener<ShowMessageEvent>(e => Messages.Add(e.message));
    }

    public static VZ_UIManager Panels => VZ_UIManager.Instance;

    public static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    public List<string> Messages { get; } = [];

    public static int Count(int item) => VZ_UserItemManager.Instance.GetCount(item);

    public static void Hold(int item, int count)
    {
        VZ_UserItemManager.Instance.TryRemoveItem(item, Count(item));
        if (count > 0)
            VZ_UserItemManager.Instance.AddItem(item, count);
    }

    /// <summary>All events of that class from now on.</summary>
    public static List<T> Hear<T>() where T : MarloGameEvent
    {
        List<T> heard = [];
        MarloEventManager.Instance.AddListener<T>(heard.Add);
        return heard;
    }
}
