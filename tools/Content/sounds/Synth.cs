/*
 * Render gathers the layers and the tracks of the song as Parts, lets every voice sing every note
 * into a mix and a second sound for the chorus, then adds chorus and room. Looping or trimming,
 * mono and loudness follow in that order, since each changes what the loudness is measured on.
 */
namespace Content.Sounds;

/// <summary>
/// Turns recipes into sound. A recipe says which instrument plays which notes at what time;
/// the palette holds the instruments and the loudness that all recipes share.
/// </summary>
public sealed class Synth(Palette palette)
{
    public Sound Render(Recipe recipe)
    {
        var layers = recipe.Layers
            .Select(layer => new Part(layer.Voices ?? palette.Instrument(layer.Instrument), layer.Level, layer.Pan, [.. layer.Play()]));
        // Tracks are records and compare by value, so two with equal settings become one part.
        var tracks = (recipe.Song?.Play() ?? [])
            .GroupBy(played => played.Track, played => played.Note)
            .Select(notes => new Part(palette.Instrument(notes.Key.Instrument), notes.Key.Level, notes.Key.Pan, [.. notes]));
        // Parts without notes must go, because End takes a maximum and would throw.
        Part[] parts = [.. layers.Concat(tracks).Where(part => part.Notes.Length > 0)];
        if (parts.Length == 0)
            throw new FormatException("a recipe without notes");
        var loop = recipe.Song is { Loop: true } ? recipe.Song.Seconds : 0;

        var mix = new Sound(parts.Max(part => part.End) + Room.Tail);
        var chorus = new Sound(mix.Seconds);
        var random = new Random(1); // the same recipe always gives the same file
        foreach (var part in parts)
            foreach (var note in part.Notes)
                foreach (var voice in part.Voices)
                {
                    // All voices draw from one Random, so another order of these loops gives other
                    // noise.
                    var samples = voice.Sing(note, random);
                    mix.Add(samples, note.Start, part.Level, part.Pan + voice.Pan);
                    chorus.Add(samples, note.Start, part.Level * voice.Chorus, part.Pan + voice.Pan);
                }
        Chorus.Add(chorus, mix, loop);
        Room.Add(mix, recipe.Room);

        var sound = loop > 0 ? mix.Loop(loop) : mix.Trim();
        if (!recipe.Stereo)
            sound = sound.ToMono();
        // A loop is measured over its whole length, other sounds at their loudest 0.2 seconds. A
        // Trim of -3 in a group at -20 aims at -23.
        return sound.AtLoudness(palette.LoudnessOf(recipe.Group) + recipe.Trim, window: loop > 0 ? loop : Sound.Ear);
    }

    private sealed record Part(Voice[] Voices, double Level, double Pan, Note[] Notes)
    {
        public double End => Notes.Max(note => note.Start + Voices.Max(voice => voice.Seconds(note)));
    }
}
