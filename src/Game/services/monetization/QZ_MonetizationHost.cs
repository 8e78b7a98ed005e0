namespace Quarvel.Air.Monetization;

/// <summary>Carries the routines that wait for an ad, which must outlive the scene that asked for it.</summary>
public sealed class QZ_MonetizationHost : TamselFramework.Singleton<QZ_MonetizationHost>;
