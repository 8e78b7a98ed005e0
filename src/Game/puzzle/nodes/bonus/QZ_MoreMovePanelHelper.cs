using TamselFramework;

/// <summary>Gives moves to a running level, and lets a level go on that had run out of them.</summary>
public static class QZ_MoreMovePanelHelper
{
    public const int ADD_MOVE_STEP = 5;

    public static void AddMoveSteps(int move, Callback? overAction) => DrumoCoroutine.Instance.StartCoroutine(AddMove(move, overAction));

    /// <summary>The moves come one by one.</summary>
    public static IEnumerator<DrumoWaitForSeconds?> AddMove(int move, Callback? overAction)
    {
        for (var i = 0; i < move; i++)
        {
            QZ_NerraGameMain.Instance.AddMoveStep(-1);
            yield return new DrumoWaitForSeconds(QZ_PowerConfiguration.Instance.AddMoveBetweenDelay);
        }
        MarloEventManager.Instance.Raise(new GameRestartEvent());
        overAction?.Invoke();
    }

    public static void AddMoveEndSetPuzzleContinuePlayOn()
    {
        QZ_NerraGameMain.Instance.TransitionTo(GameState.Running);
        var machine = QZ_NerraGameMain.QZ_NerraScene.FSM!;
        if (!machine.IsInState(QZ_NerraSceneFSM.StateUniqueId.Idle))
            machine.TransitionTo(QZ_NerraSceneFSM.StateUniqueId.Idle);
    }
}
