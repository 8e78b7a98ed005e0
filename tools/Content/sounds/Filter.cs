/*
 * Splits a signal into low, band and high parts, one sample at a time. Tune must come before the
 * first sample; later calls keep the state, so the cutoff can move.
 */
namespace Content.Sounds;

/// <summary>A resonant filter that stays calm while its cutoff moves.</summary>
public struct Filter
{
    private double slope, loss, gain, lastBand, lastLow;

    public void Tune(double cutoff, double resonance)
    {
        // The tangent grows without bound towards half the sample rate, hence the upper limit.
        slope = Math.Tan(Math.PI * Math.Clamp(cutoff, 10, 0.45 * Sound.Rate) / Sound.Rate);
        loss = 1 / resonance;
        gain = 1 / (1 + slope * (slope + loss));
    }

    public double Next(double sample, Pass pass)
    {
        if (pass == Pass.All)
            return sample;
        var (low, band, high) = Split(sample);
        return pass == Pass.Low ? low : pass == Pass.Band ? band : high;
    }

    public (double Low, double Band, double High) Split(double sample)
    {
        var band = gain * (lastBand + slope * (sample - lastLow));
        var low = lastLow + slope * band;
        lastBand = 2 * band - lastBand;
        lastLow = 2 * low - lastLow;
        // The three parts add up to the sample.
        return (low, loss * band, sample - loss * band - low);
    }
}
