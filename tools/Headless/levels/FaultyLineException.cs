namespace Headless;

/// <summary>A fault that shows only after its line has been read.</summary>
public sealed class FaultyLineException(int line, string message) : FormatException(message)
{
    public int Line { get; } = line;
}
