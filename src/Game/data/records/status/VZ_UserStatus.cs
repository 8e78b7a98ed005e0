/*
 * Stores the player's main record and brings it into a usable shape on loading. Read first has
 * ReadStatus check the numbered slots and ReadItems restore the items, then fills the lists and
 * single values by tag. StatusType gives the position of each slot in mStatus, so RefreshStatus
 * has to extend that list to StatusType.Count before a slot is indexed. Reset goes through the
 * small Reset methods, which can also be called singly.
 */
using System.Globalization;

/// <summary>The player's main record: numbered slots, lists, profile and items. Only <see cref="VZ_UserStatusManager"/> hands it out.</summary>
public sealed partial class VZ_UserStatus(int uid) : VZ_UserData(uid)
{
    public const string SaveName = "UserStatus";

    /// <summary>
    /// Holds nothing in a new instance; ResetStatus, or a load that finds stored slots, fills it up
    /// to StatusType.Count.
    /// </summary>
    internal List<long> mStatus = [];
    internal List<long> mTutors = []; // by chapter: -1 not started, 0 started, 1 finished
    internal List<int> mAchievement = [];
    internal List<int> mTriggeredCashItem = [];
    internal List<bool> mTeamReward = [];
    internal List<long> mThemeTrialTimer = [];
    internal List<int> mDoubleCoin = [];
    internal List<int> mNewPlayerGift = [];
    internal List<int> mComic = [];
    internal List<int> mUnlock = [];
    internal List<int> mNormalTurnableLowCount = [];
    internal List<int> mAdsTurnableLowCount = [];
    internal List<int> mMapRewardCollection = [];
    internal List<string> mObtainedThemes = [];
    internal List<int> mObtainedThemeIndex = [];
    internal HashSet<string> mFacebookLike = [];
    /// <summary>
    /// Amounts by item id. Empty until ResetUserItems or a load fills it.
    /// </summary>
    internal Dictionary<int, int> mUserItems = [];
    internal string mInstallsSources = "";
    internal string mCampaign = "";
    internal string mUid = "";
    internal string mDid = "";
    internal string mFBid = "";
    internal string mOneSignalId = "";
    internal string mAdId = "";
    internal string mDataId = "";
    internal string mTeamId = "";
    internal string mTeamName = "";
    internal string mIconUrl = ""; // lasts until the process ends
    internal List<byte> mIcon = [];
    internal string mName = "";
    internal string mFacebookEmail = "";
    internal string mFeedbackEmail = "";
    internal List<RewardList> mRewardList = [];
    internal long mActiveTime;
    internal DateTime mLastWatchRewardAdTime;
    internal string mVersion = "1.0";
    internal string mSaleVersion = "1.0";
    internal string mTheme = "Classic";
    internal double mTotalPayAmount;

    public override string GetFileName() => SaveName;

    public override void Write(VZ_SaveWriter writer)
    {
        // The tags belong to the format of existing saves, uneven spelling included. Read repeats
        // each one as text, so a tag changed on one side only makes the stored value count as
        // missing.
        writer.WriteList(TagWithId("PlayerStatus"), mStatus);
        writer.WriteList(TagWithId("TutorialChapter"), mTutors);
        writer.WriteList(TagWithId("SkinUnlocks"), mUnlock);
        writer.WriteList(TagWithId("PlayerAchievement"), mAchievement);
        writer.WriteList(TagWithId("PlayerTriggeredCash"), mTriggeredCashItem);
        writer.WriteList(TagWithId("teamReward_TB"), mTeamReward);
        writer.WriteList(TagWithId("ThemeTrial"), mThemeTrialTimer);
        writer.WriteList(TagWithId("PlayerComic"), mComic);
        writer.WriteList(TagWithId("MapRewardCollection"), mMapRewardCollection);
        writer.WriteList(TagWithId("ObtainedThemeName"), mObtainedThemes);
        writer.WriteList(TagWithId("ObtainedThemeIndex"), mObtainedThemeIndex);
        writer.Write(TagWithId("Uid"), mUid);
        writer.Write(TagWithId("Did"), mDid);
        writer.Write(TagWithId("FBID"), mFBid);
        writer.Write(TagWithId("AdID"), mAdId);
        writer.Write(TagWithId("DataID_TB"), mDataId);
        writer.Write(TagWithId("teamId_TB"), mTeamId);
        writer.Write(TagWithId("teamName_TB"), mTeamName);
        writer.Write(TagWithId("Name"), mName);
        writer.Write(TagWithId("FacebookEmail"), mFacebookEmail);
        writer.Write(TagWithId("FeedbackEmail"), mFeedbackEmail);
        writer.WriteList(TagWithId("Icon"), mIcon);
        writer.Write(TagWithId("ActiveTime_1"), mActiveTime);
        // The invariant culture here and in Read keeps the text readable when the device changes
        // its language. The format drops fractions: 10:15:30.7 comes back as 10:15:30.
        writer.Write(TagWithId("LastWatchRewardAdTime"), mLastWatchRewardAdTime.ToString(CultureInfo.InvariantCulture));
        writer.Write(TagWithId("Version"), mVersion);
        writer.Write(TagWithId("SaleVersion"), mSaleVersion);
        writer.Write(TagWithId("Theme"), mTheme);
        writer.WriteList(TagWithId("DoubleCoin"), mDoubleCoin);
        writer.WriteDictionary(TagWithId("UserItemName_Obfu"), mUserItems);
        writer.WriteHashSet(TagWithId("FaceBookLike"), mFacebookLike);
        writer.WriteList(TagWithId("RewardListName"), mRewardList);
        writer.Write(TagWithId("InstallsSources"), mInstallsSources);
        writer.Write(TagWithId("Campaign"), mCampaign);
        writer.Write(TagWithId("TotalPayAmount"), mTotalPayAmount);
        writer.WriteList(TagWithId("NewPlayerGift"), mNewPlayerGift);
        writer.Write(TagWithId("OneSignalIdName"), mOneSignalId);
        writer.WriteList(TagWithId("NormalTurnableLowCountName"), mNormalTurnableLowCount);
        writer.WriteList(TagWithId("AdsTurnableLowCountName"), mAdsTurnableLowCount);
    }

    public override void Read(VZ_SaveReader reader)
    {
        // These two have methods of their own because a missing or damaged value needs more than a
        // simple fallback.
        ReadStatus(reader);
        ReadItems(reader);

        // Down to mRewardList a missing tag gives an empty list, dropping what the instance held
        // before the load.
        mTutors = List<long>("TutorialChapter") ?? [];
        mUnlock = List<int>("SkinUnlocks") ?? [];
        mAchievement = List<int>("PlayerAchievement") ?? [];
        mTriggeredCashItem = List<int>("PlayerTriggeredCash") ?? [];
        mTeamReward = List<bool>("teamReward_TB") ?? [];
        mThemeTrialTimer = List<long>("ThemeTrial") ?? [];
        mComic = List<int>("PlayerComic") ?? [];
        mMapRewardCollection = List<int>("MapRewardCollection") ?? [];
        mObtainedThemes = List<string>("ObtainedThemeName") ?? [];
        mObtainedThemeIndex = List<int>("ObtainedThemeIndex") ?? [];
        // What a reward list held is not stored, and an empty one would open an empty popup.
        mRewardList = List<RewardList>("RewardListName")?.FindAll(static rewards => rewards.list.Count > 0) ?? [];

        // From here on a missing tag keeps what the instance already holds, which in a new one is
        // the field's initial value.
        mFacebookLike = reader.ReadHashSet<string>(TagWithId("FaceBookLike")) ?? mFacebookLike;
        mNewPlayerGift = List<int>("NewPlayerGift") ?? mNewPlayerGift;
        mDoubleCoin = List<int>("DoubleCoin") ?? mDoubleCoin;
        mNormalTurnableLowCount = List<int>("NormalTurnableLowCountName") ?? mNormalTurnableLowCount;
        mAdsTurnableLowCount = List<int>("AdsTurnableLowCountName") ?? mAdsTurnableLowCount;
        mIcon = List<byte>("Icon") ?? mIcon;

        // The field is passed as its own fallback, so a save without the tag leaves for instance
        // mTheme at "Classic" in a new instance.
        mUid = Value("Uid", mUid);
        mDid = Value("Did", mDid);
        mFBid = Value("FBID", mFBid);
        mAdId = Value("AdID", mAdId);
        mDataId = Value("DataID_TB", mDataId);
        mTeamId = Value("teamId_TB", mTeamId);
        mTeamName = Value("teamName_TB", mTeamName);
        mName = Value("Name", mName);
        mFacebookEmail = Value("FacebookEmail", mFacebookEmail);
        mFeedbackEmail = Value("FeedbackEmail", mFeedbackEmail);
        mActiveTime = Value("ActiveTime_1", mActiveTime);
        mVersion = Value("Version", mVersion);
        mSaleVersion = Value("SaleVersion", mSaleVersion);
        mTheme = Value("Theme", mTheme);
        mInstallsSources = Value("InstallsSources", mInstallsSources);
        mCampaign = Value("Campaign", mCampaign);
        mTotalPayAmount = Value("TotalPayAmount", mTotalPayAmount);
        mOneSignalId = Value("OneSignalIdName", mOneSignalId);
        // Unlike the values above, this one does not keep its present content: TryParse sets its
        // out argument on failure too, so text that is no date gives DateTime.MinValue.
        DateTime.TryParse(Value("LastWatchRewardAdTime", ""), CultureInfo.InvariantCulture, out mLastWatchRewardAdTime);

        // Returns null for a missing list, which the ?? operators above rely on to choose their
        // fallback.
        List<T>? List<T>(string tag) => reader.ReadList<T>(TagWithId(tag));
        T Value<T>(string tag, T missing) => reader.Read(TagWithId(tag), missing);
    }

    public override void Reset()
    {
        // Install source, campaign, OneSignalId, icon address, double coins, Facebook likes and
        // the two turntable counts are not touched by the steps below.
        base.Reset();
        ResetStatus();
        ResetTutors();
        ResetUnlocks();
        ResetAchievements();
        ResetTriggeredCashItem();
        ResetTeamRewards();
        ResetThemeTrialTimer();
        ResetComics();
        ResetMapRewards();
        ResetThemes();
        ResetThemeIndex();
        ResetRewardList();
        // Leaves no items at all. The starting amounts come from ResetUserItems, which is a
        // separate call.
        mUserItems.Clear();
        mNewPlayerGift.Clear();
        mUid = mDid = mFBid = mAdId = mDataId = mTeamId = mTeamName = mName = mFacebookEmail = mFeedbackEmail = "";
        mIcon.Clear();
        mActiveTime = 0;
        mLastWatchRewardAdTime = DateTime.MinValue;
        mVersion = mSaleVersion = "1.0";
        mTheme = "Classic";
        mTotalPayAmount = 0;
    }

    public void ResetStatus()
    {
        // The order matters: RefreshStatus only appends, so old values would survive without
        // Clear, and Set would index past the end of the list if it ran before RefreshStatus.
        mStatus.Clear();
        RefreshStatus();
        // Read once, so that UpdateTicks and CurrentDay describe the same moment even around
        // midnight.
        var now = UnbiasedTime.Instance.Now;
        // The six values set here are not known to RefreshStatus. A stored list too short to hold
        // one of these slots gets 0 for it on loading.
        Set(StatusType.UnlockWorld, -1);
        Set(StatusType.UpdateTicks, now.Ticks);
        Set(StatusType.CurrentDay, now.Day);
        Set(StatusType.MusicToggle, 1);
        Set(StatusType.SoundToggle, 1);
        Set(StatusType.NotificationToggle, 1);

        void Set(StatusType slot, long value) => mStatus[(int)slot] = value;
    }

    /// <summary>Gives a slot list from an older version the slots that have come since.</summary>
    public void RefreshStatus()
    {
        // The count before each Add is the index of the slot being added: with 40 slots stored,
        // the first pass fills slot 40. Stored values are matched by position alone, so a new slot
        // must come right before Count; one put in between would shift the meaning of all later
        // values. A list that is already long enough stays unchanged.
        while (mStatus.Count < (int)StatusType.Count)
            mStatus.Add((StatusType)mStatus.Count switch
            {
                StatusType.ChristmasTicket => 2,
                StatusType.ChristmasAdTicket => 1,
                StatusType.QuenbrelTicket => 3,
                StatusType.ChickTicket => 5,
                StatusType.ChickTicket2 => 3,
                StatusType.LastPackSaleId => -1,
                _ => 0,
            });
    }

    /// <summary>
    /// These methods empty the lists in place, so references obtained through the properties stay
    /// valid.
    /// </summary>
    public void ResetTutors() => mTutors.Clear();
    public void ResetUnlocks() => mUnlock.Clear();
    public void ResetAchievements() => mAchievement.Clear();
    public void ResetTriggeredCashItem() => mTriggeredCashItem.Clear();
    public void ResetTeamRewards() => mTeamReward.Clear();
    public void ResetThemeTrialTimer() => mThemeTrialTimer.Clear();
    public void ResetComics() => mComic.Clear();
    public void ResetMapRewards() => mMapRewardCollection.Clear();
    public void ResetThemes() => mObtainedThemes.Clear();
    public void ResetThemeIndex() => mObtainedThemeIndex.Clear();
    public void ResetRewardList() => mRewardList.Clear();

    /// <summary>What a new player starts with.</summary>
    public void ResetUserItems()
    {
        // Sets just these three amounts and leaves other items alone; for a clean start mUserItems
        // has to be cleared first, as Reset does.
        mUserItems[VZ_UserItem.staminaId] = VZ_UserItem.initialStamina;
        mUserItems[VZ_UserItem.goldId] = VZ_UserItem.initialGold;
        mUserItems[VZ_UserItem.diamondId] = VZ_UserItem.initialDiamond;
    }

    private void ReadStatus(VZ_SaveReader reader)
    {
        // Without stored slots mStatus stays as it was and is not extended either, so a new
        // instance still needs ResetStatus before its slots can be used.
        if (reader.ReadList<long>(TagWithId("PlayerStatus")) is not { } slots)
            return;

        // A slot passes from int.MinValue up to DateTime.MaxValue.Ticks, so -1 is fine and
        // long.MaxValue is not. A negated time such as -638000000000000000 passes only in the
        // LastPackSaleTick slot and counts as damage in the others.
        for (var i = 0; i < slots.Count; i++)
            if (!IsPossible(slots[i], mayBeNegated: i == (int)StatusType.LastPackSaleTick))
            {
                // mStatus still holds the values from before the load, so a damaged slot falls
                // back to its former value, or to 0 if the list is shorter. That is why mStatus is
                // replaced only after the loop.
                slots[i] = mStatus.ElementAtOrDefault(i);
                reader.ReportDamage();
            }
        // The stored list may come from a version with fewer slots, so it is extended right after
        // the swap.
        mStatus = slots;
        RefreshStatus();
    }

    /// <summary>The largest numbers in the slots are times, and none is far below 0. A damaged slot rarely looks like that.</summary>
    /// <param name="mayBeNegated">For the pack sale's start, which turns negative when the pack is bought.</param>
    internal static bool IsPossible(long slot, bool mayBeNegated = false) =>
        slot >= (mayBeNegated ? -DateTime.MaxValue.Ticks : int.MinValue) && slot <= DateTime.MaxValue.Ticks;

    private void ReadItems(VZ_SaveReader reader)
    {
        // A stored dictionary is taken over whole, even an empty one, so a player with nothing
        // left is not given the starting amounts again. Only when none is found does
        // ResetUserItems write them, into the dictionary already there.
        if (reader.ReadDictionary<int, int>(TagWithId("UserItemName_Obfu")) is { } items)
            mUserItems = items;
        else
            ResetUserItems();
    }
}
