/*
 * Opens the daily bonus, either as it stands today or on a chosen day of the week. For a chosen
 * day, OpenDay first rewrites the stored progress, which Open then acts on.
 */
namespace Gallery;

public sealed class LoginBonusScene() : GalleryScene("login-bonus", "the week of the daily bonus, on any of its days")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.WithButtons(
        ("today", Open), ("day 3", () => OpenDay(2)), ("day 5", () => OpenDay(4)), ("day 7", () => OpenDay(6)));

    private static void Open()
    {
        VZ_LoginBonusManager.Instance.TryLoginBonus();
        VZ_LoginBonusManager.Instance.GetLoginRewrad();
    }

    /// <summary>As if the days before had been taken, the last of them yesterday.</summary>
    private static void OpenDay(int day)
    {
        var status = VZ_UserStatusManager.Instance;
        status.SetLastDailyBonusDays(status.GetTotalLoginDays() - 1);
        // Days count from 0 here: "day 5" calls with 4 and stores 3 as the last one taken.
        status.SetLastDailyBonusIndex(day - 1);
        status.SetDailyBonusAdReward(0);
        status.SetDailyBonusProgress(0);
        Open();
    }
}
