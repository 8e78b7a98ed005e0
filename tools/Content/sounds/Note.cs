namespace Content.Sounds;

/// <summary>A note as it is played. Pitch counts semitones; A4 is 69.</summary>
public readonly record struct Note(double Start, double Length, double Pitch, double Force);
