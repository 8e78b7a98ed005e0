/// <summary>Lies in jelly, and pops by itself when that is gone.</summary>
public class QZ_NerraNodeCherry : QZ_NerraNodeInstance
{
    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        Value = NodeValue.None;
    }

    public override bool CanMatch() => false;
    public override bool CanChangeKey() => false;

    /// <summary>
    /// The zero-delay timer puts the check off, so cell and jelly are read when the callback runs.
    /// A cherry that has no cell by then is left alone.
    /// </summary>
    public override void CheckPop() => LogicTimer.Instance.StartTimer(0, () =>
    {
        if (StayingBlock is { } block && !block.PuzzleStatuses.Contains(PopableElementType.Jelly))
            QZ_NerraPopGroupSelf.CreateAndPop(this, true, null, 0);
    });
}
