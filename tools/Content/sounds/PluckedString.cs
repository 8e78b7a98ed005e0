namespace Content.Sounds;

/// <summary>A string pulled aside and let go: the wave runs round a delay line and loses its highs at every turn.</summary>
internal sealed class PluckedString
{
    private readonly double[] line;
    private readonly double tuning;
    private double last, before, after;
    private int at;

    public PluckedString(double frequency, Random random)
    {
        var turn = Sound.Rate / frequency - 0.5; // averaging two samples delays by half a one
        line = new double[(int)(turn - 0.2)];
        tuning = (1 - (turn - line.Length)) / (1 + (turn - line.Length));
        for (var i = 0; i < line.Length; i++)
            line[i] = 2.0 * i / line.Length - 1 + 0.6 * (random.NextDouble() - 0.5);
        var middle = line.Average();
        for (var i = 0; i < line.Length; i++)
            line[i] -= middle;
    }

    public double Next()
    {
        double sample = line[at], soft = (sample + last) / 2;
        last = sample;
        after = tuning * (soft - after) + before;
        before = soft;
        line[at] = 0.998 * after;
        at = (at + 1) % line.Length;
        return sample;
    }
}
