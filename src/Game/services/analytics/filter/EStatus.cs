namespace Quarvel.Air.Analytics;

/// <summary>Only InService lets a call through. Deprecated marks what once was sent.</summary>
public enum EStatus { Never, Deprecated, InService }
