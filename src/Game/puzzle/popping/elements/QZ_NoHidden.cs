/// <summary>Keeps random popsicles away from a cell.</summary>
public sealed class QZ_NoHidden(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    public override PopableElementType PopableType => PopableElementType.NoHidden;

    /// <summary>
    /// Refuses even a forced hit, so the cell keeps its mark whatever strikes it.
    /// </summary>
    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop) => new(PopResult.NotPop);
}
