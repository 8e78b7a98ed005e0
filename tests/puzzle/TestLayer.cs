/*
 * Counts down its life with each hit that CanPop allows: with a life of 2, the first hit gives
 * NotDestroy and the second Destroy. A refused hit changes nothing here.
 */
namespace Tests.Puzzle;

/// <summary>Something that lies on a cell, takes hits and bars the way out of it.</summary>
internal sealed class TestLayer(PopableElementType kind, int life, QZ_NerraBlockInstance owner) : QZ_BlockNerraState(NodeState.None, life, owner)
{
    public override PopableElementType PopableType => kind;

    /// <summary>
    /// Set by OnKill alone; a last hit only reports Destroy.
    /// </summary>
    public bool Killed { get; private set; }

    /// <summary>
    /// Count is no real way, so a layer bars nothing unless told.
    /// </summary>
    public QZ_NerraScene.PuzzleDir Barred { get; init; } = QZ_NerraScene.PuzzleDir.Count;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!CanPop(popMethod))
            return new PopedResult(PopResult.NotPop);
        _lastPopGroupID = popMethod.PoppingGroup.ID;
        _Owner!.LastPopInfo.RecordPopInfo(popMethod, this);
        return new PopedResult(--Life > 0 ? PopResult.NotDestroy : PopResult.Destroy);
    }

    public override bool CanSwitchInDirection(QZ_NerraScene.PuzzleDir dir) => dir != Barred;

    public override void OnKill() => Killed = true;
}
