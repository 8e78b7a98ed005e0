using System.Collections;

/// <summary>
/// For a node that found no room for what it throws. Each time the board comes to rest it looks once whether there is room
/// now, and only then lets the node pop itself: a try in vain would keep the board from ever resting.
/// </summary>
/// <param name="hasRoom">Uses no random numbers.</param>
public sealed class RoomWatch(Func<QZ_NerraNodeInstance?> node, Func<bool> hasRoom)
{
    private Routine? _waitingCoroutine;

    public void Start()
    {
        Stop();
        _waitingCoroutine = QZ_GameMain.Instance?.StartRoutine(crWaitForAllIdle());
    }

    public void Stop()
    {
        _waitingCoroutine?.Stop();
        _waitingCoroutine = null;
    }

    /// <summary>Nothing is thrown any more once the level, or its part, has been decided.</summary>
    private static bool IsAtRest =>
        QZ_NerraGameMain.Instance is { State: GameState.Running } && QZ_NerraGameMain.QZ_NerraScene is { FSM: { } turns } scene
        && scene.IsSceneIdle() && !turns.IsInState(QZ_NerraSceneFSM.StateUniqueId.Locked);

    private IEnumerator crWaitForAllIdle()
    {
        while (true)
        {
            while (!IsAtRest)
                yield return null;
            yield return Wait.EndOfFrame;
            if (node() is not { StayingBlock: not null } waiting)
                yield break;
            if (IsAtRest && hasRoom())
            {
                _waitingCoroutine = null;
                QZ_NerraPopGroupSelf.CreateAndPop(waiting, false, null, 0);
                yield break;
            }
            while (IsAtRest)
                yield return null;
        }
    }
}
