/// <summary>An effect by name.</summary>
/// <param name="sourceVolume">Holds for the whole source, so also for effects that still sound: keep it at 1 and set the loudness of the clip.</param>
public sealed record SFXSources(string nameStr, AudioClip engineClip, float sourceVolume = 1);
