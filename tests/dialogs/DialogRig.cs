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

    public List<string> Messages { get; } = [];
}
