/*
 * Maintains the six message lists of the social record through one pair of operations:
 * SetMessageDatas updates or adds an entry, RemoveMessageDatas takes one out, and both look it up
 * with Find. The named wrappers only choose the list and the value, which is the level number for
 * unlocks and 0 otherwise. SetSocialInfos sends a server reply through the same wrappers. Nothing
 * here calls Save, so the caller does that once its changes are complete.
 */
using System.Text.Json.Nodes;
using static MessageData.MState;

/// <summary>The messages between friends: asked for by the player ("Add") or by a friend ("Request").</summary>
public sealed partial class VZ_UserSocial
{
    /// <summary>Changes the state of the message, or adds it.</summary>
    public void SetMessageDatas(List<MessageData> list, string id, int value, MessageData.MState state)
    {
        // Friend and value together identify an entry: setting ("a", 5) twice changes the state of
        // one entry, while ("a", 6) adds a second.
        if (Find(list, id, value) is { } message)
            message.State = (byte)state;
        else
            list.Add(new MessageData(id, value, state));
    }

    /// <summary>
    /// Takes out the first entry with this friend and value; without a match the list stays as it
    /// is.
    /// </summary>
    public void RemoveMessageDatas(List<MessageData> list, string id, int value)
    {
        if (Find(list, id, value) is { } message)
            list.Remove(message);
    }

    public void SetAddFriends(string id, MessageData.MState state) => SetMessageDatas(AddFriends, id, 0, state);
    public void RemoveAddFriend(string id) => RemoveMessageDatas(AddFriends, id, 0);
    public void SetRequestFriends(string id, MessageData.MState state) => SetMessageDatas(RequestFriends, id, 0, state);
    public void RemoveRequestFriend(string id) => RemoveMessageDatas(RequestFriends, id, 0);
    public void SetAddStaminas(string id, MessageData.MState state) => SetMessageDatas(AddStaminas, id, 0, state);
    public void RemoveAddStaminas(string id) => RemoveMessageDatas(AddStaminas, id, 0);
    public void SetRequestStaminas(string id, MessageData.MState state) => SetMessageDatas(RequestStaminas, id, 0, state);
    public void RemoveRequestStaminas(string id) => RemoveMessageDatas(RequestStaminas, id, 0);
    /// <summary>
    /// Messages hold their value as an int, so the level is narrowed here, and in the same way when
    /// removing; otherwise the entry would not be found again.
    /// </summary>
    public void SetAddUnloakLevels(string id, long levelId, MessageData.MState state) => SetMessageDatas(AddUnloakLevels, id, (int)levelId, state);
    public void RemoveAddUnloakLevel(string id, long levelId) => RemoveMessageDatas(AddUnloakLevels, id, (int)levelId);
    public void SetRequestUnloakLevels(string id, long levelId, MessageData.MState state) => SetMessageDatas(RequestUnloakLevels, id, (int)levelId, state);
    public void RemoveRequestUnloakLevel(string id, long levelId) => RemoveMessageDatas(RequestUnloakLevels, id, (int)levelId);

    /// <summary>Merges a server reply. An entry that can't be read stops here; what was merged before it stays.</summary>
    /// <param name="UnlockLevels">Each an object with "UDID" and "LevelId" as JSON text, like those of <paramref name="UnlockLevelResults"/>.</param>
    public void SetSocialInfos(
        IEnumerable<string> requestFriendUDIDs, IEnumerable<string> requestFriendResultUDIDs,
        IEnumerable<string> requestStaminaUDIDs, IEnumerable<string> requestStaminaResultUDIDs,
        IEnumerable<string> UnlockLevels, IEnumerable<string> UnlockLevelResults, IEnumerable<string> IgnoreStaminaUDIDs)
    {
        // What friends ask for goes into the Request lists. Answers to the player's own friend and
        // stamina requests go into the Add lists as Confirm, replacing the state of an entry
        // already there.
        foreach (var id in requestFriendUDIDs)
            SetRequestFriends(id, Request);
        foreach (var id in requestFriendResultUDIDs)
            SetAddFriends(id, Confirm);
        foreach (var id in requestStaminaUDIDs)
            SetRequestStaminas(id, Request);
        foreach (var id in requestStaminaResultUDIDs)
            SetAddStaminas(id, Confirm);
        // Select parses each entry only when the loop reaches it, so a bad third entry throws
        // after the first two have been stored.
        foreach (var (id, level) in UnlockLevels.Select(ParseUnlock))
            SetRequestUnloakLevels(id, level, Request);
        foreach (var (id, level) in UnlockLevelResults.Select(ParseUnlock))
            SetAddUnloakLevels(id, level, Request);
        // Comes after the stamina results, so an id found in both ends up without an entry in
        // AddStaminas.
        foreach (var id in IgnoreStaminaUDIDs)
            RemoveAddStaminas(id);
    }

    // How often lives are asked for and given is not limited.
    public bool CouldReturnStamina(string udid) => true;
    public bool CouldAddRequestStaminaTime(int num) => true;
    public bool CouldAddObtainStaminaTime(int num) => true;
    public int GetRequestStaminaTimes() => 0;
    public int GetObtainStaminaTimes() => 0;
    public void SetReturnStamina(string udid) { }
    public void AddRequestStaminaTimes(int num) { }
    public void AddObtainStaminaTimes(int num) { }

    /// <summary>
    /// Compares both parts of the key; a null answer is what makes SetMessageDatas add an entry.
    /// </summary>
    private static MessageData? Find(List<MessageData> list, string id, int value) =>
        list.Find(message => message.FriendUDID == id && message.Value == value);

    /// <summary>
    /// Turns {"UDID":"a","LevelId":12} into ("a", 12). A missing key or a null level throws, but a
    /// UDID that is present without being text becomes "".
    /// </summary>
    private static (string Id, long Level) ParseUnlock(string text)
    {
        // JSON that is an array, a plain value or null ends in the FormatException; malformed text
        // already throws inside Parse.
        var entry = JsonNode.Parse(text) as JsonObject ?? throw new FormatException($"{text} is no object.");
        if (!entry.TryGetPropertyValue("UDID", out var id) || !entry.TryGetPropertyValue("LevelId", out var level) || level is null)
            throw new FormatException($"{text} lacks its player or its level.");
        // The level must be a whole JSON number, since GetValue throws for text such as "12" and
        // for fractions.
        return (id is JsonValue udid && udid.TryGetValue(out string? name) ? name : "", level.GetValue<long>());
    }
}
