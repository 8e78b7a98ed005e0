/*
 * Coroutines that walk the player through a prize, one popup after another. Each opens a popup by
 * a virtual hook, then yields frame by frame until the matching Have hook answers false. Here the
 * Show hooks do nothing and the Have hooks answer false, so a scene that overrides none runs
 * straight through the waits. The pending claw prize and the duplicate exchange live in
 * VZ_UserStatusManager, and are cleared only after their popups have closed.
 */
using System.Collections;
using TamselFramework;

/// <summary>
/// A scene that can show the popups which several views share. Each hook says what a scene without that popup answers.
/// </summary>
public abstract class VZ_SceneWithCommonPopups : VZ_SceneBase
{
    private const int SkinCoins = 5;
    private const int LargePackage = 5;

    /// <summary>Whether a message is open for which others wait.</summary>
    public virtual bool HaveMessage() => false;

    public virtual SceneObject? ShowChestView() => null;

    public virtual bool HaveChestView() => false;

    public virtual bool HaveCardRewardView() => false;

    public virtual void ShowSkinCollection(int id) { }

    public virtual bool HaveSkinCollection() => false;

    public virtual void ShowRewards(List<int> Items, List<int> Count, int tipIndex = 0) { }

    public virtual void ShowLottoryView(bool bShow) { }

    public virtual void ShowLottoryPreviewView() { }

    public virtual void ShowLottoryReward(VZ_GameDataLottory reward) { }

    public virtual bool HaveRewardView() => false;

    public IEnumerator crProcessReward(int rewardId, int count)
    {
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
        MarloEventManager.Instance.Raise(new ShowRewardEvent(rewardId, count));
        while (HaveMessage())
            yield return null;
        // The duplicate coins come last, so that their popup does not open over the reward's own
        // message.
        yield return StartRoutine(crProcessDuplicate());
    }

    /// <summary>Shows the skin coins that were given for a prize which the player already had.</summary>
    public IEnumerator crProcessDuplicate()
    {
        yield return Wait.Seconds(0.2f);
        var status = VZ_UserStatusManager.Instance;
        var coins = status.GetDuplicateItemExchange();
        if (coins > 0)
        {
            // The type of the duplicate travels as the tip index, so it has to be read before
            // ResetDuplicate sets it to 0.
            ShowRewards([SkinCoins], [(int)coins], (int)status.GetDuplicateItemType());
            while (HaveMessage())
                yield return null;
        }
        ResetDuplicate();
    }

    public IEnumerator crProcessSkinGain(int skinId)
    {
        ShowChestView();
        while (HaveChestView())
            yield return null;
        ShowSkinCollection(skinId);
        while (HaveSkinCollection())
            yield return null;
        yield return StartRoutine(crProcessDuplicate());
    }

    public IEnumerator crBigClaw()
    {
        yield return Wait.Seconds(0.2f);
        if (PendingClawPrize() is not { } prize || VZ_GameItemManager.Instance.GetItem(prize.RewardContent[0]) is not { } item)
            yield break;
        // The item's Value is the skin id that the collection shows once the chest has closed.
        yield return StartRoutine(crProcessSkinGain(item.Value));
        ResetLottory();
    }

    public IEnumerator crSmallClaw()
    {
        yield return Wait.Seconds(0.2f);
        if (PendingClawPrize() is not { } prize)
            yield break;
        // The spreads make new lists, so an override may change them without touching the game
        // data.
        ShowRewards([.. prize.RewardContent], [.. prize.RewardNumber]);
        var sound = VZ_GameSoundManager.Instance;
        sound.PlaySFX(prize.RewardType == LargePackage ? sound.lottoryPackageLargeName : sound.lottoryPackageSmallName);
        while (HaveMessage())
            yield return null;
        yield return StartRoutine(crProcessDuplicate());
        ResetLottory();
    }

    public void ResetDuplicate()
    {
        VZ_UserStatusManager.Instance.SetDuplicateItemExchange(0);
        VZ_UserStatusManager.Instance.SetDuplicateItemType(0);
    }

    /// <summary>
    /// PendingClawPrize looks up whatever id is stored here, so this runs only after the prize has
    /// been shown.
    /// </summary>
    public void ResetLottory() => VZ_UserStatusManager.Instance.SetUnfinishedClawRewardId(-1);

    private static VZ_GameDataLottory? PendingClawPrize() =>
        VZ_GameLottoryManager.Instance.LottoryDic.Find(VZ_UserStatusManager.Instance.GetUnfinishedClawRewardId());
}
