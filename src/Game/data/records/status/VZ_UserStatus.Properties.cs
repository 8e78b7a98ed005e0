public sealed partial class VZ_UserStatus
{
    /// <summary>
    /// Indexed by StatusType. Down to VZ_FaceBookLike the properties have no setter: callers change
    /// the live collection but can't swap it. Read does swap most of them, so fetch the list anew
    /// after a load instead of keeping a reference.
    /// </summary>
    public List<long> Status => mStatus;
    public List<long> Tutors => mTutors;
    public List<int> Unlocks => mUnlock;
    public List<int> Achievements => mAchievement;
    public List<int> TriggeredCashItem => mTriggeredCashItem;
    public List<bool> TeamRewards => mTeamReward;
    public List<long> ThemeTrialTimer => mThemeTrialTimer;
    public List<int> Comics => mComic;
    public List<int> MapRewardCollection => mMapRewardCollection;
    public List<string> ObtainedThemes => mObtainedThemes;
    public List<int> ObtainedThemeIndex => mObtainedThemeIndex;
    public List<int> DoubleCoin => mDoubleCoin;
    public List<int> NewPlayerGift => mNewPlayerGift;
    public HashSet<string> VZ_FaceBookLike => mFacebookLike;

    /// <summary>
    /// From here on a setter exists. Assigning a collection stores the caller's own object, so
    /// later changes to that object change the record too.
    /// </summary>
    public List<int> NormalTurnableLowCount { get => mNormalTurnableLowCount; set => mNormalTurnableLowCount = value; }
    public List<int> AdsTurnableLowCount { get => mAdsTurnableLowCount; set => mAdsTurnableLowCount = value; }
    /// <summary>
    /// Maps an item id, such as VZ_UserItem.goldId, to its amount. An item without an entry makes
    /// the indexer throw.
    /// </summary>
    public Dictionary<int, int> UserItems { get => mUserItems; set => mUserItems = value; }
    public string InstallsSources { get => mInstallsSources; set => mInstallsSources = value; }
    public string Campaign { get => mCampaign; set => mCampaign = value; }
    public string Uid { get => mUid; set => mUid = value; }
    public string Did { get => mDid; set => mDid = value; }
    public string FBid { get => mFBid; set => mFBid = value; }
    public string OneSignalId { get => mOneSignalId; set => mOneSignalId = value; }
    public string AdId { get => mAdId; set => mAdId = value; }
    public string DataId { get => mDataId; set => mDataId = value; }
    public string TeamId { get => mTeamId; set => mTeamId = value; }
    public string TeamName { get => mTeamName; set => mTeamName = value; }
    /// <summary>
    /// Neither Write nor Read names this value, unlike Icon, so it is "" again in a new instance.
    /// </summary>
    public string IconUrl { get => mIconUrl; set => mIconUrl = value; }
    public List<byte> Icon { get => mIcon; set => mIcon = value; }
    public string Name { get => mName; set => mName = value; }
    public string FacebookEmail { get => mFacebookEmail; set => mFacebookEmail = value; }
    public string FeedbackEmail { get => mFeedbackEmail; set => mFeedbackEmail = value; }
    public List<RewardList> RewardList { get => mRewardList; set => mRewardList = value; }
    public long ActiveTime { get => mActiveTime; set => mActiveTime = value; }
    /// <summary>
    /// Saved as text with whole seconds, so after a load it can lie up to a second before the value
    /// set here.
    /// </summary>
    public DateTime LastWatchRewardAdTime { get => mLastWatchRewardAdTime; set => mLastWatchRewardAdTime = value; }
    public string Version { get => mVersion; set => mVersion = value; }
    public string SaleVersion { get => mSaleVersion; set => mSaleVersion = value; }
    public string Theme { get => mTheme; set => mTheme = value; }
    public double TotalPayAmount { get => mTotalPayAmount; set => mTotalPayAmount = value; }
}
