/// <summary>The player meets a boost or a power for the first time. The check records that first time and hands out the gift.</summary>
/// <param name="level">An <see cref="OpenLevelType"/>: 0 to 2 are the boosts, 3 to 5 the powers.</param>
public sealed record ConditionOpenLevel(int level) : ICondition
{
    public bool CheckCondition(GameTutorialEvent e) =>
        IsInSight(e)
        && VZ_OpenLevelManager.Instance.IsFirstOpen(level, () => TutorialAction.OnFirstOpen(level))
        && TutorialAction.GetHighLightObj(level) != null;

    private bool IsInSight(GameTutorialEvent e) => TutorialAction.IsBoost(level)
        ? e.TutorialEventType == TutorialEventEnum.EnterStartLevel
        : TutorialAction.IsPower(level) && e.TutorialEventType == TutorialEventEnum.EnterPuzzleGame
            && VZ_SceneBase.CurrentScene?.SceneType == ESceneType.GameOrmunMain && QZ_NerraGameMain.Instance?.State == GameState.Running;
}
