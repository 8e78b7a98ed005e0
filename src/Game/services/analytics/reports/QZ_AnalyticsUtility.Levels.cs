/*
 * Reports the start, end and completion of levels, and the steps of the guide. LevelStart and
 * LevelEnd read the current level from QZ_AnalyticsData, while CompleteLevel and
 * AfNewUserPassLevel are told theirs. LevelEnd relies on the order of calls: after a win the level
 * must already have been raised.
 */
using Quarvel.Air.Firebase;
using static Quarvel.Air.Analytics.EField;
using static Quarvel.Air.Analytics.QZ_AnalyticsData;

namespace Quarvel.Air.Analytics;

/// <summary>Levels and lessons.</summary>
public static partial class QZ_AnalyticsUtility
{
    /// <summary>Who has won this level no longer counts as a beginner.</summary>
    private const int LastGuidedLevel = 20;
    private const int LastNewUserLevel = 40;

    public static void LevelStart(int coinNumber, ECoinType coinType)
    {
        Track(EEvent.LevelStart, (str0, PlayerId), (int01, LevelMode), (int02, Level), (int4, (int)coinType), (int6, coinNumber), (dt00, Now));
        Log.Warning("userId is " + PlayerId);
    }

    /// <summary>A won level is already counted as cleared when its end is reported.</summary>
    public static void LevelEnd(
        float gameDuration, int earnGoldNumber, int earnCashNumber, EGameResult gameResult, bool isFirstPlayLevel, bool isUseProp,
        int costStepsNumber, int leftTargets)
    {
        // After a win of level 12, Level is already 13, so 13 - 1 = 12 is reported. After any
        // other result Level is still 12 and is sent as it is.
        var level = gameResult == EGameResult.Success ? Level - 1 : Level;
        // Star is asked for the corrected level, not the current one. The duration is rounded
        // down, so 61.9 seconds give 61, and int03 holds the steps spent, not the level as in the
        // ad entry events.
        Track(
            EEvent.LevelEnd, (str0, PlayerId), (int01, LevelMode), (int02, level), (int11, WholeSeconds(gameDuration)), (int4, earnGoldNumber),
            (int6, earnCashNumber), (int7, leftTargets), (int10, (int)gameResult), (int8, Star(level)), (int9, Bit(isFirstPlayLevel)),
            (int5, Bit(isUseProp)), (int03, costStepsNumber), (dt00, Now));
        // Brings the gold, cash and item counts kept about the player up to date.
        UpdateUserItemProperties();
    }

    public static void CompleteLevel(int level)
    {
        Track(EEvent.LevelReach, (int00, level), (dt00, Now));
        // An exact match, so completing level 21 or later does not end the guide again.
        if (level == LastGuidedLevel)
        {
            TrackMoment(EEvent.EndProtection);
            NewUserGuideFinish();
        }
        Track(EEvent.GFBLevelUp, (GFBCharacter, PlayerId), (GFBLevel, level));
        QZ_CrashlyticsUtility.SetCurrentLevel();
    }

    /// <summary>A level was won on the first login day.</summary>
    public static void AfNewUserPassLevel(int level)
    {
        // Level 40 still sends level_40; level 41 sends nothing.
        if (level <= LastNewUserLevel)
            TrackMilestone($"level_{level}", nameof(AfNewUserPassLevel), level);
    }

    public static void NewUserGuide(int guideId) => Track(EEvent.NewUserGuide, (str0, PlayerId), (int01, guideId), (dt00, Now));

    public static void NewUserGuideFinish() => Track(EEvent.NewUserGuideFinish, (str0, PlayerId), (dt00, Now));
}
