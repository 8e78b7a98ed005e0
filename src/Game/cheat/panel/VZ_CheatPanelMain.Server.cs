/*
 * Composes server commands, shows who is stored and what the server last answered, and offers the
 * social network's actions. The fields and the dropdown write into requestData as they change, and
 * OnSendRequest hands all of it to the sender. OnSetUDID reads the player's field directly
 * instead. ServerPage creates the two labels that HandleFrame keeps up to date, so the page has to
 * be built before the first frame.
 */
using TamselFramework;

/// <summary>The page for server commands and the social network.</summary>
public sealed partial class VZ_CheatPanelMain
{
    /// <summary>
    /// Its start values also fill the fields when ServerPage builds them, so what is shown and what
    /// would be sent agree from the start. It is a field because the handlers set single members in
    /// place.
    /// </summary>
    private RequestStruct requestData = new("1000019", "1000018", 1, 0, 0);
    private Text storedUser = null!, lastReply = null!;

    /// <summary>That of the player, then that of the friend.</summary>
    public List<TextField> UDIDInputs { get; private set; } = [];
    public DropDown cmdTypeDropdown { get; private set; } = null!;

    public void InputUDID(string text) => requestData.UDID = text;

    public void InputFriendUDID(string text) => requestData.friendUDID = text;

    /// <summary>
    /// Text that is no number keeps the last good level, so the request may hold a value other than
    /// the one on show. InputScore does the same.
    /// </summary>
    public void InputLevelId(string text) => requestData.levelId = Number(text) ?? requestData.levelId;

    public void InputScore(string text) => requestData.score = Number(text) ?? requestData.score;

    /// <summary>
    /// The index can stand for the command itself because ServerPage lists the options by value,
    /// from 0 up.
    /// </summary>
    public void DropDownChangeType(int index) => requestData.cmdType = index;

    /// <summary>
    /// Index 0 is the player's field, so the order in which ServerPage fills the list matters.
    /// </summary>
    public void OnSetUDID() => sender.SetUDID(UDIDInputs[0].Value);

    public void OnSendRequest() => sender.SendRequest(requestData);

    public void Logout() => VZ_FacebookUtility.LogOut();

    public void TestShare() => VZ_NetworkHost.Instance.TryToPostFeed();

    public void TestShareInformation() => VZ_NetworkHost.Instance.PostFeed();

    public void ResetDataId() => Status.ResetDataId();

    protected override void HandleFrame()
    {
        // Spares the building of both texts in frames where the page is out of sight.
        if (!storedUser.IsActiveAndEnabled)
            return;
        storedUser.Value = $"Stored: id \"{Status.GetCurrentUserId()}\", name \"{Status.GetName()}\"";
        // The pattern takes the reply apart and does not match null, which is how "No reply yet"
        // is chosen.
        lastReply.Value = NetworkManager.Instance.LastReply is var (id, code) ? $"Last reply: {id}, code {(int)code} ({code})" : "No reply yet";
    }

    private CheatPage ServerPage()
    {
        SceneObject user = CheatPage.Label(""), reply = CheatPage.Label("");
        (storedUser, lastReply) = (user.Text, reply.Text);
        UDIDInputs =
        [
            CheatPage.Field("UDID", "user id", requestData.UDID, InputUDID),
            CheatPage.Field("friendUDID", "friend id", requestData.friendUDID, InputFriendUDID),
        ];
        // Count serves as the end of the list, so the CmdType values have to run from 0 without
        // gaps and Count has to stay last.
        var kinds = Enumerable.Range(0, (int)CmdType.Count).Select(static kind => $"{kind}  {(CmdType)kind}");
        return new CheatPage("Server")
            .Heading("Command")
            .Row((cmdTypeDropdown = CheatPage.DropDown(nameof(cmdTypeDropdown), kinds, DropDownChangeType)).Object, CheatPage.Button("Send", OnSendRequest))
            .Row(CheatPage.Label("User id"), UDIDInputs[0].Object, CheatPage.Button("Store this id", OnSetUDID))
            .Row(CheatPage.Label("Friend id"), UDIDInputs[1].Object, CheatPage.Label(""))
            .Row(CheatPage.Label("Level, score"),
                CheatPage.Field("levelId", "level", $"{requestData.levelId}", InputLevelId).Object,
                CheatPage.Field("score", "score", $"{requestData.score}", InputScore).Object)
            .Row(user)
            .Row(reply)
            .Heading("Social network and cloud save")
            .Buttons(("Share, asking first", TestShare), ("Share at once", TestShareInformation))
            .Buttons(("Log out", Logout), ("New data id", ResetDataId));
    }

    /// <param name="cmdType">A <see cref="CmdType"/>.</param>
    public record struct RequestStruct(string UDID, string friendUDID, int levelId, int score, int cmdType);
}
