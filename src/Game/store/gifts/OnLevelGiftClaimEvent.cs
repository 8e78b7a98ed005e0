using TamselFramework;

/// <summary>The popup of a level gift has closed after a claim.</summary>
public sealed record OnLevelGiftClaimEvent : MarloGameEvent;
