using TamselFramework;

/// <summary>Fades the music to a volume.</summary>
public sealed record MusicVolumeEvent(float Volume = 1, float Duration = 0.5f) : MarloGameEvent;
