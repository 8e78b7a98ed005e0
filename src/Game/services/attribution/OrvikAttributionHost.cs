/// <summary>Carries the routines that wait for the attribution service.</summary>
public sealed class OrvikAttributionHost : Component;
