namespace Headless;

/// <summary>The player whose game a monkey takes over.</summary>
public enum MonkeyStart
{
    New,
    Level12,
    Level25,
    NoLives,
    PastLastLevel,
}
