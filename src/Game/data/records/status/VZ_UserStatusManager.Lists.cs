/*
 * Reads and changes the lists in UserSave: tutorials, achievements, cash items, team rewards,
 * theme timers, comics, unlocks and map rewards. The getters for whole lists return the stored
 * list itself, so a caller that edits it must see to the saving. Setters for one entry save on
 * each call. Tutorials and achievements are padded with -1 after a replacement so that their
 * indexes exist, while team rewards and theme timers grow when an entry is written.
 */
using System.Text.Json.Nodes;

/// <summary>The lists of the status record. The replacements from the server don't save: their caller does, once.</summary>
public sealed partial class VZ_UserStatusManager
{
    public List<long> GetTutorials() => UserSave.mTutors;

    public void SetTutorial(int index, long value)
    {
        if (!HasTutorial(index))
            return;
        UserSave.mTutors[index] = value;
        SaveData();
    }

    public bool TryToStartTutorial(int index)
    {
        // Only -1, not started, may become 0. A tutorial that is running or finished is refused,
        // so it can't start twice.
        if (!HasTutorial(index) || UserSave.mTutors[index] != -1)
            return false;
        SetTutorial(index, 0);
        return true;
    }

    public bool TryToFinishTutorial(int index)
    {
        if (!HasTutorial(index))
            return false;
        // The earlier state is not looked at: a tutorial that never started can be finished, and
        // finishing it again also returns true.
        SetTutorial(index, 1);
        return true;
    }

    public void SetAllTutors(JsonArray list)
    {
        UserSave.mTutors = list.ToIntegers();
        // A shorter list from the server would leave later chapters without an entry, and
        // HasTutorial would refuse them.
        PadTutors();
    }

    public void ResetAllTutors()
    {
        UserSave.ResetTutors();
        PadTutors();
    }

    public List<int> GetAchievements() => UserSave.mAchievement;

    public void SetAchievement(int index, int value)
    {
        // The index must already exist; nothing is padded here and a missing one throws. SetComic
        // and SetUnlocks work the same way.
        UserSave.mAchievement[index] = value;
        SaveData();
    }

    public void SetAllAchievements(JsonArray list)
    {
        UserSave.mAchievement = ToInts(list);
        UserSave.mAchievement.PadTo(VZ_GameAchievementManager.Instance.AchievementDic.Count, -1);
    }

    public void ResetNeededAchievements()
    {
        // Sets only the achievements of type 1 back to -1. The row's id serves as the list index,
        // and each reset saves separately.
        foreach (var row in VZ_GameAchievementManager.Instance.AchievementDic)
            if (row.Achievement.Type == 1)
                SetAchievement(row.Id, -1);
    }

    public List<int> GetTriggeredCash() => UserSave.mTriggeredCashItem;

    public void AddTriggeredCash(int itemId)
    {
        UserSave.mTriggeredCashItem.Add(itemId);
        SaveData();
    }

    public List<bool> GetTeamRewards() => UserSave.mTeamReward;

    /// <summary>
    /// An index past the end reads as false and, unlike GetThemeTimerAtIndex, does not lengthen the
    /// list.
    /// </summary>
    public bool GetTeamRewards(int index) => index < UserSave.mTeamReward.Count && UserSave.mTeamReward[index];

    public void SetTeamRewards(int index, bool value)
    {
        UserSave.mTeamReward.PadTo(index + 1, false);
        UserSave.mTeamReward[index] = value;
        SaveData();
    }

    public void SetAllTeamRewards(JsonArray? list)
    {
        UserSave.mTeamReward = list?.Select(static flag => flag!.GetValue<bool>()).ToList() ?? [];
        // Saves by itself, unlike the replacements of tutorials, achievements and map rewards. A
        // null list clears the rewards.
        SaveData();
    }

    public long GetThemeTimerAtIndex(int index)
    {
        // Reading can write: asking for index 4 of a list of 2 pads it to 5 entries of 0 and
        // saves.
        if (index >= UserSave.mThemeTrialTimer.Count)
            SetThemeTimerAtIndex(index, 0);
        return UserSave.mThemeTrialTimer[index];
    }

    public List<long> GetAllThemeTimers() => UserSave.mThemeTrialTimer;

    public void SetThemeTimerAtIndex(int index, long value)
    {
        UserSave.mThemeTrialTimer.PadTo(index + 1, 0);
        UserSave.mThemeTrialTimer[index] = value;
        SaveData();
    }

    public List<int> GetComics() => UserSave.mComic;

    public void SetComic(int index, int value)
    {
        UserSave.mComic[index] = value;
        SaveData();
    }

    public List<int> GetUnlocks() => UserSave.mUnlock;

    public void SetUnlocks(int index, int value)
    {
        UserSave.mUnlock[index] = value;
        SaveData();
    }

    public List<int> GetMapReward() => UserSave.mMapRewardCollection;

    public void AddMapReward(int index)
    {
        // Each reward is kept once; a repeated index returns without saving.
        if (UserSave.mMapRewardCollection.Contains(index))
            return;
        UserSave.mMapRewardCollection.Add(index);
        SaveData();
    }

    public void SetAllMapRewards(JsonArray list) => UserSave.mMapRewardCollection = ToInts(list);

    private static List<int> ToInts(JsonArray list) => list.ToIntegers().ConvertAll(static number => (int)number);

    /// <summary>One entry for each chapter from 0 to the highest.</summary>
    private void PadTutors() => UserSave.mTutors.PadTo(VZ_GameTutorialManager.Instance.GetChapterMax() + 1, -1);

    private bool HasTutorial(int index)
    {
        if (index >= 0 && index < UserSave.mTutors.Count)
            return true;
        Host.Current.Log.Error($"[Status] there is no tutorial {index}");
        return false;
    }
}
