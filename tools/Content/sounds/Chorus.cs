namespace Content.Sounds;

/// <summary>Repeats a sound a moment later at a wavering distance, each ear its own: one reed becomes several.</summary>
internal static class Chorus
{
    public static void Add(Sound from, Sound to, double loop)
    {
        var turns = loop > 0 ? Math.Round(0.6 * loop) / loop : 0.6; // whole turns, or the seam would be heard
        Add(from.Left, to.Left, turns, 0);
        Add(from.Right, to.Right, turns, 0.25);
    }

    private static void Add(float[] from, float[] to, double turns, double phase)
    {
        for (var i = 0; i < from.Length; i++)
        {
            var source = i - Sound.Rate * (0.014 + 0.003 * Math.Sin(Math.Tau * (turns * i / Sound.Rate + phase)));
            var before = (int)Math.Floor(source);
            if (before >= 0)
                to[i] += (float)(from[before] + (from[before + 1] - from[before]) * (source - before));
        }
    }
}
