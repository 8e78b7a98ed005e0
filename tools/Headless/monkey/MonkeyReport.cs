namespace Headless;

/// <summary>How the run of one seed ended.</summary>
/// <param name="Fault">The first thing that went wrong and ended the run; none for a clean one.</param>
/// <param name="LastActions">What the hand did and what happened to the game before the fault, and where the game stood.</param>
/// <param name="Views">The classes of the views that were open at some time.</param>
public sealed record MonkeyReport(int Seed, MonkeyStart Start, string? Fault, string LastActions, int Taps, int LevelsWon, IReadOnlyList<string> Views)
{
    public override string ToString() => $"seed {Seed} ({Start}): {Fault ?? "clean"}\n{LastActions}";
}
