/// <summary>
/// Foam with an optional skeleton, whose alpha is copied from the board's canvas group on Reset and
/// in each frame, so both fade together.
/// </summary>
public sealed class QZ_GameNerraNodeHardFoam : QZ_GameNerraNodeFoam
{
    public Skeleton? _skeletonAni;

    public override void Reset()
    {
        base.Reset();
        FollowBoard();
    }

    /// <summary>Foam grows from here onto a neighbour.</summary>
    public void PlaySpreadAnim()
    {
        if (_skeletonAni == null)
            return;
        _skeletonAni.Play("hit");
        // Queued behind the hit, so the skeleton returns to its resting loop by itself.
        _skeletonAni.Queue("idle", loop: true);
    }

    protected override void HandleFrame() => FollowBoard();

    private void FollowBoard()
    {
        if (_skeletonAni != null && QZ_GameMain.QZ_GameNerraScene is { } scene)
            _skeletonAni.Alpha = scene.PanCanvsGroup.Alpha;
    }
}
