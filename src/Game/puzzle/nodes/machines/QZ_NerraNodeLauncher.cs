/// <summary>A jar that throws drops onto tiles each time it has been emptied. It never breaks. Without room it waits, empty.</summary>
public sealed class QZ_NerraNodeLauncher : QZ_NerraNodeBasic
{
    private const PopableElementType Thrown = PopableElementType.WaterDrop;
    private const int Full = 3;

    private static readonly PopableElementType[] excluded = [PopableElementType.FoodBag];

    private readonly RoomWatch waiting;
    /// <summary>
    /// Drops for each throw: the level's own number, or 3 if it sets none.
    /// </summary>
    private readonly int _launchCount = QZ_NerraGameMain.Instance.Level.Data?.LaunchWaterDropCount ?? Full;

    public QZ_NerraNodeLauncher() =>
        waiting = new RoomWatch(() => this, () => ParentBoard.HasNodePuzzleStateTargets(Thrown, _launchCount, SceneNode!, excluded));

    public override bool CanSwitch() => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!forcePop && !CanPop(popMethod, false))
            return new PopedResult(PopResult.NotPop);
        // This hit tries the throw itself; Throw starts the wait again if there is still no room.
        waiting.Stop();
        PopMethod = popMethod;
        // An empty jar takes no further damage, but the hit still leads to another try at
        // throwing.
        if (HitPoint > 0)
        {
            StayingBlock?.LastPopInfo.RecordPopInfo(popMethod, this);
            DoDamage(popMethod.Damage);
        }
        if (HitPoint <= 0)
            Throw();
        PopScene(popMethod);
        if (!IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
            FSM?.DoIdle();
        // Reported even at 0 hit points, so callers never see the jar as destroyed.
        return new PopedResult(PopResult.NotDestroy);
    }

    public override void PopScene(QZ_NerraPoppingMethod popMethod) => SceneNode?.DoHurt(popMethod);

    private void Throw()
    {
        var targets = ParentBoard.FindNewNodePuzzleStateTargets(Thrown, _launchCount, SceneNode!, excluded);
        // All or nothing: with 2 targets for 3 drops none is thrown, and the jar stays empty
        // because the refill below is not reached.
        if (targets.Count < _launchCount)
        {
            waiting.Start();
            return;
        }
        // Refills to 3 whatever the number of drops, so a level that throws 5 still needs only 3
        // points of damage for each throw.
        HitPoint = Full;
        ParentBoard.GenerateNodePuzzleState(Thrown, _launchCount, SceneNode!, excluded, targets, 0, 0);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.LaunchWaterDrop);
    }
}
