using System.Runtime.CompilerServices;

/// <summary>One layer that a level places on a cell or a node.</summary>
public sealed class QZ_PopableElementConfig : IEquatable<QZ_PopableElementConfig>
{
    public PopableElementType Type;

    /// <summary>The life of the element; for a brick, the sides on which it stands.</summary>
    public int Param = 1;

    public QZ_PopableElementConfig() { }

    public QZ_PopableElementConfig(PopableElementType type, int param)
    {
        Type = type;
        Param = param;
    }

    public QZ_PopableElementConfig Clone() => new(Type, Param);

    public bool Equals(QZ_PopableElementConfig? other) => other is not null && Type == other.Type && Param == other.Param;

    public override bool Equals(object? obj) => Equals(obj as QZ_PopableElementConfig);

    // By identity, since both fields may change while the object lies in a set.
    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    public override string ToString() => $"{Type}_{Param}";
}
