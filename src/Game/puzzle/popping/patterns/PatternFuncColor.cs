/// <summary>All tiles of one colour at once, wherever they lie.</summary>
public sealed class PatternFuncColor(NodeValue value) : QZ_PatternFunc
{
    public override bool Compare(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode) =>
        value != NodeValue.None && compareNode.StayingNode is { } node && node.IsNormalNode() && node.Value == value;
}
