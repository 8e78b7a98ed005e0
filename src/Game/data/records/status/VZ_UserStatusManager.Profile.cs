/*
 * Reads and writes the fields of UserSave that are not status slots: ids, names, the picture,
 * themes, purchases, gifts and rewards. Text setters share SetText, which stores null as an empty
 * text, saves, and on request calls TryToSetUpdateTicks. The other setters differ in whether they
 * save and whether they stamp, so check both before changing one. Getters of collections return
 * the stored object, and edits made through it reach the disk only with a later save. The sale
 * checks at the end work on slots with tick times.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>The player's profile and the other fields that are no slots.</summary>
public sealed partial class VZ_UserStatusManager
{
    private const int AllDoubleCoinOffers = 6;
    private const int LastHotPack = 3;
    private const int WeekEndSalePauseDays = 5;

    public string GetCurrentUserId() => UserSave.mUid;
    /// <summary>
    /// The user id, the Facebook id and the name pass stamps, so changing one also calls
    /// TryToSetUpdateTicks. The other texts are saved without it.
    /// </summary>
    public void SetCurrentUserId(string? id) => SetText(ref UserSave.mUid, id, stamps: true);
    public bool UidExsits() => GetCurrentUserId() != "";

    public string GetDeviceID() => UserSave.mDid;

    /// <summary>Changes memory only.</summary>
    public void SetDeviceID(string? value)
    {
        UserSave.mDid = value ?? "";
        TryToSetUpdateTicks();
    }

    public string GetCurrentUserFBId() => UserSave.mFBid;
    public void SetCurrentUserFBId(string? id) => SetText(ref UserSave.mFBid, id, stamps: true);
    /// <summary>
    /// Also false while no record is loaded, as is OneSignalIdExists. UidExsits needs a loaded
    /// record.
    /// </summary>
    public bool FBIdExsits() => UserSave is { mFBid: not "" };

    public void SetSignalId(string? id) => SetText(ref UserSave.mOneSignalId, id);
    public bool OneSignalIdExists() => UserSave is { mOneSignalId: not "" };

    public string GetAdvertiserId() => UserSave.mAdId;
    public void SetAdvertiserId(string? id) => SetText(ref UserSave.mAdId, id);

    /// <summary>Made on first use.</summary>
    public string GetDataId()
    {
        // The first read creates and saves an id, so this getter can write. Later reads return the
        // same id until ResetDataId replaces it.
        if (UserSave.mDataId == "")
            ResetDataId();
        return UserSave.mDataId;
    }

    public void ResetDataId() => SetText(ref UserSave.mDataId, Guid.NewGuid().ToString());

    public string GetTeamId() => UserSave.mTeamId;
    public void SetTeamId(string? id) => SetText(ref UserSave.mTeamId, id);
    public bool HaveTeamId() => GetTeamId() != "";

    public string GetTeamName() => UserSave.mTeamName;
    public void SetTeamName(string? newName) => SetText(ref UserSave.mTeamName, newName);

    public string GetIconUrl() => UserSave.mIconUrl;
    public void SetIconUrl(string? url) => SetText(ref UserSave.mIconUrl, url);

    public string GetName() => UserSave.mName;
    public void SetName(string? n) => SetText(ref UserSave.mName, n, stamps: true);

    /// <summary>Chooses the player's group in the value table.</summary>
    public string GetInstallsSources() => UserSave.mInstallsSources;
    public void SetInstallsSources(string? value) => SetText(ref UserSave.mInstallsSources, value);

    public string GetCampaign() => UserSave.mCampaign;
    public void SetCampaign(string? campaign) => SetText(ref UserSave.mCampaign, campaign);

    public string GetFacebookEmail() => UserSave.mFacebookEmail;
    public void SetFacebookEmail(string? n) => SetText(ref UserSave.mFacebookEmail, n);

    public string GetFeedbackEmail() => UserSave.mFeedbackEmail;
    public void SetFeedbackEmail(string? n) => SetText(ref UserSave.mFeedbackEmail, n);

    public HashSet<string> GetFacebookLike() => UserSave.mFacebookLike;

    public string GetVersion() => UserSave.mVersion;
    public void SetVersion(string? v) => SetText(ref UserSave.mVersion, v);

    public string GetSaleVersion() => UserSave.mSaleVersion;
    public void SetSaleVersion(string? v) => SetText(ref UserSave.mSaleVersion, v);

    public long GetActiveTime() => UserSave.mActiveTime;

    /// <summary>Changes memory only.</summary>
    public void SetActiveTime(long time)
    {
        UserSave.mActiveTime = time;
        TryToSetUpdateTicks();
    }

    public DateTime GetLastWatchRewardAdTime() => UserSave.mLastWatchRewardAdTime;

    public void SetLastWatchRewardAdTime(DateTime time)
    {
        // Saved at once, but without the update stamp that SetActiveTime gives.
        UserSave.mLastWatchRewardAdTime = time;
        SaveData();
    }

    public double GetTotalPayAmount() => UserSave.mTotalPayAmount;

    /// <summary>Changes memory only.</summary>
    public void SetTotalPayAmount(double price) => UserSave.mTotalPayAmount = price;

    public List<byte> GetIcon() => UserSave.mIcon;

    public void SetIcon(List<byte> icon)
    {
        UserSave.mIcon = icon;
        SaveData();
        TryToSetUpdateTicks();
    }

    /// <summary>The picture's bytes as a list of numbers, "" for no picture.</summary>
    public string GetIconData() => UserSave.mIcon.Count == 0 ? "" : $"[{string.Join(',', UserSave.mIcon)}]";

    /// <summary>A text that is no such list stores an empty picture; no text changes nothing.</summary>
    public void SetIconData(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return;
        try
        {
            // Text that parses but is no array, such as {}, gives an empty picture here; text that
            // doesn't parse gets there through the catch. Either way SetIcon saves and stamps.
            SetIcon(JsonNode.Parse(text) is JsonArray bytes ? bytes.ToIntegers().ConvertAll(static number => (byte)number) : []);
        }
        catch (Exception exception) when (exception is JsonException or FormatException or OverflowException)
        {
            SetIcon([]);
        }
    }

    /// <summary>
    /// The fallback covers a record that isn't loaded yet, so a theme can be asked for early.
    /// </summary>
    public string GetCurrentThemeType() => UserSave?.mTheme ?? "Classic";
    public void SetCurrentThemeType(string? value) => SetText(ref UserSave.mTheme, value);

    public bool HaveObtainedTheme(string themeName) => UserSave.mObtainedThemes.Contains(themeName);

    public void ObtainTheme(string themeName)
    {
        if (!HaveObtainedTheme(themeName))
            UserSave.mObtainedThemes.Add(themeName);
        // Saves even when the theme was already there.
        SaveData();
    }

    public bool HaveObtainedThemeIndex(int themeNameIndex) => UserSave.mObtainedThemeIndex.Contains(themeNameIndex);

    public void RemoveThemeIndex(int index)
    {
        // Touches only the list of indexes. Themes obtained by name are a separate collection and
        // stay.
        UserSave.mObtainedThemeIndex.Remove(index);
        SaveData();
    }

    public List<int> GetAllDoubleCoin() => UserSave.mDoubleCoin;

    public void SetAllDoubleCoin(JsonArray list)
    {
        // Replaces the whole list with the given one; nothing is merged with the purchases held
        // before.
        UserSave.mDoubleCoin = ToInts(list);
        SaveData();
    }

    /// <summary>Changes memory only.</summary>
    public void ResetAllDoubleCoin() => UserSave.mDoubleCoin.Clear();

    /// <summary>
    /// Id 0 never counts as purchased, even if the list contains it.
    /// </summary>
    public bool HavePurchasedDoubleCoin(int id) => id != 0 && UserSave.mDoubleCoin.Contains(id);

    public void PurchasedDoubleCoin(int id)
    {
        // Keeps each id once, which HaveAllDoubleCoin relies on.
        if (UserSave.mDoubleCoin.Contains(id))
            return;
        UserSave.mDoubleCoin.Add(id);
        SaveData();
    }

    /// <summary>
    /// Compares the number of entries, not the ids: six different purchases make it true.
    /// </summary>
    public bool HaveAllDoubleCoin() => UserSave.mDoubleCoin.Count >= AllDoubleCoinOffers;

    public List<int> GetNewPlayerGift() => UserSave.mNewPlayerGift;

    public void AddNewPlayerGift(int giftId)
    {
        // Duplicates are kept: adding the same gift twice leaves two entries.
        UserSave.mNewPlayerGift.Add(giftId);
        SaveData();
    }

    public List<RewardList> GetRewardList() => UserSave.mRewardList;

    public void AddRewardList(RewardList list)
    {
        UserSave.mRewardList.Add(list);
        SaveData();
    }

    /// <summary>For the item manager alone: everybody else asks it.</summary>
    public Dictionary<int, int> GetUserItems() => UserSave.mUserItems;

    /// <inheritdoc cref="GetUserItems"/>
    public void CopyUserItems(Dictionary<int, int> items)
    {
        // The record takes over the given dictionary itself, not a copy. Later changes by the
        // caller show up in the record, but only a further save writes them out.
        UserSave.mUserItems = items;
        SaveData();
    }

    public bool IsInHotPackTime()
    {
        var end = GetHotPackTick();
        // Three cases end here: 0, not started, and a time still to come both count as on offer,
        // while a negative time means used up or missed. With an end of 0 the result is true, with
        // -1 it is false.
        if (end <= 0 || end >= Now.Ticks)
            return end >= 0;
        // The end has passed, so asking closes the offer. It stays at -1 until the daily reset,
        // UpdateStatusHistory, puts it back to 0.
        SetHotPackTick(-1);
        return false;
    }

    /// <summary>
    /// Past the last pack the same one is offered again: 2 stays 2, while 4 or 5 becomes 3.
    /// </summary>
    public int FindNextValidPack() => Math.Min(GetNextHotPack(), LastHotPack);

    /// <summary>
    /// Counts full 24-hour periods, not calendar days; exactly five are enough. A slot still at 0
    /// lies far enough back to pass.
    /// </summary>
    public bool CanPurchaseWeekEndSale() => Now.Ticks - GetLastWeekEndSaleTick() >= WeekEndSalePauseDays * TimeSpan.TicksPerDay;

    private void SetText(ref string field, string? text, bool stamps = false)
    {
        // The field is passed by reference, so it changes in the record before SaveData runs.
        // Storing no null lets the checks for existing ids compare with an empty text only.
        field = text ?? "";
        SaveData();
        // The stamp comes after the save, in the same order as in SetIcon.
        if (stamps)
            TryToSetUpdateTicks();
    }
}
