using TamselFramework;

/// <summary>A message to the makers, with an address to answer to.</summary>
public sealed partial class VZ_UIFeedback : StorePopup
{
    public const string Panel = "XQ_FeedbackView";

    private const int ShortestMessage = 20;

    public required TextField input { get; init; }
    public required TextField email { get; init; }

    /// <summary>The text that says what is wrong with the form; none when it can be sent.</summary>
    public static LanguageEnum? Complaint(string message, string address) =>
        message.Length < ShortestMessage ? LanguageEnum.UI_Message_EmailError1
        : address == "" ? LanguageEnum.UI_Message_EmailError2
        : !address.Contains('@') ? LanguageEnum.UI_Message_EmailError3
        : null;

    public void SendMessage()
    {
        if (Complaint(input.Value, email.Value) is { } complaint)
        {
            Message.Show(complaint);
            return;
        }
        Close();
        var status = VZ_UserStatusManager.Instance;
        status.SetFeedback(status.GetFeedback() + 1);
        status.SetFeedbackDaily(status.GetFeedbackDaily() + 1);
        MarloEventManager.Instance.Raise(new FeedbackCloseEvent());
        status.SetFeedbackEmail(email.Value);

        var network = VZ_NetworkHost.Instance;
        network.StartRoutine(network.crFeedback(input.Value));
    }

    public override void PostClose()
    {
        input.Value = email.Value = "";
        base.PostClose();
    }
}
