using TamselFramework;

/// <summary>The routines that end a level, or lead play on to the next board or area. They keep the scene locked.</summary>
public sealed partial class QZ_NerraSceneInstance
{
    /// <summary>The level is sure to be won, although its board may still be moving.</summary>
    public bool AreTargetsMet { get; private set; }

    private static float FinalPopDelay => QZ_SwitchConfiguration.Instance.FinalPopDelay;

    private static QZ_NerraGameLevel Level => QZ_NerraGameMain.Instance.Level;

    /// <summary>Loses the level when its moves have run out.</summary>
    public void TryEndGame()
    {
        if (!mFSM!.IsInState(QZ_NerraSceneFSM.StateUniqueId.Locked) && Level.ReachLimit())
            DrumoCoroutine.Instance.StartCoroutine(FailGame());
    }

    /// <summary>All targets will be met.</summary>
    public IEnumerator<DrumoWaitForSeconds?> FinishGame()
    {
        AreTargetsMet = true;
        LockScene();
        yield return null;
        CancelPower();
        while (!IsSceneIdle())
            yield return null;
        yield return new DrumoWaitForSeconds(FinalPopDelay);
        CurrentBoard.FinalPop();
        yield return null;
        while (!IsSceneIdle())
            yield return null;
        Level.EndGame(true);
        PlayerClicked = PlayerClickType.None;
        UnLockScene();
    }

    /// <summary>No moves are left. The scene stays locked; only bought moves open it again.</summary>
    public IEnumerator<DrumoWaitForSeconds?> FailGame()
    {
        LockScene();
        yield return null;
        CancelPower();
        Level.EndGame(false);
    }

    public IEnumerator<DrumoWaitForSeconds?> ChangeActiveBoard()
    {
        for (var end = FinishPart(); end.MoveNext();)
            yield return end.Current;
        _SceneView.StartMoveTo(_Boards[_CurrentBoardIndex + 1]);
        while (_SceneView.IsMoving())
            yield return null;
        _CurrentBoardIndex++;
        CurrentBoard.OnStartGame();
        _target.ActiveSubHandler = _CurrentBoardIndex;
        yield return null;
        PlayerClicked = PlayerClickType.None;
        UnLockScene();
        MarloEventManager.Instance.Raise<GameTutorialEvent>(new GameTutorialSwitchBoardEvent(QZ_GameLevelManager.CurrentLevel, _CurrentBoardIndex));
    }

    public IEnumerator<DrumoWaitForSeconds?> ChangeBoardActiveRect()
    {
        for (var end = FinishPart(); end.MoveNext();)
            yield return end.Current;
        CurrentBoard.ChangeActiveRect();
        yield return null;
        _SceneView.StartMoveTo(CurrentBoard);
        while (_SceneView.IsMoving())
            yield return null;
        CurrentBoard.PopBoardNormal();
        while (!IsSceneIdle())
            yield return null;
        PlayerClicked = PlayerClickType.None;
        UnLockScene();
        CurrentBoard.NodeHolder.FoamManager.ResetCurrentFoam(CurrentBoard.Blocks);
    }

    /// <summary>Locks the scene and pops what is left of the played area.</summary>
    private IEnumerator<DrumoWaitForSeconds?> FinishPart()
    {
        LockScene();
        yield return null;
        CancelPower();
        while (!IsSceneIdle())
            yield return null;
        CurrentBoard.FinalPop();
        QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.StepsPerSubBoard.Add(Level.LeftStep);
        yield return null;
        while (!IsSceneIdle())
            yield return null;
        CurrentBoard.ResetFinalPop();
    }

    private static void CancelPower() => QZ_GameMain.Instance!.SwitchNodeManager.ForceStopPowerUse();
}
