/// <summary>Play begins in that level.</summary>
public sealed record ConditionEnterPuzzleScene(int level) : ICondition
{
    /// <summary>
    /// With GetClearedLevel at 4, only a condition for level 5 holds.
    /// </summary>
    public bool CheckCondition(GameTutorialEvent e) =>
        e.TutorialEventType == TutorialEventEnum.EnterPuzzleGame && level == VZ_UserStatusManager.Instance.GetClearedLevel() + 1;
}
