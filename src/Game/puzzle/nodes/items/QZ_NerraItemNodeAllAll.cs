/// <summary>Two colour balls: the whole board.</summary>
public sealed class QZ_NerraItemNodeAllAll() : QZ_NerraItemNodeInstance(QZ_NerraPatternGroup.Pattern.All)
{
    protected override void TriggerItemPop()
    {
        const float holds = 0.5f;
        var board = FiredFrom.ParentBoard;
        board.LockAll();
        // The timer lifts the lock, whether or not the blast is over. PopScene sets FiredFrom
        // before it calls this method.
        LogicTimer.Instance.StartTimer(holds, board.UnLockAll);
        base.TriggerItemPop();
    }
}
