/*
 * Leads from the prize of a won level to the next scene, one step at a time. Each view that opens
 * is given the following step as its callback, and a step that does not apply calls the next
 * directly: the wheel, then the level rush, then NextLevel. The routine behind NextLevel picks a
 * single way out.
 */
using System.Collections;

/// <summary>What follows the prize of a won level: the wheel, the ladder of the level rush, the prompt for a rating, and the way out.</summary>
public static class LevelExit
{
    public static void TryShowTurntableView()
    {
        if (QZ_GameMain.Instance is { bSkipTurnable: true })
            TryShowLevelRushView();
        else
            VZ_UISpinGame.Open(TryShowLevelRushView);
    }

    public static void TryShowLevelRushView()
    {
        // Skipped at the top of the ladder: with a maximum of 10, level 9 still opens the view to
        // climb to 10, but level 10 goes straight on.
        if (QZ_GameMain.Instance is { RushLevel: var level }
            && QZ_LevelRushManager.Instance.NeedShowRushChange() && level < VZ_GameLevelRushManager.Instance.GetMaxLevel())
            VZ_UILevelRushView.Open(level + 1, level, NextLevel, NextLevel);
        else
            NextLevel();
    }

    private static void NextLevel() => VZ_SceneBase.CurrentScene!.StartRoutine(crNextLevel());

    private static IEnumerator crNextLevel()
    {
        var status = VZ_UserStatusManager.Instance;
        // Checked first, because this way out needs no main game, while the two below do.
        if (VZ_UserStatusManager.bNewPlayerGiftNeedQuit)
        {
            yield return Wait.Seconds(0.5f);
            VZ_UILoadLevelManager.LoadLoading();
        }
        else if (QZ_GameMain.Instance is not { } main)
            yield break;
        else if (status.GetRatingTime() <= 0 && VZ_GameArrayManager.Instance.NeedRatingInLevel(status.GetClearedLevel()))
            main.StartRoutine(main.crRating());
        else
            main.LeaveScenePre();
    }
}
