/// <summary>A box of popcorn, which throws out two bars.</summary>
public sealed class QZ_NerraNodePCornBox : QZ_NerraPopcornNode
{
    private List<PuzzleBlockGroup>? _blockGroups;

    /// <summary>
    /// Places the view from the parts, and does nothing while there is no view of this type.
    /// </summary>
    public override void AdjustGameNodePosition() => (SceneNode as QZ_GameNerraNodePCornBox)?.AdjustGameNodePosition(_mSubNodes);

    protected override bool CanThrow() => Manager.HasRoomForBars();

    /// <summary>
    /// Keeps the groups drawn before the damage, for TryToGeneratePopStuff to use at zero hit
    /// points.
    /// </summary>
    protected override bool TryToSetPopStuff() => (_blockGroups = Manager.FindPositionForPCornBar()) != null;

    protected override void TryToGeneratePopStuff()
    {
        if (_blockGroups != null)
            Manager.GenerateCornBar(_mSubNodes, _blockGroups);
    }
}
