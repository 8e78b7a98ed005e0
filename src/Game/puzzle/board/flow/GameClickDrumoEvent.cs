using TamselFramework;

/// <summary>A double tap or a swap pops. Cells by index, both the same for a double tap.</summary>
public sealed record GameClickDrumoEvent(int switchFrom, int switchTo) : MarloGameEvent;
