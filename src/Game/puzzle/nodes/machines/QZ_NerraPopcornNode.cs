/// <summary>Popcorn over several cells. Its last hit throws smaller popcorn onto tiles; without room for that it waits.</summary>
public abstract class QZ_NerraPopcornNode : QZ_NerraCombinedNode
{
    private readonly RoomWatch waiting;

    protected QZ_NerraPopcornNode() => waiting = new RoomWatch(() => _mSubNodes.Count > 0 ? _mSubNodes[0] : null, CanThrow);

    protected QZ_PopCornManager Manager => ParentBoard.PCornManager;

    public override bool HasRoom(QZ_NerraPoppingMethod popMethod)
    {
        waiting.Stop();
        if (HitPoint > popMethod.Damage || popMethod.PoppingType == EliminateType.FinalPop || TryToSetPopStuff())
            return true;
        waiting.Start();
        return false;
    }

    public override void OnHpChange(QZ_NerraPoppingMethod popMethod)
    {
        if (HitPoint == 0)
            TryToGeneratePopStuff();
        base.OnHpChange(popMethod);
    }

    /// <summary>Whether there is room, without a draw.</summary>
    protected abstract bool CanThrow();

    /// <summary>Chooses the cells for what it throws. False when there are not enough.</summary>
    protected abstract bool TryToSetPopStuff();

    /// <summary>Throws it there. The final pop has chosen none.</summary>
    protected abstract void TryToGeneratePopStuff();
}
