/// <summary>The whole board, ring by ring.</summary>
public sealed class PatternFuncAll : QZ_PatternFunc
{
    public override bool Compare(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode) => true;

    /// <summary>
    /// The larger of both distances counts: 3 columns and 1 row away gives step 3.
    /// </summary>
    public override int GetIndex(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode) => GetRing(baseBlock, compareNode);
}
