namespace TamselFramework;

/// <summary>A numbered child of <see cref="EngineTimer"/> that runs one delay at a time.</summary>
public sealed class EngineTimerBase : Component
{
    public int PID { get; init; }
    public bool IsUse { get; set; }
}
