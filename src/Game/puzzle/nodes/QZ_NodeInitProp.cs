/// <summary>What to make: kind, colour and hit points. Compared by value.</summary>
public sealed class QZ_NodeInitProp : IEquatable<QZ_NodeInitProp>
{
    public NodeType Type = NodeType.Normal;
    public NodeValue Value = NodeValue.None;
    public int HitPoint = 1;

    public QZ_NodeInitProp() { }

    public QZ_NodeInitProp(NodeType type, NodeValue value)
    {
        Type = type;
        Value = value;
    }

    public QZ_NodeInitProp(QZ_NodeInitProp from) => Copy(from);

    public void Reset()
    {
        Type = NodeType.Normal;
        Value = NodeValue.None;
        HitPoint = 1;
    }

    public void Copy(QZ_NodeInitProp from)
    {
        Type = from.Type;
        Value = from.Value;
        HitPoint = from.HitPoint;
    }

    public QZ_NodeInitProp Clone() => new(this);

    public bool IsPreset() => Type == NodeType.Preset;

    /// <summary>Whether the level fixes this node, as opposed to one whose colour is drawn.</summary>
    public bool IsSpecified() => Type switch
    {
        NodeType.Preset => false,
        NodeType.Normal or NodeType.DiscolorBall or NodeType.JigsawPiece => Value != NodeValue.None,
        _ => true,
    };

    public bool Equals(QZ_NodeInitProp? prop) =>
        prop is not null && Type == prop.Type && Value == prop.Value && HitPoint == prop.HitPoint;

    public override bool Equals(object? obj) => Equals(obj as QZ_NodeInitProp);

    public override int GetHashCode() => unchecked((int)Type + (int)Value * 69 + HitPoint * 414);

    /// <summary>In the words of a level file.</summary>
    public override string ToString() =>
        Type + (Value == NodeValue.None ? "" : $" {Value}") + (HitPoint == 1 ? "" : $" {HitPoint}");
}
