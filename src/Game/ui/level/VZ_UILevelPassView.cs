/// <summary>The prize of a won level. It grants the prize and goes on.</summary>
public sealed class VZ_UILevelPassView : Component
{
    private const float Stays = 1;

    public void Show()
    {
        VZ_GameLevelPrizeManager.Instance.AddReward(VZ_UserStatusManager.Instance.GetClearedLevel(), out _, out _);
        Object.Active = true;
        TamselFramework.EngineTimer.Start(this, Stays, () =>
        {
            Object.Destroy();
            QZ_GameMain.Instance?.LeaveScenePre();
        });
    }
}
