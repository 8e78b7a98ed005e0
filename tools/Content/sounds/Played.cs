namespace Content.Sounds;

/// <summary>A note of a song and where it stands, for whoever checks the music.</summary>
public readonly record struct Played(Track Track, int Bar, string Chord, Note Note);
