using TamselFramework;

public static class Message
{
    /// <summary>Asks the scene to show a text of the table.</summary>
    public static void Show(TextId text) => MarloEventManager.Instance.Raise(new ShowMessageEvent(text.Translate()));
}
