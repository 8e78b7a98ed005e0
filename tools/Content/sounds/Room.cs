/*
 * Add sends the middle of both ears, without its bass, through eight delay lines that feed each
 * other, and adds the result to the same Sound. It never lengthens the arrays, so the caller must
 * leave space for the Tail.
 */
namespace Content.Sounds;

/// <summary>A small wooden room: echoes that run into each other and lose their highs first.</summary>
internal static class Room
{
    /// <summary>Seconds until it is quiet again.</summary>
    public const double Tail = 0.8;

    /// <summary>
    /// In samples: echoes return after 27 to 61 milliseconds.
    /// </summary>
    private static readonly int[] Lengths = [1187, 1361, 1543, 1759, 1987, 2203, 2447, 2677];

    public static void Add(Sound sound, double share)
    {
        if (share == 0)
            return;
        float[][] lines = [.. Lengths.Select(length => new float[length])];
        var damped = new float[lines.Length];
        // Longer lines lose more per turn, so that all fall by 60 decibels within the Tail: 0.79
        // for the shortest, 0.59 for the longest.
        float[] gains = [.. Lengths.Select(length => (float)Math.Pow(0.001, length / (Tail * Sound.Rate)))];
        float low = 0;
        for (var i = 0; i < sound.Left.Length; i++)
        {
            var dry = (sound.Left[i] + sound.Right[i]) / 2;
            low += 0.03f * (dry - low); // the bass stays out of the room
            float sum = 0;
            for (var line = 0; line < lines.Length; line++)
            {
                damped[line] += 0.55f * (lines[line][i % Lengths[line]] * gains[line] - damped[line]);
                sum += damped[line];
            }
            float left = 0, right = 0;
            for (var line = 0; line < lines.Length; line++)
            {
                // Taking a quarter of the sum from each line spreads every echo over all lines
                // without adding energy.
                lines[line][i % Lengths[line]] = dry - low + damped[line] - sum * 2 / lines.Length;
                if (line % 2 == 0)
                    left += damped[line];
                else
                    right += damped[line];
            }
            sound.Left[i] += (float)share * left;
            sound.Right[i] += (float)share * right;
        }
    }
}
