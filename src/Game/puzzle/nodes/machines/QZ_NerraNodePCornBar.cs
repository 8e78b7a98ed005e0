/// <summary>A bar of popcorn, which bursts into pieces.</summary>
public sealed class QZ_NerraNodePCornBar : QZ_NerraPopcornNode
{
    private const int CORN_PIECE_COUNT = 3;

    private List<QZ_NerraBlockInstance>? _blockInstances;

    protected override bool CanThrow() => Manager.HasRoomForPieces(CORN_PIECE_COUNT);

    /// <summary>
    /// HasRoom calls this before the last hit does its damage, so the cells drawn here are kept
    /// until OnHpChange finds zero hit points and throws the pieces.
    /// </summary>
    protected override bool TryToSetPopStuff() => (_blockInstances = Manager.FindPositionForPCornPiece(CORN_PIECE_COUNT)) != null;

    protected override void TryToGeneratePopStuff()
    {
        if (_blockInstances != null)
            Manager.GenerateCornPieces(this, _blockInstances);
    }
}
