using TamselFramework;

/// <summary>The names stand in sheets and in the names of pictures.</summary>
public enum LanguageCode { None, EN, ID, Last }

/// <summary>The player has chosen another language.</summary>
public sealed record LanguageChangeEvent(LanguageCode LanguageCode) : MarloGameEvent;
