namespace StandIns;

/// <summary>One call into a stand-in. Keys and secrets are left out.</summary>
public sealed record Call(string Name, IReadOnlyList<object?> Arguments)
{
    public override string ToString() => $"{Name}({string.Join(", ", Arguments)})";
}
