/// <summary>A text in one language.</summary>
public sealed record TextTranslateInfoConfig(string TextId, string Translation);
