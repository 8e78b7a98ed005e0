public sealed class QZ_NerraSubBoulder : QZ_NerraSubNode
{
    public QZ_NerraCombinedNode? Owner => _mOwner;

    /// <summary>Each plane is a pop of its own, so several may fly to one boulder.</summary>
    public override IReadOnlyList<QZ_NerraNodeInstance>? GetSiblingNodes() => null;
}
